using Scamper.Studio;
using Scamper.Studio.Maps;

namespace Scamper.Tests;

/// <summary>The content check names what a bar hides until it is too late to see it.</summary>
public sealed class HiddenHurdleCheckTests : RoadCheckGame
{
    /// <summary>A row is 16 long, so that five of them take a second at 80, and six at 90.</summary>
    [Theory]
    [InlineData("===", "|...|---|", 4, 80, true)]
    [InlineData("===", "|...|---|", 5, 80, false)]
    [InlineData("===", "|...|---|", 5, 90, true)]
    [InlineData("#=#", "|...|-##|", 4, 80, true)]
    [InlineData("==.", "|...|---|", 4, 80, false)]
    [InlineData("===", "|...|--.|", 4, 80, false)]
    [InlineData("=-=", "|...|---|", 4, 80, false)]
    [InlineData("===", "== gap\n|...|...|", 4, 80, true)]
    public void WhatABarHidesForTooLongIsNamed(string bar, string hurdle, int rows, float pace, bool isNamed)
    {
        File.Copy(Path.Combine(Folders.Content, "maps", "scene3", "legend.txt"), Path.Combine(Folder, "legend.txt"));
        var file = Path.Combine(Folder, "Road_3_1.txt");
        File.WriteAllLines(file, ["speed 80", "== trail, plateau", $"|...|{bar}|", .. Enumerable.Repeat("|...|...|", rows - 1), hurdle]);

        HiddenHurdleCheck.Run([RoadMapReader.Read(file)], new Dictionary<(int, int), float> { [(3, 1)] = pace });

        Assert.Equal(isNamed, Game.Errors.Count == 1 && Game.Errors[0].Contains("the bar in line 3 of obstacle plan 1 hides"));
    }
}
