/*
 * Puts one changed line into a copy of a real road, runs HazardCheck on it and looks for the
 * complaint in the log of the game that RoadCheckGame provides.
 */
using Scamper.Studio;
using Scamper.Studio.Maps;

namespace Scamper.Tests;

public sealed class HazardCheckTests : RoadCheckGame
{
    /// <summary>The road of the rush hour, with one line changed a few rows before its first car.</summary>
    [Theory]
    [InlineData("|...|...|...|...|", null)]
    [InlineData("|...|#..|...|...|", null)]
    [InlineData("|...|...|.#.|...|", "drives through line {0} of obstacle plan 2")]
    [InlineData("== left 90", "needs ")]
    public void NamesTheLineOfAHazardWhoseWayIsNotFree(string line, string? told)
    {
        var maps = Path.Combine(Folders.Content, "maps", "scene2");
        var lines = File.ReadAllLines(Path.Combine(maps, "Road_2_12.txt"));
        var car = Array.IndexOf(lines, "> Hazards/Car") + 1;
        lines[car - 4] = line;
        File.Copy(Path.Combine(maps, "legend.txt"), Path.Combine(Folder, "legend.txt"));
        File.WriteAllLines(Path.Combine(Folder, "Road_2_12.txt"), lines);

        HazardCheck.Run([RoadMapReader.Read(Path.Combine(Folder, "Road_2_12.txt"))]);

        if (told is null) Assert.Empty(Game.Errors);
        else Assert.Contains(Game.Errors, error => error.Contains($"line {car}: the hazard {string.Format(told, car - 3)}"));
    }
}
