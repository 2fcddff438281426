namespace Scamper.Game.Platform;

/// <summary>Account cancellation, the legal pages and the publication record number.</summary>
public static class LCommonAPI
{
    static ICommon? mCommonImpl;

    public static ICommon Impl => mCommonImpl ??= Device.IsEditor ? new Common_Editor() : new Common_CN();

    public static void AccountCancellation(Action<bool>? callback)
    {
        var receiver = LSDKInterface_StringCallback.createCallback(
            "AccountCancellation", reply => callback?.Invoke(JsonExtension.ParseObject(reply).IsSuccess()));
        if (!Impl.AccountCancellation(receiver.Owner.Name, LSDKInterface_StringCallback.METHOD)) receiver.OnResult("");
    }

    /// <summary>Opens the page of the website-filing service. If the SDK declines, the callback is never called.</summary>
    public static void OpenBeianWebPage(Action? closeCB)
    {
        var receiver = LSDKInterface_StringCallback.createCallback("OpenWebPage", _ => closeCB?.Invoke());
        if (!Impl.OpenWebPagePort(SDKManager.Instance.filingAddress, receiver.Owner.Name, LSDKInterface_StringCallback.METHOD)) receiver.Owner.Destroy();
    }

    public static string GetGameLicense() => Impl.getGameLicense();

    public static void ShowPersionInfo(string? nickname) => Impl.ShowPersionInfo(nickname);

    public static void ShowSDKInfo() => Impl.ShowSDKInfo();

    [GameStart]
    internal static void Reset() => mCommonImpl = null;
}
