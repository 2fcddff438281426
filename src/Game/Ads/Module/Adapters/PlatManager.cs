namespace Scamper.Game.Ads;

public static class PlatManager
{
    /// <summary>Whether a unit leaves the ready list when it is shown, and not only with its play result.</summary>
    public static bool isCN = true;

    static IPlat? _impl;

    public static IPlat CurrentPlat => _impl ??= Device.IsEditor ? new PlatEmpty() : new PlatGP();

    [GameStart]
    internal static void Reset()
    {
        isCN = true;
        _impl = null;
    }
}
