using Scamper.Game.Platform;

namespace Scamper.Game.Ads;

static class VideoHints
{
    /// <summary>Whether a finger teaches an offer: true once for each key, and never on iOS.</summary>
    public static bool IsFirstTime(string key)
    {
        if (SDKManager.IsIos || PlayerUtils.GetInt(key, 0) != 0) return false;
        PlayerUtils.Save(key, 1);
        return true;
    }
}
