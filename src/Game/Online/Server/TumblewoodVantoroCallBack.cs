namespace Scamper.Game.Online;

/// <summary>Receives the game server's replies on the object "SDKLinkUI". Each goes to the latest callback of its kind, as often as it arrives.</summary>
public sealed class TumblewoodVantoroCallBack : Component
{
    public static TumblewoodVantoroCallBack? instance;

    internal CallBack_Void_S? OnGotRechangeInfoDataCallback, OnGotBeatRatCallback, OnGameRankCallBack;
    internal CallBack_Void_S? onGetChallengeRank, onGetSinglePKBaoming, onGetPKBaomingCallBack;

    protected override void OnCreated()
    {
        instance = this;
        Owner.Survives = true;
    }

    public void OnGotPlayerBeatRat(string data) => OnGotBeatRatCallback?.Invoke(data);
    public void onGotRechargeInfo(string data) => Pass("onGotRechargeInfo:", data, OnGotRechangeInfoDataCallback);
    public void onGetChallengeRankData(string data) => Pass("do onGetChallengeRankData ,data= ", data, onGetChallengeRank);
    public void onGetSinglePKBaomingData(string data) => Pass("do onGetSinglePKBaomingDataCallBack ,data = ", data, onGetSinglePKBaoming);
    public void onGetPKBaomingData(string data) => Pass("do onGetPKBaomingDataCallBack ,data = ", data, onGetPKBaomingCallBack);
    public void onGotRankInfoData(string data) => Pass("do onGotRankInfoDataCallBack ,data = ", data, OnGameRankCallBack);

    static void Pass(string trace, string data, CallBack_Void_S? callback)
    {
        Log.d(trace + data);
        callback?.Invoke(data);
    }
}
