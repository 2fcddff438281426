namespace Scamper.Game.Ads.Dormant;

/// <summary>Hooks for tracing builds. They do nothing in this one.</summary>
public static class TestLog
{
    public static void onMethodStart(string callMethod, string tag) { }

    public static void onMethodEnd(string callMethod, string tag) { }

    public static void onLoop(string callMethod, string tag) { }
}
