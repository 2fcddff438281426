using Scamper.Game.App;

namespace Scamper.Game.Ads;

/// <summary>A finger on a video button that only iOS shows, and every time.</summary>
public sealed class VideoFinger : Component
{
    protected override void OnCreated() => Owner.Children[0].Active = DataController.IsIos;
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
