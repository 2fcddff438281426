using Scamper.Game.Platform;

namespace Scamper.Game.Online;

/// <summary>The channels that ask for screens of their own.</summary>
public static class TumblewoodIVantoroExtendsion
{
    public static bool IsUCChannel => VantoroManager.instance.vantoroSDK.getChannelID() is "0000066" or "0002494" or "0001091";

    public static bool IsOppoChannel => VantoroManager.instance.vantoroSDK.getChannelID() is "0001142" or "0002275";
}
