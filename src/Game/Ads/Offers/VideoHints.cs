using Scamper.Game.App;

namespace Scamper.Game.Ads;

/// <summary>The fingers and corner pictures that draw the eye to an offer's video button.</summary>
static class VideoHints
{
    /// <summary>True once for each key, and never on iOS, whose offers have a finger of their own.</summary>
    public static bool IsFirstTime(string key)
    {
        if (DataController.IsIos || PlayerUtils.GetInt(key, 0) != 0) return false;
        PlayerUtils.Save(key, 1);
        return true;
    }

    public static void Show(List<SceneObject> corners, List<SceneObject> iosFingers)
    {
        foreach (var corner in corners) corner.Active = true;
        foreach (var finger in iosFingers) finger.Active = DataController.IsIos;
    }
}
