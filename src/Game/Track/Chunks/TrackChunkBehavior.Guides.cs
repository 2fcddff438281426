using Scamper.Game.LevelData;

namespace Scamper.Game.Track;

public sealed partial class TrackChunkBehavior
{
    /// <summary>Draws the path and the cross-sections for authors.</summary>
    void DrawGuides()
    {
        Colour white = Colour.White, red = new(1, 0, 0), blue = new(0, 0, 1);
        var path = chunk?.interpolatedWaypoints ?? [];
        for (var i = 0; i < path.Length; i++)
        {
            var at = path[i].positionMiddle;
            if (i + 1 < path.Length) GuidePen.Line(Owner, at, path[i + 1].positionMiddle, white);
            GuidePen.Line(Owner, at, at + path[i].normal * 3, red);
            Draw(new(path[i]), blue);
        }
        foreach (var point in trackPoints) Draw(point, red);

        void Draw(TrackPoint point, Colour colour)
        {
            GuidePen.Line(Owner, point.left, point.leftSegment, colour);
            GuidePen.Line(Owner, point.leftSegment, point.rightSegment, colour);
            GuidePen.Line(Owner, point.rightSegment, point.right, colour);
        }
    }
}
