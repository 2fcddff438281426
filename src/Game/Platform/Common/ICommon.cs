namespace Scamper.Game.Platform;

/// <summary>The pages and texts that all games show in the same way. The base class declines everything.</summary>
public abstract class ICommon
{
    /// <summary>True if a reply will come to that object and method.</summary>
    public virtual bool AccountCancellation(string objectName, string methodName) => false;

    public virtual bool OpenWebPagePort(string url, string closeCBObjName, string closeCBMethodName) => false;

    public virtual string getGameLicense() => "";

    public virtual void ShowPersionInfo(string? nickname) { }

    public virtual void ShowSDKInfo() { }
}

public sealed class Common_Editor : ICommon
{
    public override string getGameLicense() => "备案号-PC测试";
}

public sealed class Common_CN : ICommon
{
    static JavaClass? Api => AndroidHelperInner.CommonAPI;

    public override bool AccountCancellation(string objectName, string methodName)
    {
        Api?.Call("AccountLogout", objectName, methodName);
        return Api is not null;
    }

    public override bool OpenWebPagePort(string url, string closeCBObjName, string closeCBMethodName)
    {
        Api?.Call("showPortH5Page", url, closeCBObjName, closeCBMethodName);
        return Api is not null;
    }

    public override string getGameLicense() => Api?.Call<string>("getGameRecordPermit") ?? "";

    public override void ShowPersionInfo(string? nickname) => Api?.Call("ShowPersionInfo", [nickname]);

    public override void ShowSDKInfo() => Api?.Call("ShowSDKInfo");
}

public static class AndroidHelperInner
{
    /// <summary>The Java class of the operations SDK, or null if the device lacks it.</summary>
    public static JavaClass? CommonAPI => JavaBridge.GetClass(Constants.SdkApi);
}
