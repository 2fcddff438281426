using Scamper.Game.LevelData;

namespace Scamper.Game.Track;

/// <summary>A point of a road's path with the cross-section of the road there. Across the road, the running surface lies
/// between two corners, and an outer piece joins each corner to the road's edge. All in the space of its chunk.</summary>
public struct TrackWaypoint() : IDataSerializable
{
    public Vector3 position;
    public Quaternion rotation;
    [DataSerializable("道路半宽")] public float halfWidth = 5;
    [DataSerializable("洞穴高度(边墙类型为洞穴时)")] public float height = 17;

    /// <summary>The corners of the running surface: how far to the right of the centre, and how far above it.</summary>
    [DataSerializable("左路段偏移")] public Vector2 leftSegment;
    [DataSerializable("右路段偏移")] public Vector2 rightSegment;

    [DataSerializable("道路颜色")] public Colour32 trackColor = Colour32.White;
    [DataSerializable("边墙颜色")] public Colour32 sidewallColor = Colour32.White;

    public bool dontTrackCamera { get; set; }

    /// <summary>How much of the chunk's path lies behind this point, from 0 to 1.</summary>
    public float trackDistanceNormalized { get; set; }

    /// <summary>The length of the path up to this point. At the last control waypoint it is the length of the chunk.</summary>
    public float trackDistanceAbsolute { get; set; }

    /// <summary>For a control waypoint: the index at which the interpolated path to the next one begins.</summary>
    public int interpolatedStartAt { get; set; }

    /// <summary>Where the chunk of this point stands.</summary>
    public Vector3 ModelPosition { get; set; }

    public Quaternion ModelRotation { get; set; }

    public readonly Vector3 normal => facing.Turn(Maths.Up);

    /// <summary>Across the road, to its right.</summary>
    public readonly Vector3 tangent => facing.Turn(Maths.Right);

    public readonly Vector3 forward => facing.Turn(Maths.Forward);

    public readonly Vector3 positionLeft => position - tangent * halfWidth;
    public readonly Vector3 positionRight => position + tangent * halfWidth;
    public readonly Vector3 positionMiddle => GetTrackPosition(0);
    public readonly Vector3 positionSegmentLeft => InPlane(leftSegment);
    public readonly Vector3 positionSegmentRight => InPlane(rightSegment);

    /// <summary>The point of the cross-section so far to the right of the centre. Beyond the edges the outer pieces go on.</summary>
    public readonly Vector3 GetTrackPosition(float t)
    {
        var (corner, way) = PieceAt(t);
        return InPlane(new(t, corner.Y + way.Y / way.X * (t - corner.X)));
    }

    public readonly Vector3 GetTrackNormal(float t)
    {
        var along = GetTrackTangent(t);
        return facing.Turn(new(-along.Y, along.X, 0));
    }

    public readonly void GetTrackPositionAndNormal(float t, out Vector3 position, out Vector3 normal)
    {
        position = GetTrackPosition(t);
        normal = GetTrackNormal(t);
    }

    /// <summary>The direction of the cross-section in its own plane.</summary>
    public readonly Vector3 GetTrackTangent(float t)
    {
        var way = PieceAt(t).Way;
        return new Vector3(way, 0).Normalized();
    }

    /// <summary>The rotation of something that stands on the cross-section there.</summary>
    public readonly Quaternion GetTrackRotation(float t)
    {
        var along = GetTrackTangent(t);
        return facing * Quaternion.CreateFromAxisAngle(Maths.Forward, MathF.Atan2(along.Y, along.X));
    }

    public readonly Vector3 GetCeilPosition(float t) => InPlane(new(t, height));

    public readonly float GetFloorCeilDistance(float t) => Vector3.Dot(GetCeilPosition(t) - GetTrackPosition(t), normal);

    public void Transform(Vector3 tPosition, Quaternion tRotation)
    {
        position = tRotation.Turn(position) + tPosition;
        rotation = tRotation * facing;
    }

    public readonly TrackWaypoint Transformed(Vector3 tPosition, Quaternion tRotation)
    {
        var copy = this;
        copy.Transform(tPosition, tRotation);
        return copy;
    }

    /// <summary>Whether the road looks the same at both points.</summary>
    public readonly bool EqualsIgnoringPositionAndRotation(in TrackWaypoint other) =>
        halfWidth == other.halfWidth && height == other.height
        && Vector2.DistanceSquared(leftSegment, other.leftSegment) < 1e-10f && Vector2.DistanceSquared(rightSegment, other.rightSegment) < 1e-10f
        && trackColor == other.trackColor && sidewallColor == other.sidewallColor;

    // A rotation that was never set is all zero.
    readonly Quaternion facing => rotation.OrIdentity();

    readonly Vector3 InPlane(Vector2 point) => position + tangent * point.X + normal * point.Y;

    /// <summary>A corner of the piece of the cross-section at t, and the way along the piece from left to right.</summary>
    readonly (Vector2 Corner, Vector2 Way) PieceAt(float t)
    {
        var (corner, way) = t > rightSegment.X ? (rightSegment, new Vector2(halfWidth, 0) - rightSegment)
            : t < leftSegment.X ? (leftSegment, leftSegment + new Vector2(halfWidth, 0))
            : (leftSegment, rightSegment - leftSegment);
        // A piece of no width, as on a flat road beyond its edges, goes on level.
        return (corner, way.X == 0 ? Vector2.UnitX : way);
    }
}

public sealed class TrackWaypointFactory : DefaultDataSerializableFactory<TrackWaypoint>;
