namespace Scamper.Game.Platform;

/// <summary>Asks the device about other apps.</summary>
public static class LSDKHelper
{
    static ISDKHelper? impl;

    /// <summary>Null in the editor.</summary>
    public static ISDKHelper? Impl => impl ??= Device.IsEditor ? null : new SDKHelper_CN();

    public static bool IsInstalledPkg(string pkg) => Impl?.IsInstalledPkg(pkg) ?? false;

    [GameStart]
    internal static void Reset() => impl = null;
}

public abstract class ISDKHelper
{
    public virtual bool IsInstalledPkg(string pkg) => false;
}

/// <summary>The domestic SDK can't look for other apps.</summary>
public sealed class SDKHelper_CN : ISDKHelper;
