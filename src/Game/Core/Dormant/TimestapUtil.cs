namespace Scamper.Game.Core.Dormant;

/// <summary>Texts for moments that a server gives in seconds since 1970, world time.</summary>
public static class TimestapUtil
{
    public static string getTime(string _time)
    {
        var moment = ToWorldTime(_time).ToLocalTime();
        ZeltoLog.Log(moment);
        return $"{moment:MM}月{moment:dd}日 {moment:HH}时{moment:mm}分";
    }

    /// <summary>How long ago it was.</summary>
    public static string DateStringFromNow(string dt)
    {
        // Local clocks also change by an hour in spring and in autumn.
        var span = Clock.Now.ToUniversalTime() - ToWorldTime(dt);
        return span.TotalDays switch
        {
            > 90 => "3个月前",
            > 60 => "2个月前",
            > 30 => "1个月前",
            > 14 => "2周前",
            > 7 => "1周前",
            > 1 => $"{(int)span.TotalDays}天前",
            _ when span.TotalHours > 1 => $"{(int)span.TotalHours}小时前",
            _ when span.TotalMinutes > 1 => $"{(int)span.TotalMinutes}分钟前",
            _ => $"{Math.Max((int)span.TotalSeconds, 1)}秒前",
        };
    }

    static DateTime ToWorldTime(string seconds) => DateTime.UnixEpoch.AddSeconds(long.Parse(seconds));
}
