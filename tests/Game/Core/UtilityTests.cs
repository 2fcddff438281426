/*
 * Checks the helpers for times, numbers, text, particle effects, arrays and pictures by calling
 * them directly and comparing what comes back. xUnit builds a new instance for every test case, so
 * each runs in its own TestGame, which Dispose ends.
 */
using Scamper.Game;

namespace Scamper.Tests;

public sealed class UtilityTests : IDisposable
{
    /// <summary>One pixel.</summary>
    public static readonly byte[] Png = Convert.FromBase64String("iVBORw0KGgoAAAANSUhEUgAAAAEAAAABCAYAAAAfFcSJAAAADUlEQVR42mNk+M9QDwADhgGAWjR9awAAAABJRU5ErkJggg==");

    readonly TestGame game = new();

    public void Dispose() => game.Dispose();

    /// <summary>
    /// A larger unit begins only beyond its limit: 3600 seconds are still 60 minutes and 90 days
    /// still 2 months, until one more second makes 3. A time in the future, here by 100 seconds,
    /// reads as one second ago.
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
        // At most two commas are set, so the leading group of 1234567890 stays four digits long,
        // and negative numbers are not grouped.
        Assert.Equal(
            "999 1,234 1,000,005 1234,567,890 -5000",
            string.Join(" ", ((int[])[999, 1234, 1000005, 1234567890, -5000]).Select(StringUtil.FormatNumbers)));
        Assert.Equal("2.99 0.05 -1.50 0.00", string.Join(" ", ((float[])[2.999f, 0.05f, -1.5f, 0]).Select(StringUtil.FormatNumbers)));
        Assert.Equal("红包", Common.Decrypt(Common.Encrypt("红包", "12345678"), "12345678"));
    }

    [Fact]
    public void AnEffectTellsHowLongItTakes()
    {
        var effect = new SceneObject("effect");
        Particles[] systems = [effect.Add<Particles>(), new SceneObject("a") { Parent = effect }.Add<Particles>(), new SceneObject("b") { Parent = effect }.Add<Particles>()];
        systems[0].Looping = true;
        (systems[1].Emitting, systems[1].Duration) = (false, 2);
        (systems[2].StartDelay, systems[2].Duration, systems[2].Lifetime) = (0.5f, 1, 3);
        game.Run(0.5f);
        // 3.5 is the start delay of 0.5 plus 3, the longer of that system's duration and lifetime.
        Assert.Equal(3.5f, CommonTools.PlayEffect(effect));
        Assert.All(systems, system => Assert.Equal((true, 0), (system.IsPlaying, system.Time)));
        CommonTools.StopEffect(effect);
        Assert.All(systems, system => Assert.False(system.IsPlaying));
        Assert.Equal(systems[2].Owner, CommonTools.FindChildByName(effect, "b"));
        Assert.Equal(effect, CommonTools.FindChildByName(effect, "effect"));
    }

    [Fact]
    public void ShufflingLosesNothing()
    {
        // Both bounds are included, so 3 to 102 gives 100 numbers, and a maximum below the minimum
        // gives none.
        Assert.Equal(Enumerable.Range(3, 100), CommonTools.RandomRange(3, 102).Order());
        Assert.Equal([3], CommonTools.RandomRange(3, 3));
        Assert.Empty(CommonTools.RandomRange(3, 2));
        Assert.Equal([1, 2, 3], CommonTools.RandomArrayElements([3, 2, 1])!.Order());
        Assert.Equal([1, 2], CommonTools.CombineArrays([1], null, [2]));
    }

    [Fact]
    public void AnUpdatedPictureIsDecodedAndABrokenOneGivesWayToThePackagedOne()
    {
        var updated = PathConfig.getFilePath(ConfigType.IMAGE, "Icons/Coin", true);
        Directory.CreateDirectory(Path.GetDirectoryName(updated)!);
        File.WriteAllBytes(updated, Png);
        var widths = new List<float?>();
        // The width tells the source: 1 is the updated file, 64 the packaged picture. The broken
        // file is deleted on the way, and a name without any picture still gets its callback, with
        // null.
        FileUtil.getImg("Icons/Coin", (picture, _) => widths.Add(picture?.Width));
        File.WriteAllBytes(updated, [1, 2, 3]);
        FileUtil.getImg("Icons/Coin", (picture, _) => widths.Add(picture?.Width));
        FileUtil.getImg("Icons/Nothing", (picture, _) => widths.Add(picture?.Width));
        Assert.Equal([1, 64, null], widths);
        Assert.False(File.Exists(updated));
    }
}
