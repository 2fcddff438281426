/*
 * Forwards the module's advert calls by method name to one Java class. Units travel as the JSON
 * text of ToJson and advert types as plain numbers, so renumbering AdType changes what the Java
 * side receives. The configuration comes back through a scene object, whose name is handed over
 * with the request.
 */
using System.Text.Json.Nodes;
using Scamper.Game.Platform;

namespace Scamper.Game.Ads;

/// <summary>The advert SDK on a device. Without its Java class it gives neutral answers.</summary>
public sealed class PlatGP : IPlat
{
    /// <summary>
    /// Looked up once for each instance. While it is null, "?." skips a call together with its
    /// arguments, and "??" supplies the neutral answer.
    /// </summary>
    readonly JavaClass? mJava = JavaBridge.GetClass("zod.odiza.du.rora.DeZUZI2");

    public override bool HasAdType(string platName, AdType type) => mJava?.Call<bool>("hasAdType", platName, (int)type) ?? false;

    public override void ShowAd(int position, AdType type, AdDetail item) => mJava?.Call("ShowAd", position, ToJson(type, item).ToJson());

    /// <summary>
    /// Without the Java class no receiver object is created either, and the callback never runs.
    /// </summary>
    public override void GetAdConfig(Action<string> callback) =>
        mJava?.Call("getAdConfig", LSDKInterface_StringCallback.createCallback("getADConfig", callback).Owner.Name, LSDKInterface_StringCallback.METHOD);

    public override string GetDefaultAdConfig() => mJava?.Call<string>("getDefaultAdConfig") ?? "";

    public override void LoadAd(AdType poolType, List<AdDetail> items) =>
        mJava?.Call("LoadAd", (int)poolType, new JsonArray([.. items.Select(item => ToJson(poolType, item))]).ToJson());

    public override int GetBannerHeight() => mJava?.Call<int>("getBannerHeight") ?? 0;

    public override bool IsBannerShown() => mJava?.Call<bool>("isBannerShown") ?? false;

    public override void HideBanner() => mJava?.Call("hideBanner");

    public override void CloseFloatIcon() => mJava?.Call("CloseFloatIcon");

    public override void setEventObjName(string name) => mJava?.Call("setEventObjName", name);

    public override void SendZVLog(string plat, AdType type, int position, string message, string unit) =>
        mJava?.Call("sendZVLog", plat, (int)type, position, message, unit);

    public override void SendFirebaseLog(string category, string action) => mJava?.Call("sendFirebaseLog", category, action);

    public override void SendFacebookLog(string eventName, string data) => mJava?.Call("sendFacebookLog", eventName, data);

    public override void log(string message) => mJava?.Call("log", message);
}
