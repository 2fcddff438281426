using Scamper.Game.LevelData;

namespace Scamper.Game.Track;

public sealed partial class TrackChunkBehavior
{
    /// <summary>Draws the path and the cross-sections for authors.</summary>
    void DrawGuides()
    {
        var path = chunk?.interpolatedWaypoints ?? [];
        for (var i = 0; i < path.Length; i++)
        {
            var at = path[i].positionMiddle;
            if (i + 1 < path.Length) GuidePen.Line(Owner, at, path[i + 1].positionMiddle, Colour.White);
            GuidePen.Line(Owner, at, at + path[i].normal * 3, GuidePen.Red);
            Draw(new(path[i]), GuidePen.Blue);
        }
        foreach (var point in trackPoints) Draw(point, GuidePen.Red);

        void Draw(TrackPoint point, Colour colour)
        {
            GuidePen.Line(Owner, point.left, point.leftSegment, colour);
            GuidePen.Line(Owner, point.leftSegment, point.rightSegment, colour);
            GuidePen.Line(Owner, point.rightSegment, point.right, colour);
        }
    }
}
