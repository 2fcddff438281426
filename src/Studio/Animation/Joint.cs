namespace Scamper.Studio;

/// <summary>The pose of one part of a puppet. A loose part hangs on a spring, with wind and ground contact.</summary>
sealed class Joint(Part part, Joint? parent)
{
    /// <summary>The push of the air at full speed: it lifts a scarf, and hardly moves an ear.</summary>
    const float Gale = 220;

    /// <summary>The least height of loose parts above the ground.</summary>
    const float Ground = 0.9f;

    /// <summary>The greatest deflection of a spring, in radians.</summary>
    const float MostBent = 0.8f;

    /// <summary>From the joint to the end that swings.</summary>
    readonly Vector3 reach = part.Parts is [var next, ..] ? next.Joint - part.Joint : ((part.Solid?.Bounds.Centre ?? part.Joint) - part.Joint) * 1.8f;

    /// <summary>Points all over the part, which clips keep above the ground.</summary>
    readonly List<Vector3> outline = part is { Solid: { } solid, Loose: 0, IsProp: false }
        ? SurfaceNets.Build(solid, solid.Bounds.Half.Length() / 5).Positions
        : [];

    Vector3 end, speed;
    Quaternion worldTurn;
    Matrix4x4 world;
    bool isAtRest;

    public Part Part { get; } = part;
    public Joint? Parent { get; } = parent;

    /// <summary>The joint at the top of its tree.</summary>
    public Joint Root => Parent?.Root ?? this;

    public Vector3 Place { get; private set; }
    public Vector3 Scale { get; private set; }
    public Quaternion Turn { get; private set; }

    /// <summary>The height of its lowest point.</summary>
    public float Lowest => outline.Count == 0 ? 0 : outline.Min(point => Carry(point).Y);

    /// <summary>Where a point of the part at rest is now.</summary>
    public Vector3 Carry(Vector3 point) => Vector3.Transform(point - Part.Joint, world);

    public void Rest() => isAtRest = true;

    /// <summary>Goes where a motion wants it at a moment, a short step after the last one. Parents go first.</summary>
    public void Follow(Motion motion, float time, float step)
    {
        var bend = motion.At(Part.Name, time);
        // Squash and stretch keeps the volume, but a closing eye must not widen.
        var thickness = MathF.Min(1 / MathF.Sqrt(1 + bend.Stretch), 1.15f);
        Place = Part.Joint - (Parent?.Part.Joint ?? Vector3.Zero) + bend.Move;
        Scale = new Vector3(thickness, 1 + bend.Stretch, thickness) * MathF.Max(Part.RestSize + bend.Growth, Part.Vanished);
        Turn = Maths.Euler(bend.Angles);
        var (above, aboveTurn) = Parent is null ? (Matrix4x4.Identity, Quaternion.Identity) : (Parent.world, Parent.worldTurn);
        if (Part.Loose > 0) Swing(motion, Vector3.Transform(Place, above), aboveTurn, step);
        worldTurn = aboveTurn * Turn;
        world = Matrix4x4.CreateScale(Scale) * Matrix4x4.CreateFromQuaternion(Turn) * Matrix4x4.CreateTranslation(Place) * above;
    }

    void Swing(Motion motion, Vector3 root, Quaternion aboveTurn, float step)
    {
        var rest = (aboveTurn * Turn).Turn(reach);
        if (isAtRest)
        {
            end = root + rest;
            speed = Vector3.Zero;
            isAtRest = false;
        }
        var stiffness = MathF.Pow(MathF.Tau * Part.Loose, 2);
        var pull = (root + rest - end) * stiffness - speed * MathF.Sqrt(stiffness) * 0.7f;
        speed += (pull - Maths.Forward * motion.Wind * reach.Length() * Gale) * step;
        end += speed * step;
        if (!motion.Sinks) end.Y = MathF.Max(end.Y, Ground);
        var (straight, way) = (rest.Normalized(), (end - root).Normalized());
        var bent = MathF.Acos(Math.Clamp(Vector3.Dot(straight, way), -1, 1));
        if (bent > MostBent) way = Maths.Lerp(straight, way, MostBent / bent).Normalized();
        end = root + way * reach.Length();
        Turn = Quaternion.Conjugate(aboveTurn) * Between(straight, way) * aboveTurn * Turn;
    }

    /// <summary>The shortest turn from one direction to another.</summary>
    static Quaternion Between(Vector3 from, Vector3 to) => new Quaternion(Vector3.Cross(from, to), 1 + Vector3.Dot(from, to)).OrIdentity();
}
