/*
 * Keeps static delegates as the way out to the iOS host, null until something assigns them.
 * ClearHostSlots puts them all back to null.
 */
namespace Scamper.Game.UIKit;

/// <summary>The slots through which the native iOS host is called. A slot that is not installed is skipped.</summary>
public static partial class GameHelper
{
    public static Action<string>? BridgeIOSSDK_GetRate, BridgeIOSSDK_GetScoreList, BridgeIOSSDK_AddRankData, BridgeIOSSDK_AddPKScore,
        BridgeIOSSDK_PkBaomin, BridgeIOSSDK_GetRankData, BridgeIOSSDK_ShowCommentView;

    public static Action<string, string>? BridgeIOSSDK_ShowOldRank;
    public static Action<string, CallBack_Void_B>? BridgeIOSSDK_CheckSubscriptionsValidate;
    public static Action? BridgeIOSSDK_CheckNotificationStatus, BridgeIOSSDK_ExitApp;

    /// <summary>
    /// Static fields keep their values until reassigned, so a slot added above must be cleared here
    /// too, or its old delegate stays callable.
    /// </summary>
    [GameStart]
    internal static void ClearHostSlots()
    {
        BridgeIOSSDK_GetRate = BridgeIOSSDK_GetScoreList = BridgeIOSSDK_AddRankData = BridgeIOSSDK_AddPKScore = null;
        BridgeIOSSDK_PkBaomin = BridgeIOSSDK_GetRankData = BridgeIOSSDK_ShowCommentView = null;
        BridgeIOSSDK_ShowOldRank = null;
        BridgeIOSSDK_CheckSubscriptionsValidate = null;
        BridgeIOSSDK_CheckNotificationStatus = BridgeIOSSDK_ExitApp = null;
    }
}
