namespace Scamper.Game;

/// <summary>Where he is on the road, and where he turns up.</summary>
public sealed partial class HunterControl
{
    /// <summary>He appears above the ground and drops onto it.</summary>
    const float DropHeight = 5;

    /// <summary>The middle lane under him leads through here.</summary>
    Vector3 mapStartPoint;

    // The road whose beginning he passed last.
    string curRoadName = "";

    /// <summary>How far ahead of him the runner is.</summary>
    float GetDistanceToPlayer() => Vector3.Dot(Runner.Owner.Position - Owner.Position, Owner.Forward);

    void StayBack(float way) => Owner.Position -= Owner.Forward * way;

    /// <summary>Puts him behind the runner, if need be at the end of the last road. False where there is none, or where a bend lies between: he stays away then.</summary>
    bool SetStartPoint()
    {
        var runner = Runner.Owner;
        var way = Vector3.Dot(runner.Position - Runner.mapStartPoint, runner.Forward);
        if (way >= maxDistance) Appear(runner.Position - runner.Forward * maxDistance, runner.Rotation, Runner.mapStartPoint);
        else if (MapManager.Instance?.preMap?.Get<MapNode>()?.EndPoint is { } end && Vector3.Distance(end.Position, Runner.mapStartPoint) < 1)
            Appear(end.Position - end.Forward * (maxDistance - way), end.Rotation, end.Position);
        else return false;
        return true;
    }

    void Appear(Vector3 place, Quaternion rotation, Vector3 middleLane)
    {
        Owner.Rotation = rotation;
        controller.Teleport(place);
        if (FindGround(Owner, 50, 150, out var ground)) controller.Teleport(ground.Point + Maths.Up * DropHeight);
        mapStartPoint = middleLane;
    }

    void PlaceBesideMiddleLane()
    {
        var right = Owner.Right;
        Owner.Position += right * (curOffX - Vector3.Dot(right, Owner.Position - mapStartPoint));
    }

    /// <summary>Whether there is ground below somebody on which one can stand.</summary>
    static bool HasGround(SceneObject who, bool mustHave) =>
        FindGround(who, 5, 100, out var ground) ? ground.Object is not { Tag: "Dead", Name: "DeadFall" } : !mustHave;

    static bool FindGround(SceneObject who, float above, float length, out RayHit ground) =>
        Contacts.Ray(who.Position + Maths.Up * above, -Maths.Up, length, out ground, ~Layers.Mask("UI"), triggers: false, ignored: who);

    /// <summary>He comes onto another road.</summary>
    public void AdjustPlayerPos(Vector3 pos) => mapStartPoint = pos;

    /// <summary>On a path he would lose his way: he stays behind.</summary>
    public void SetSplineController(bool _isSpline, SplineController? _splineControl) => isStopRun |= _isSpline;

    /// <summary>Whether he has been told of a road before.</summary>
    public bool isGeneredCurMap(string roadName)
    {
        if (roadName == curRoadName) return true;
        curRoadName = roadName;
        return false;
    }
}
