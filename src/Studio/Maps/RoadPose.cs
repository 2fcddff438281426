namespace Scamper.Studio.Maps;

/// <summary>A place on the road's middle line.</summary>
/// <param name="Position">Where it is.</param>
/// <param name="Yaw">Where the road leads there, in degrees from forward to the right.</param>
public readonly record struct RoadPose(Vector3 Position, float Yaw)
{
    public Quaternion Rotation => Maths.Euler(0, Yaw, 0);
    public Vector3 Heading => Rotation.Turn(Maths.Forward);
    public Vector3 Right => Rotation.Turn(Maths.Right);

    /// <summary>The point at an offset to the right, up and ahead.</summary>
    public Vector3 ToWorld(Vector3 offset) => Position + Rotation.Turn(offset);

    /// <summary>The point that lies so far to the right, at the same height.</summary>
    public Vector3 Beside(float aside) => Position + Right * aside;

    /// <summary>The pose of a template that is put here: its root's own position and yaw count as an offset.</summary>
    public RoadPose Shifted(SceneObject? root) => root is null ? this : new(ToWorld(root.LocalPosition), Yaw + root.LocalAngles.Y);

    /// <summary>The place that a share of a stretch leads to from here. Bends are round; slopes begin and end level.</summary>
    public RoadPose After(Stretch stretch, float share)
    {
        var (length, turn) = (stretch.Length * share, stretch.Turn * share * Maths.Radians);
        var (sin, cos) = MathF.SinCos(turn);
        var way = turn == 0 ? new Vector3(0, 0, length) : new Vector3(1 - cos, 0, sin) * (length / turn);
        way.Y = stretch.Rise * share * share * (3 - 2 * share);
        return new(ToWorld(way), Yaw + stretch.Turn * share);
    }
}
