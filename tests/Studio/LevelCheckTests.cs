/*
 * Runs two checks of the studio on roads from the real content and compares what they complain of.
 * FairnessCheck gets a road with a gap and a player who jumps too weakly; OrderCheck gets a level
 * order with a single entry.
 */
using Scamper.Game.MapFlow;
using Scamper.Game.Runner;
using Scamper.Studio;
using Scamper.Studio.Maps;

namespace Scamper.Tests;

/// <summary>The content check finds roads that can't be run as the level order lays them.</summary>
public sealed class LevelCheckTests : IDisposable
{
    readonly TestGame game = new();

    public void Dispose() => game.Dispose();

    [Fact]
    public void AGapThatCannotBeCrossedIsNamed()
    {
        var map = Read(3, 13);
        var (start, end) = map.Where(land => land.IsGap).First();
        // Six beginnings of messages are accepted: the lines of three rows from the start of the
        // gap and of three from its end.
        List<string> lines = [.. new[] { start, end }.SelectMany(Around)];
        var mistakes = new List<string>();

        // The setup handed to Jobs listens to the log and weakens the jump. Single takes the one
        // job for the one map, and the last brackets run it.
        FairnessCheck.Jobs([map], game.DataFolder, () =>
        {
            EngineLog.Written += (text, _, _) => mistakes.Add(text);
            TemplateOverrides.Set("scenes/Game", $"{nameof(PlayerControl)}.{nameof(PlayerControl.jumpSpeed)}", "10");
        }).Single()();

        Assert.Contains(mistakes, mistake => lines.Exists(line => mistake.StartsWith(line, StringComparison.Ordinal)));

        // A fall ends a little behind the edge.
        IEnumerable<string> Around(float along) =>
            Enumerable.Range(0, 3).Select(row => $"Road_3_13, line {map.LineAt(along + row * MapRow.Length)}: there is no way across");
    }

    [Theory]
    [InlineData(1, null)]
    [InlineData(0, "Order: Road_4_1 has its coins and power-ups in its obstacle plans, and so is bare with plan 0")]
    public void ASegmentRoadWithoutAPlanIsNamed(int plan, string? told)
    {
        List<RoadMap> maps = [.. Enumerable.Range(0, RoadChooser.Substitutes + 1).Select(id => Read(4, id))];
        var list = new MapContentArr { SceneID = 4, mapContents = [new() { mapID = 1, obstacleID = plan, decorationID = 1, speed = 130 }] };

        OrderCheck.Check("Order", new SceneObject("Order").Add<MapRandom>(), list, maps);

        // SingleOrDefault gives null when nothing was logged, which matches the good case, and
        // throws when there is more than one complaint.
        Assert.Equal(told, game.Errors.SingleOrDefault());
    }

    static RoadMap Read(int scene, int road) => RoadMapReader.Read(Path.Combine(Folders.Content, "maps", $"scene{scene}", $"Road_{scene}_{road}.txt"));
}
