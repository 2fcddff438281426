using Scamper.Game.Tools;
using Scamper.Game.Track;
using SkiaSharp;

namespace Scamper.Tests;

/// <summary>What authors see of their roads while they edit them.</summary>
public sealed class AuthoringTests
{
    static SegmentSequence Road() => new() { chunks = [[Pieces.Way(200), Pieces.Way(100, turn: 90)], [Pieces.Way(60)]] };

    static SegmentGeneratorEditorBehavior Hold(SegmentSequence road)
    {
        Authoring.IsOn = true;
        var holder = new SceneObject("road").Add<SegmentGeneratorEditorBehavior>();
        holder.SetDataSerializable(road);
        new SceneObject("Chunks").SetParent(holder.Owner);
        return holder;
    }

    [Fact]
    public void TheRoadOfASegmentIsShownWhileItsChunksAre()
    {
        using var game = new TestGame(("none", ""));
        TrackWorld.AddMaterial();
        var (road, place) = (Road(), new Vector3(50, 0, 0));
        var holder = Hold(road);
        holder.Owner.Position = place;
        Assert.Equal([place, place + new Vector3(0, 0, 200), place], Shown());
        road.chunks![0][0] = Pieces.Way(70);
        Assert.Equal(place + new Vector3(0, 0, 70), Shown()[1]);
        road.chunks[0][1].waypoints = [new()];
        Assert.Single(Shown());
        holder.Owner.Children[0].Active = false;
        Assert.Empty(Shown());

        var chunk = Pieces.Way(40);
        (chunk.position, chunk.startPosition.position) = (new(0, 0, 5), new(1, 0, 0));
        chunk.Init(8, false);
        var single = new SceneObject("chunk").Add<TrackChunkEditorBehavior>();
        for (var round = 0; round < 2; round++) single.InitFromChunk(chunk);
        Assert.Equal(chunk.position, Assert.Single(Shown()));
        Assert.Equal([new(1, 0, 5), new(0, 0, 5), new(0, 0, 45)], single.Owner.GetAllBelow<ArrowEditorBehavior>().Select(arrow => arrow.Owner.Position));
        Assert.Empty(game.Errors);

        Vector3[] Shown()
        {
            game.Step();
            return [.. Scenes.FindAll<TrackChunkBehavior>().Select(shown => shown.Owner.Position)];
        }
    }

    /// <summary>Lines along and across the road, a grid and a jump, each in colours of its own.</summary>
    [Fact]
    public void GuidesMeasureTheRoad()
    {
        using var window = new TestWindow(() =>
        {
            Content.Load<Template>("Track/Materials")!.Copy();
            var holder = Hold(Road());
            holder.Owner.Position = new(0, -30, 20);
            (holder.useGizmos, holder.size, holder.useTimeLine, holder.speed, holder.interval) = (true, 40, true, 100, 0.3f);
            var jump = new SceneObject("jump") { Position = new(-87, 10, 150), Angles = new(0, 90, 0) };
            jump.Add<JumpLine>();
            var grid = new SceneObject("grid") { Position = new(0, 40, 100) }.Add<SquareGridding>();
            (grid.showGizmos, grid.row, grid.column, grid.size) = (true, 2, 3, 20);
        });
        Assert.NotEmpty(Device.GraphicsName);
        window.Look().Dispose();
        using var picture = window.Look();
        foreach (var (colour, least) in (ReadOnlySpan<(uint, int)>)[(0xFFFF00FF, 50), (0xFF00FF00, 50), (0xFFFFFF00, 50), (0xFFFF0000, 200)])
            Assert.InRange(picture.Pixels.Count(pixel => pixel == new SKColor(colour)), least, 5000);
    }
}
