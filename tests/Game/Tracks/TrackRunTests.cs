/*
 * Runs a TrackWorld over two segments built from straights, a bend to either side and a climb,
 * until its chain has passed five maps without logging an error.
 */
namespace Scamper.Tests;

/// <summary>Runs over roads from segments.</summary>
public sealed class TrackRunTests
{
    static readonly string[] Rows = ["A:1_1:80", "A:2_1:80"];

    [Fact]
    public void RoadsFollowOneAnother()
    {
        using var world = new TrackWorld(Rows, new()
        {
            [1] = Pieces.Road(Pieces.Way(200), Pieces.Way(500, turn: 60), Pieces.Way(300)),
            [2] = Pieces.Road(Pieces.Way(200), Pieces.Way(500, turn: -90), Pieces.Way(300, rise: 40)),
        });
        world.RunUntil(() => world.Chain.passMapCount == 5, patience: 100);
        Assert.Empty(world.Game.Errors);
    }
}
