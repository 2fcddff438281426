using Scamper.Game.Track;

namespace Scamper.Game.Runner;

/// <summary>The way along a guide line of a segment road. Beyond its end it leads straight on.</summary>
/// <param name="distance">Where he joins the line.</param>
sealed class GuideRide(Spline line, float distance) : Ride
{
    /// <summary>The line turns a node ahead of the bend. He turns with it, as on any track.</summary>
    readonly float lead = line.lengthTotal / (line.nodes.Length - 1);

    SplineTrackInfo place = line.GetPointAtLineDistance(distance);

    public override Vector3 Point => place.position;

    public override Quaternion Rotation => line.GetQuaternionAtDistance(distance - lead);

    public override float TurnRate => 10;

    public int WaypointIndex => place.wayPointIndex;

    public float DeltaDistance => place.deltaDistance;

    public bool IsOver => distance >= line.lengthTotal;

    public override void Advance(float way)
    {
        distance += way;
        place = line.GetPointAtLineDistance(distance);
    }
}
