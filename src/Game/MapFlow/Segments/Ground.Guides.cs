namespace Scamper.Game.MapFlow;

public sealed partial class Ground
{
    /// <summary>Draws the tracks for authors, and where each of their segments begins.</summary>
    protected override void OnUpdate()
    {
        if (!Authoring.IsOn) return;
        foreach (var track in trackNodes)
            for (var segment = 0; segment < track.Segments; segment++)
            {
                var ((left, right), (farLeft, farRight)) = (track.EdgesAt(segment), track.EdgesAt(segment + 1));
                DebugLines.Line(track.nodes[segment].Position, track.nodes[segment + 1].Position, new(1, 0, 0));
                DebugLines.Line(left, right, new(0, 0, 1));
                DebugLines.Line(left, farLeft, new(0, 0, 1));
                DebugLines.Line(right, farRight, new(0, 0, 1));
            }
    }
}
