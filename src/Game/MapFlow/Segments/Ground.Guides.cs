/*
 * While authoring is on, each update outlines the tracks segment by segment: a red line from node
 * to node, blue sides, and a blue line across where the segment begins.
 */
using Scamper.Game.LevelData;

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
                // A track has one node more than segments, so the far edges exist even for the
                // last segment.
                var ((left, right), (farLeft, farRight)) = (track.EdgesAt(segment), track.EdgesAt(segment + 1));
                DebugLines.Line(track.nodes[segment].Position, track.nodes[segment + 1].Position, GuidePen.Red);
                DebugLines.Line(left, right, GuidePen.Blue);
                DebugLines.Line(left, farLeft, GuidePen.Blue);
                DebugLines.Line(right, farRight, GuidePen.Blue);
            }
    }
}
