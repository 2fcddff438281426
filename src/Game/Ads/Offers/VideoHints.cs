using Scamper.Game.App;
using Scamper.Game.Platform;

namespace Scamper.Game.Ads;

/// <summary>A finger on a video button that only iOS shows, and every time.</summary>
public sealed class VideoFinger : Component
{
    protected override void OnCreated() => Owner.Children[0].Active = DataController.IsIos;
}

/// <summary>A label that says that a button plays an advert, which only one channel asks for.</summary>
public sealed class OppoCaption : Component
{
    protected override void OnCreated() => Owner.Get<Label>()!.Enabled = VantoroManager.instance.vantoroSDK.IsOppoChannel;
}

static class VideoHints
{
    /// <summary>Whether a finger teaches an offer: true once for each key, and never on iOS.</summary>
    public static bool IsFirstTime(string key)
    {
        if (DataController.IsIos || PlayerUtils.GetInt(key, 0) != 0) return false;
        PlayerUtils.Save(key, 1);
        return true;
    }
}
