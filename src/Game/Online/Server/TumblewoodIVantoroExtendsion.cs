using System.Text.Json.Nodes;
using Scamper.Game.Bridge;
using Scamper.Game.Platform;
using Scamper.Game.Progression;
using Scamper.Game.UIKit;

namespace Scamper.Game.Online;

/// <summary>The requests of online play. On Android each is a call of the operations SDK's Java class, on iOS one of the host's delegates.
/// Offline nothing is sent and no reply comes; no request is retried or timed out.</summary>
public static class TumblewoodIVantoroExtendsion
{
    static TumblewoodVantoroCallBack Receiver => TumblewoodVantoroCallBack.instance!;

    public static bool IsUCChannel(this VantoroSDK sdk) => sdk.getChannelID() is "0000066" or "0002494" or "0001091";

    public static bool IsAliChannel(this VantoroSDK sdk) => sdk.IsAliOS();

    /// <summary>Asks for the recharge activity. The server needs none of the three values.</summary>
    public static void getRechangeInfo(this VantoroSDK sdk, string phone, int imgId, int imgCount, CallBack_Void_S callback)
    {
        if (!sdk.IsHaveInternet) return;
        Receiver.OnGotRechangeInfoDataCallback = callback;
        sdk.Android()?.Call("rechargeGoodsT", "", "", nameof(Receiver.onGotRechargeInfo));
    }

    /// <summary>Asks for the share of players that a score beats.</summary>
    public static void GetPlayerBeatRat(this VantoroSDK sdk, int score, CallBack_Void_S callback)
    {
        if (!sdk.IsHaveInternet) return;
        Receiver.OnGotBeatRatCallback = callback;
        sdk.Send("getRateT", GameHelper.BridgeIOSSDK_GetRate, $"{score}", nameof(Receiver.OnGotPlayerBeatRat));
    }

    /// <summary>Asks for the list of an arena.</summary>
    public static void GetChallengeRank(this VantoroSDK sdk, string type, CallBack_Void_S callback)
    {
        Receiver.onGetChallengeRank = callback;
        if (sdk.IsHaveInternet) sdk.Send("getScoreListT", GameHelper.BridgeIOSSDK_GetScoreList, type, nameof(Receiver.onGetChallengeRankData));
        else Log.d("GetScoreList方法无网络退出");
    }

    /// <summary>Signs up for an arena.</summary>
    public static void PKBaoming(this VantoroSDK sdk, string type, CallBack_Void_S callback)
    {
        if (!sdk.IsHaveInternet) return;
        Receiver.onGetPKBaomingCallBack = callback;
        sdk.Send("pkBaominT", GameHelper.BridgeIOSSDK_PkBaomin, type, nameof(Receiver.onGetPKBaomingData));
    }

    /// <summary>Asks for the opponent of a single PK.</summary>
    public static void PKSingleBaomin(this VantoroSDK sdk, string type, CallBack_Void_S callback)
    {
        if (!sdk.IsHaveInternet) return;
        Receiver.onGetSinglePKBaoming = callback;
        sdk.Send("pkBaominT", GameHelper.BridgeIOSSDK_PkBaomin, type, nameof(Receiver.onGetSinglePKBaomingData));
    }

    /// <summary>Asks for the prize board.</summary>
    public static void ToGetGameRank(this VantoroSDK sdk, int type, CallBack_Void_S callback)
    {
        if (!sdk.IsHaveInternet) return;
        Receiver.OnGameRankCallBack = callback;
        sdk.Send("getAddRankT", GameHelper.BridgeIOSSDK_GetRankData, $"{type}", nameof(Receiver.onGotRankInfoData));
    }

    /// <summary>Puts the run's score on the prize board. The caller tests the network.</summary>
    public static void submitScore(this VantoroSDK sdk, int score)
    {
        Log.d("do submitScore = " + score);
        if (SDKManager.IsIos)
        {
            Log.d("ios的AddRankData方法");
            GameHelper.BridgeIOSSDK_AddRankData?.Invoke($"{score}");
        }
        if (sdk.Android() is not { } java) return;
        var run = MobbleUIManager.Run;
        java.Call("setGameScore", score);
        java.Call("setGameTime", (int)run.GetRunTime());
        java.Call("setGameDistance", (int)run.GetGameDistance());
        java.Call("setGameDeadRoadName", -1);
        java.Call("setGameOtherScore", AdditionManager.instance!.ScoreTotalCalculation());
        java.Call("setGameBaseScore", (int)run.GetGameScore());
        java.Call("uploadRankDataT", "");
    }

    /// <summary>Sends the score of an arena run or a single PK.</summary>
    public static void submitChallengeScore(this VantoroSDK sdk, int score)
    {
        if (!sdk.IsHaveInternet || Device.IsEditor) return;
        var challenge = ChallengeManager.instance!;
        var record = new JsonObject
        {
            ["type"] = $"{(int)challenge.m_ChallengeType}", ["machId"] = challenge.LastMatchId, ["groupId"] = $"{challenge.groupId}", ["score"] = $"{score}",
        }.ToJson();
        Log.d((SDKManager.IsIos ? "IOS上传分数接口AddPkScore" : "do submitChallengeScore ,s = ") + record);
        sdk.Send("addPkScoreT", GameHelper.BridgeIOSSDK_AddPKScore, record, "");
    }

    /// <summary>Raises the score of an arena's computer rival.</summary>
    public static void submitAIScore(this VantoroSDK sdk, string data)
    {
        if (sdk.IsHaveInternet) sdk.Android()?.Call("addScoreByMcT", data, "");
    }

    /// <summary>Opens the server's page of scores and rewards.</summary>
    public static void OpenScoreRank(this VantoroSDK sdk)
    {
        if (!sdk.IsHaveInternet)
        {
            Panels.TipOffline();
            return;
        }
        var coupons = PlayerReport.getTicketStr();
        var parameters = PlayerReport.getParamJson("pkscore", "");
        if (SDKManager.IsIos) GameHelper.BridgeIOSSDK_ShowOldRank?.Invoke(coupons, parameters);
        sdk.Android()?.Call("oldRank", coupons, parameters);
        sdk.Android()?.Call("myGoodsT", PlayerReport.myGoods(), "");
    }

    static JavaClass? Android(this VantoroSDK sdk) => SDKManager.IsAndroid ? sdk.GetSDKJavaClass() : null;

    static void Send(this VantoroSDK sdk, string method, Action<string>? iosSlot, string argument, string replyMethod)
    {
        if (SDKManager.IsIos) iosSlot?.Invoke(argument);
        else sdk.Android()?.Call(method, argument, replyMethod);
    }
}
