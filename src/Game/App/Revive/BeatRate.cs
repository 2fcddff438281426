using System.Globalization;

namespace Scamper.Game.App;

/// <summary>The share of players that a score beats, as the server reports it.</summary>
/// <param name="Text">The share as it was sent, such as "43%".</param>
public readonly record struct BeatRate(string Text, int Percent, int PointsToNext)
{
    const string PercentKey = "beat_percent", PointsKey = "beat_leaveScore";

    /// <summary>Reads an answer such as 43%_1200; null for anything else.</summary>
    public static BeatRate? Read(string? info)
    {
        if (info?.Replace("\"", "").Split('_') is not [var share, var points, ..] || NumberText.Read(points) is not { } toNext) return null;
        var isShare = float.TryParse(share.Replace("%", ""), CultureInfo.InvariantCulture, out var percent) && percent is >= 0 and <= 100;
        return isShare ? new(share, (int)MathF.Round(percent), toNext) : null;
    }

    /// <summary>Keeps the answer for later estimates.</summary>
    public void setBeatInfo()
    {
        PlayerUtils.Save(PercentKey, Percent);
        PlayerUtils.Save(PointsKey, PointsToNext);
    }

    /// <summary>Estimates the share, from 1 to 100, by scaling the last answer. Without one it scales a plausible guess.</summary>
    public static float getBeatInfo(int score)
    {
        var percent = Stored(PercentKey) ?? Dice.Range(30, 95);
        var points = Stored(PointsKey) ?? Dice.Range(20000, 40000);
        if (points <= 0) return score > 0 ? 100 : 1;
        return Math.Clamp((float)score * percent / points, 1, 100);
    }

    static int? Stored(string key) => NumberText.Read(PlayerUtils.GetString(key, ""));
}
