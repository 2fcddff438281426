using System.Text.Json.Nodes;

namespace Scamper.Phone;

/// <summary>The native host of an iPhone. The game fills its host slots with calls of this class.</summary>
[Serves(JavaNames.IosHost)]
public sealed class IosHost : PhoneService
{
    public void exitApp() => Application.Quit();

    /// <summary>This machine has no notifications, so the page only says so.</summary>
    public void checkNotificationStatus() => Screen.Show("notifications");

    public bool checkSubscription(string product) => Subscriptions.IsIosSubscribed;

    public void showCommentView(string count) => Screen.Show("rating");

    // Online play reaches the same boards as on Android, and is answered to the same receiver.
    public void getRate(string score) => Phone.Get<Leaderboards>().getRateT(score, "OnGotPlayerBeatRat");
    public void getRankData(string type) => Phone.Get<Leaderboards>().getAddRankT(type, "onGotRankInfoData");
    public void addRankData(string score) => Phone.Get<Leaderboards>().addRankDataT(Json.Write(new JsonObject { ["score"] = score }), "");
    public void showOldRank(string coupons, string parameters) => Phone.Get<Leaderboards>().oldRank(coupons, parameters);
    public void getScoreList(string type) => Phone.Get<Challenges>().getScoreListT(type, "onGetChallengeRankData");
    public void addPkScore(string record) => Phone.Get<Challenges>().addPkScoreT(record, "");
    public void pkBaomin(string type) => Phone.Get<Challenges>().pkBaominT(type, Challenges.IsDuel(type) ? "onGetSinglePKBaomingData" : "onGetPKBaomingData");
}
