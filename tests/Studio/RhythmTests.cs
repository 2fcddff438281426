using Scamper.Studio.Playing;

namespace Scamper.Tests;

/// <summary>What the bench of the roads makes of a run.</summary>
public sealed class RhythmTests
{
    /// <summary>Rows half a second apart, in the letters of the maps.</summary>
    [Theory]
    [InlineData("##. ##. ##.", 0, 0, 0)]
    [InlineData("##. #.# .##", 2, 0, 0)]
    [InlineData("##. .##", 2, 0, 0)]
    [InlineData("--- ... === ...", 2, 1, 1)]
    [InlineData("--- ===", 2, 1, 1)]
    [InlineData("--- ---", 1, 1, 0)]
    [InlineData("#-# ... .##", 2, 1, 0)]
    [InlineData("### ##.", 0, 0, 0)]
    public void TheFewestGesturesLeadThrough(string rows, int gestures, int jumps, int slides)
    {
        var passage = Measure(rows, 0.5);
        Assert.Equal((gestures, jumps, slides), (passage.Gestures, passage.Jumps, passage.Slides));
    }

    [Fact]
    public void OnlyLongGapsAreEmpty()
    {
        Assert.Equal(0, Measure("#.. #.. #..", 3).EmptySeconds);
        Assert.Equal(10, Measure("#.. #..", 5).EmptySeconds, 1e-6);
    }

    /// <summary>Whoever crosses two lanes has half the time for each; a jump in a free lane may begin long before.</summary>
    [Theory]
    [InlineData("##. .##", 0.25)]
    [InlineData("##. ##- .#.", 1)]
    [InlineData("#.# #.# #.# #-#", 2)]
    public void TheEasiestWayLeavesTheMostTime(string rows, double seconds) => Assert.Equal(seconds, Measure(rows, 0.5).SecondsAGesture, 1e-6);

    static Passage Measure(string text, double beat)
    {
        var rows = text.Split(' ');
        var run = new RunRecord(1, 1, true) { Visits = [new("Road_1_1", 1, 100, 0)], Spells = [new(null, 0, rows.Length * beat)] };
        run.Encounters.AddRange(rows.Select((row, i) => new Encounter((i + 1) * beat, 0, 0, [.. row.Select(Read)], [])).Where(row => row.Lanes.Any(IsAsked)));
        return Passage.Of(run).Single();

        static Demand Read(char letter) => letter switch { '#' => Demand.Leave, '-' => Demand.Jump, '=' => Demand.Slide, _ => Demand.None };
        static bool IsAsked(Demand demand) => demand != Demand.None;
    }
}
