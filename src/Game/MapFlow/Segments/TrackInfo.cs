namespace Scamper.Game.MapFlow;

/// <summary>A place along the track of a segment road.</summary>
/// <param name="id">The segment; -1 where the place lies before or behind the road.</param>
/// <param name="deltaDistance">From the start of the segment, or how far the place lies off the road.</param>
public readonly record struct TrackInfo(Ground? ground, int id, float deltaDistance)
{
    public Vector3 start { get; init; }

    /// <summary>From the start of the segment to its end.</summary>
    public Vector3 direct { get; init; }

    /// <summary>The same for the segment that follows.</summary>
    public Vector3 nextDirect { get; init; }

    /// <summary>How much of the segment lies behind the place.</summary>
    public float percent => deltaDistance / direct.Length();

    /// <summary>Across the road, to its right.</summary>
    public Vector3 Right => Vector3.Cross(Maths.Up, direct).Normalized();

    public Vector3 GetCurrentTrackPosition() => start + direct.Normalized() * deltaDistance;

    public Quaternion GetCurrentTrackRotation() => Maths.Look(Maths.Lerp(direct, nextDirect, percent));

    public float GetDistanceFromStart() => ground!.Track.DistanceTo(id) + deltaDistance;

    public float GetDistanceToEnd() => ground!.Track.Length - GetDistanceFromStart();

    /// <summary>How far one place is ahead of another, along the road. They lie on the same road or on neighbours.</summary>
    public static float operator -(TrackInfo t1, TrackInfo t2)
    {
        if (t1.ground is { } road && t2.ground is { } other)
        {
            if (road == other) return t1.GetDistanceFromStart() - t2.GetDistanceFromStart();
            if (road.preGround == other) return t1.GetDistanceFromStart() + t2.GetDistanceToEnd();
            if (road.nextGround == other) return -t1.GetDistanceToEnd() - t2.GetDistanceFromStart();
        }
        ZeltoLog.Error($"错误: t1({t1.ground?.Owner.Name})和t2({t2.ground?.Owner.Name})道路不相连");
        return float.NaN;
    }

    /// <summary>The place that lies so far behind another one on the same road.</summary>
    public static TrackInfo operator -(TrackInfo from, float way) => from.ground!.At(from.GetDistanceFromStart() - way);
}
