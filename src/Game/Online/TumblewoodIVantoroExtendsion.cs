namespace Scamper.Game.Online;

/// <summary>The channels that ask for screens of their own.</summary>
public static class TumblewoodIVantoroExtendsion
{
    public static bool IsUCChannel => VantoroSDK.instance!.getChannelID() is "0000066" or "0002494" or "0001091";

    public static bool IsOppoChannel => VantoroSDK.instance!.getChannelID() is "0001142" or "0002275";
}
