using Scamper.Game.MapFlow;

namespace Scamper.Game.Runner;

/// <summary>What leads the runner: a template road, the track of a segment road, or a line along one of them. It knows where the middle lane
/// and its right-hand side are.</summary>
public sealed class Course(PlayerControl runner)
{
    /// <summary>The damping rate at which the runner turns with a track, per second.</summary>
    const float TrackTurnRate = 10;

    /// <summary>Where the road under the runner began: its middle lane leads through here.</summary>
    public Vector3 mapStartPoint;

    /// <summary>Set while the runner is on a loop, where the last road stays in sight and is recycled only at the end.</summary>
    public bool isRecycleRoad;

    public CharacterState characterState { get; private set; }

    /// <summary>Where he is on the segment roads, or was when he left them.</summary>
    public TrackInfo groundTrackInfo { get; internal set; }

    /// <summary>The line that places him on its next point in every frame; null where he runs by himself.</summary>
    internal Ride? Line { get; private set; }

    internal bool IsOnTrack => characterState == CharacterState.新版道路普通模式;

    /// <summary>Whether a track or a line can turn away under him.</summary>
    internal bool IsBent => IsOnTrack || Line is not null;

    /// <summary>The runner's position projected onto the middle lane, at height 0.</summary>
    internal Vector3 MiddleLane => (Line?.Point ?? Body.Position - Right * OffsetOf(Body.Position)) with { Y = 0 };

    SceneObject Body => runner.Owner;

    /// <summary>The right-hand direction of the road that he is on.</summary>
    Vector3 Right => IsOnTrack ? groundTrackInfo.Right : Body.Right;

    /// <summary>Puts him onto a path, or lets him run freely.</summary>
    public void SetSplineController(bool _isSpline, SplineController? _splineControl)
    {
        if (_isSpline && _splineControl.Alive()) Follow(new PathRide(_splineControl, Body.Position), CharacterState.旧版道路引导线模式);
        else Follow(null, CharacterState.旧版道路普通模式);
    }

    /// <summary>Sets where the middle lane of a road begins. A runner slightly off his lane eases back to it instead of snapping.</summary>
    public void AdjustPlayerPos(Vector3 pos)
    {
        mapStartPoint = pos;
        runner.Lanes.TakeOffset(Vector3.Dot(Body.Right, Body.Position - pos));
    }

    internal void Follow(Ride? line, CharacterState state)
    {
        var wasLed = Line is not null;
        Line = line;
        characterState = state;
        if (wasLed) runner.Movement.EndLine();
    }

    /// <summary>Lets him run along the track at a place.</summary>
    internal void FollowTrack(TrackInfo place)
    {
        groundTrackInfo = place;
        Follow(null, CharacterState.新版道路普通模式);
    }

    /// <summary>Forgets the last run's roads.</summary>
    internal void Reset()
    {
        mapStartPoint = default;
        groundTrackInfo = default;
        isRecycleRoad = false;
    }

    internal void TurnWithTrack()
    {
        if (!IsOnTrack) return;
        var ahead = groundTrackInfo.GetCurrentTrackRotation().Turn(Maths.Forward) with { Y = 0 };
        Body.Rotation = Maths.Lerp(Body.Rotation, Maths.Look(ahead), Clock.Delta * TrackTurnRate);
    }

    /// <summary>Converts a velocity from the runner's space to the world; forward follows the road's slope.</summary>
    internal Vector3 ToWorld(Vector3 velocity) =>
        IsOnTrack ? groundTrackInfo.direct.Normalized() * velocity.Z + Maths.Up * velocity.Y : Body.Rotation.Turn(velocity);

    /// <summary>How far a place is to the right of the middle lane.</summary>
    internal float OffsetOf(Vector3 place) => Vector3.Dot(Right, place - (IsOnTrack ? groundTrackInfo.start : mapStartPoint));

    /// <summary>Places him as far to the right of the middle lane as his lane change has got.</summary>
    internal void PlaceBesideMiddleLane()
    {
        if (IsOnTrack) FindPlaceOnTrack();
        Body.Position += Right * (runner.Lanes.curOffX - OffsetOf(Body.Position));
    }

    internal bool FindPlaceOnTrack()
    {
        var place = groundTrackInfo;
        var isFound = MapManager.Instance!.GetMoveDirection(Body.Position, ref place);
        groundTrackInfo = place;
        return isFound;
    }
}
