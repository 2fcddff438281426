using System.Globalization;

namespace Scamper.Game.Activities;

/// <summary>A part of the present moment. <see cref="Millisecond"/> counts hundredths.</summary>
public enum CurrentTime { Year, Month, Day, Hour, Minute, Second, Millisecond, Date, Time }

/// <summary>Conversions between times of the device's local clock and texts.</summary>
public static class TimeManager
{
    /// <summary>The forms of <see cref="ConvertToString"/>.</summary>
    public const int HoursMinutesSeconds = 1, HoursMinutes = 2, MinutesSeconds = 3;

    static readonly string[] Formats = ["yy", "MM", "dd", "HH", "mm", "ss", "ff", "yy:MM:dd", "HH:mm:ss"];
    static readonly int[] SecondsPerPart = [1, 60, 3600, 86400];

    public static string? GetCurrentTime(CurrentTime ct) => Enum.IsDefined(ct) ? Clock.Now.ToString(Formats[(int)ct], CultureInfo.InvariantCulture) : null;

    public static int GetTodayOfYear() => Clock.Now.DayOfYear;

    /// <summary>The seconds of "s", "m:s", "h:m:s" or "d:h:m:s"; 0 for more parts.</summary>
    /// <exception cref="FormatException">A part is no whole number.</exception>
    public static int ConvertToSceond(string time)
    {
        var parts = time.Split(':');
        if (parts.Length > SecondsPerPart.Length) return 0;
        return Enumerable.Reverse(parts).Zip(SecondsPerPart, (part, unit) => int.Parse(part, CultureInfo.InvariantCulture) * unit).Sum();
    }

    /// <summary>The form without hours drops them, and an unknown form gives the empty text.</summary>
    public static string ConvertToString(int seconds, int value) => value switch
    {
        HoursMinutesSeconds => $"{seconds / 3600:00}:{seconds % 3600 / 60:00}:{seconds % 60:00}",
        HoursMinutes => $"{seconds / 3600:00}:{seconds % 3600 / 60:00}",
        MinutesSeconds => $"{seconds % 3600 / 60:00}:{seconds % 60:00}",
        _ => "",
    };

    public static string ConvertDateTimeToString(DateTime dateTime) => dateTime.ToBinary().ToString(CultureInfo.InvariantCulture);

    /// <summary>None for a text that <see cref="ConvertDateTimeToString"/> cannot have written.</summary>
    public static DateTime? ConvertDateTimeFromBinaryString(string dateTime)
    {
        try
        {
            return DateTime.FromBinary(long.Parse(dateTime, CultureInfo.InvariantCulture));
        }
        catch (Exception failure) when (failure is FormatException or OverflowException or ArgumentException)
        {
            return null;
        }
    }

    public static TimeSpan GetDateDiffTimeSpan(DateTime p1, DateTime p2) => p2 - p1;

    /// <summary>The seconds between two texts, whichever is the later.</summary>
    public static int GetDifftime(string startTime, string endTime) => Math.Abs(ConvertToSceond(endTime) - ConvertToSceond(startTime));
}
