namespace Scamper.Game.App;

/// <summary>Keeps the flag of the revive offer's lesson, which teaches the role upgrade.</summary>
public sealed class UIGuideManager : Component
{
    const string Key = "GUIDE_RESURRECTION";

    public static UIGuideManager? instance;

    /// <summary>Whether the lesson may run at all.</summary>
    public static bool UI_IsGuide = true;

    /// <summary>Whether the lesson is still pending.</summary>
    public bool Is_GuideResurrection { get => PlayerUtils.GetInt(Key, 0) == 0; set => PlayerUtils.Save(Key, value ? 0 : 1); }

    protected override void OnCreated() => instance = this;

    [GameStart]
    internal static void Reset() => UI_IsGuide = true;
}
