/*
 * Pins down the exact texts that the helpers for times, numbers, dates and strings produce, mostly
 * at the borders where a form changes. Tests that depend on the present time set Clock.Calendar
 * first, so their results do not vary with the day. The strings asserted here are the contract: a
 * change in rounding, grouping or units shows up as a different text.
 */
using Scamper.Game.Core.Dormant;

namespace Scamper.Tests;

/// <summary>How numbers, times and dates are written, and read back.</summary>
public sealed class TextTests : IDisposable
{
    readonly TestGame game = new();

    public void Dispose() => game.Dispose();

    /// <summary>
    /// A span that just reaches a larger unit is still told in the smaller one: 3600 seconds are 60
    /// minutes, and 90 days are 2 months until one more second makes them 3. A time in the future
    /// counts as one second ago.
    /// </summary>
    [Theory]
    [InlineData(90 * 86400 + 1, "3个月前")]
    [InlineData(90 * 86400, "2个月前")]
    [InlineData(15 * 86400, "2周前")]
    [InlineData(36 * 3600, "1天前")]
    [InlineData(24 * 3600, "24小时前")]
    [InlineData(3600, "60分钟前")]
    [InlineData(60, "60秒前")]
    [InlineData(-100, "1秒前")]
    public void TimeThatHasPassedIsToldRoughly(int seconds, string told)
    {
        Clock.Calendar = () => new(2026, 12, 24, 12, 0, 0);
        Assert.Equal(told, TimestapUtil.DateStringFromNow($"{new DateTimeOffset(Clock.Now).ToUnixTimeSeconds() - seconds}"));
    }

    [Fact]
    public void NumbersAreGroupedAndCutNotRounded()
    {
        // Commas are set for thousands and millions only, so 1234567890 keeps four digits in
        // front, and negative numbers get none.
        Assert.Equal(
            "999 1,234 1,000,005 1234,567,890 -5000",
            string.Join(" ", ((int[])[999, 1234, 1000005, 1234567890, -5000]).Select(StringUtil.FormatNumbers)));
        // The third decimal is dropped, so 2.999 gives 2.99 and not 3.00.
        Assert.Equal("2.99 0.05 -1.50 0.00", string.Join(" ", ((float[])[2.999f, 0.05f, -1.5f, 0]).Select(StringUtil.FormatNumbers)));
    }

    [Fact]
    public void DatesHaveTheirForms()
    {
        Assert.Equal("01/01/1970", DateUtil.ConvertToString(0));
        Assert.Equal("05/03/2024 07:08:09", DateUtil.ConvertToStringWithSeconds(DateUtil.ConvertToInt32("05-03-2024 07:08:09")));
        Assert.Equal(DateTime.MinValue, DateUtil.ConvertToDateTime("05/03/2024 7"));
        var monday = new DateTime(2024, 1, 1, 8, 0, 0);
        // The same weekday means a week later, not today.
        Assert.Equal(monday.AddDays(7), DateUtil.GetNextDateOfDayOfWeek(monday, DayOfWeek.Monday));
        Assert.Equal(monday.AddDays(1), DateUtil.GetNextDateOfDayOfWeek(monday, DayOfWeek.Tuesday));

        Clock.Calendar = () => monday;
        Assert.Equal(("1/1/2024", monday.Date), (StringUtil.GetTimeNow(), StringUtil.FromStringToDate("1/1/2024")));
    }

    [Fact]
    public void TextsAreComparedSortedOutAndHidden()
    {
        Assert.Equal("a?", StringUtil.DecodeFrom64(StringUtil.EncodeTo64("a红")));
        Assert.Equal("红包", Common.Decrypt(Common.Encrypt("红包", "12345678"), "12345678"));
        // Case is ignored unless the last argument is false.
        Assert.Equal((0, 1), (StringUtil.Compare("Ab", "aB"), StringUtil.Compare("Ab", "aB", false)));
        Assert.Equal(55, StringUtil.GetEnumValueFromString(typeof(G_DataType), "红包", -1, false));
        Assert.Equal(-1, StringUtil.GetEnumValueFromString(typeof(G_DataType), "game_mode", -1, false));
        // The order of the first list is kept, not that of the filter.
        Assert.Equal(["b", "a"], StringUtil.FilterStringArray(["b", "x", "a"], ["a", "b"]));
    }
}
