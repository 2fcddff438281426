/*
 * Hands each request on to the implementation that KRVControl returns, and lets callers pass
 * delegates where that implementation answers through a field or a named scene object.
 */
namespace Scamper.Game.Platform;

/// <summary>The user services' facade over their platform implementation, <see cref="KRVControl.getUserImpl"/>.</summary>
public sealed class User
{
    SDKCallbackInf? callback;

    static IUser Impl => KRVControl.getUserImpl();

    public void Init() => Impl.doInit(callback = new SceneObject("JavaCallback11").Add<SDKCallbackInf>());

    public SDKCallbackInf? getInf() => callback;

    /// <summary>
    /// A parameter that is set to an empty text counts as absent.
    /// </summary>
    public bool hasRemoteParam(string key) => Impl.getRemoteStringParam(key, "").Length > 0;

    public void updateUserInfo(string nickname, string phone, Action<bool, string>? callback)
    {
        // Set before the request, because an implementation may answer within the call.
        Impl.mUpdateNicknameCallback = callback;
        Impl.updateUserInfo(nickname, phone);
    }

    public void delMails(string mailIds, Action<bool, string>? callback)
    {
        var receiver =
            LSDKInterface_StringCallback.createCallback("delMails", text => callback?.Invoke(JsonExtension.ParseObject(text).IsSuccess(), text));
        // On false the receiver gets an empty text here, along the same path as a reply.
        if (!Impl.delMail(mailIds, receiver.Owner.Name, LSDKInterface_StringCallback.METHOD)) receiver.OnResult("");
    }
}
