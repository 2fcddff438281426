/*
 * Stands between the advert module and the SDK of the device. Callers go through
 * PlatManager.CurrentPlat; an implementation overrides the calls that it can serve, and the others
 * answer as if there were no advert. ToJson, which implementations share, describes a unit in the
 * form that show and load requests carry.
 */
using System.Text.Json.Nodes;

namespace Scamper.Game.Ads;

/// <summary>The seam to the advert SDK. The base class does nothing and gives neutral answers.</summary>
public abstract class IPlat
{
    public virtual bool HasAdType(string platName, AdType type) => false;

    public virtual void ShowAd(int position, AdType type, AdDetail item) { }

    /// <summary>
    /// The callback is never run here, so a configuration request in the editor ends without an
    /// answer and without a retry.
    /// </summary>
    public virtual void GetAdConfig(Action<string> callback) { }

    public virtual string GetDefaultAdConfig() => "";

    public virtual void LoadAd(AdType poolType, List<AdDetail> items) { }

    public virtual int GetBannerHeight() => 0;

    public virtual bool IsBannerShown() => false;

    public virtual void HideBanner() { }

    public virtual void CloseFloatIcon() { }

    /// <summary>Names the scene object that receives the SDK's events.</summary>
    public virtual void setEventObjName(string name) { }

    public virtual void SendZVLog(string plat, AdType type, int position, string message, string unit) { }

    public virtual void SendFirebaseLog(string category, string action) { }

    public virtual void SendFacebookLog(string eventName, string data) { }

    public virtual void log(string message) { }

    public JsonObject ToJson(AdType poolType, AdDetail detail)
    {
        var json = new JsonObject
        {
            ["channel"] = detail.mAdPlat, ["type"] = (int)detail.mAdUnitType, ["appId"] = detail.mAdAppID, ["appKey"] = detail.mAdAppKey,
            ["unit"] = detail.mAdUnitID, ["bottom"] = detail.bottom, ["bgColor"] = detail.bgColor,
        };
        // Offsets go out only as a pair: if one is null, neither is sent.
        if (detail is { offsetX: { } x, offsetY: { } y })
        {
            json["offsetX"] = x;
            json["offsetY"] = y;
        }
        // The pool goes out only inside this block; "type" above is the unit's own type.
        json["revert"] = detail.toJson(poolType);
        return json;
    }
}

/// <summary>The editor has no advert SDK.</summary>
public sealed class PlatEmpty : IPlat;
