/*
 * Keeps running counts of played videos and interstitials in DataHelper and sends Firebase events
 * at the milestones. AdReports.Played calls it for successful plays only.
 */
namespace Scamper.Game.Ads;

/// <summary>Counts played videos and interstitials, and reports the milestones.</summary>
public static class VideoEvents
{
    const string Videos = "VideoSuccessCount", Interstitials = "ScreenSuccessCount", LikeSent = "__VideoLike__Send__";

    /// <summary>A player who watches this many videos on the first day counts as liking them.</summary>
    const int LikeFrom = 3;

    static readonly int[] Milestones = [3, 6, 9, 15];

    /// <summary>
    /// FirstInitTime is stored without a time of day, so the first day ends at the midnight after
    /// the first start, not 24 hours later.
    /// </summary>
    public static bool isFirstDay => Clock.Now - LAdsAPI.FirstInitTime <= TimeSpan.FromDays(1);

    public static void sendEventLogs(string channel, AdType type)
    {
        if (type == AdType.Video)
        {
            // The order matters: the count grows only on the first day, and LikeSent lets the
            // event out once.
            if (isFirstDay && DataHelper.Increment("video_success_times__") >= LikeFrom && DataHelper.GetInt(LikeSent, 0) != 1)
            {
                DataHelper.SetInt(LikeSent, 1);
                Send("VideoLike");
            }
            SendMilestones("VideoCount_", DataHelper.Increment(Videos));
        }
        else if (type == AdType.AD) DataHelper.Increment(Interstitials);
        else return;
        SendMilestones("AdCount_", DataHelper.GetInt(Videos, 0) + DataHelper.GetInt(Interstitials, 0));
    }

    static void SendMilestones(string prefix, int count)
    {
        // Multiples count as well: 9 sends the events for 3 and 9, and 30 those for 3, 6 and 15.
        foreach (var milestone in Milestones)
            if (count % milestone == 0) Send(prefix + milestone);
    }

    static void Send(string name) => PlatManager.CurrentPlat.SendFirebaseLog(name, "");
}
