using Scamper.Game.Platform;
using Scamper.Game.UIKit;

namespace Scamper.Game.App;

/// <summary>Fills the facade's slots for the iOS host with calls over the bridge. On a device without that host they stay empty.</summary>
static class IosHostLink
{
    const string HostClass = "com.vntr.ios.Host";

    public static void Install()
    {
        if (!SDKManager.IsIos || JavaBridge.GetClass(HostClass) is not { } host) return;
        GameHelper.BridgeIOSSDK_ExitApp = () => host.Call("exitApp");
        GameHelper.BridgeIOSSDK_CheckNotificationStatus = () => host.Call("checkNotificationStatus");
        GameHelper.BridgeIOSSDK_CheckSubscriptionsValidate = (product, answer) => answer(host.Call<bool>("checkSubscription", product));
        GameHelper.BridgeIOSSDK_ShowCommentView = count => host.Call("showCommentView", count);
        GameHelper.BridgeIOSSDK_GetRate = score => host.Call("getRate", score);
        GameHelper.BridgeIOSSDK_GetRankData = type => host.Call("getRankData", type);
        GameHelper.BridgeIOSSDK_AddRankData = score => host.Call("addRankData", score);
        GameHelper.BridgeIOSSDK_ShowOldRank = (coupons, parameters) => host.Call("showOldRank", coupons, parameters);
        GameHelper.BridgeIOSSDK_GetScoreList = type => host.Call("getScoreList", type);
        GameHelper.BridgeIOSSDK_AddPKScore = record => host.Call("addPkScore", record);
        GameHelper.BridgeIOSSDK_PkBaomin = type => host.Call("pkBaomin", type);
    }
}
