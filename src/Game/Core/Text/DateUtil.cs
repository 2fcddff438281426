namespace Scamper.Game.Core;

/// <summary>Dates as seconds since 1970 and as "day/month/year" texts. The reference date is on the same clock as the dates it is combined with.</summary>
public static class DateUtil
{
    public const long SECS_TO_TICKS = 10000000;

    public static readonly DateTime refDate = new(1970, 1, 1);

    public static DateTime ConvertToDateTime(int secs) => refDate.AddTicks(secs * SECS_TO_TICKS);

    /// <summary>Reads "dd/mm/yyyy", also followed by " hh:mm:ss"; any other length gives the smallest date.</summary>
    public static DateTime ConvertToDateTime(string text)
    {
        return text.Length switch
        {
            10 => new(Number(6, 4), Number(3, 2), Number(0, 2)),
            19 => new(Number(6, 4), Number(3, 2), Number(0, 2), Number(11, 2), Number(14, 2), Number(17, 2)),
            _ => DateTime.MinValue,
        };

        int Number(int start, int length) => int.Parse(text.AsSpan(start, length));
    }

    public static int ConvertToInt32(DateTime date) => (int)((date - refDate).Ticks / SECS_TO_TICKS);

    public static int ConvertToInt32(string text) => ConvertToInt32(ConvertToDateTime(text));

    public static string ConvertToString(DateTime date) => $"{date.Day:00}/{date.Month:00}/{date.Year:00}";

    public static string ConvertToString(int secs) => ConvertToString(ConvertToDateTime(secs));

    public static string ConvertToStringWithSeconds(DateTime date) => $"{ConvertToString(date)} {date.Hour:00}:{date.Minute:00}:{date.Second:00}";

    public static string ConvertToStringWithSeconds(int secs) => ConvertToStringWithSeconds(ConvertToDateTime(secs));

    /// <summary>The next date after this one that falls on a day of the week, at the same time of day.</summary>
    public static DateTime GetNextDateOfDayOfWeek(DateTime from, DayOfWeek dow)
    {
        var next = from.AddDays(1);
        while (next.DayOfWeek != dow) next = next.AddDays(1);
        return next;
    }
}
