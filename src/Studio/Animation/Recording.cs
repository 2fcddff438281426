namespace Scamper.Studio;

/// <summary>A part's places below its parent, at even steps through a clip.</summary>
public sealed record Track(Part Part, Vector3[] Moves, Quaternion[] Turns, Vector3[] Scales);

/// <summary>Plays a motion on a figure and writes down what each part does. Loose parts, as ears and scarves, are not posed:
/// they are pulled along and swing after, like anything that hangs on a spring. Whoever would sink into the ground is lifted
/// onto it, so that short and long legs can share a clip.</summary>
public sealed class Recording
{
    public const int StepsPerSecond = 30;
    const int Substeps = 8;

    /// <summary>The push of the air at full speed: it lifts a scarf, and hardly moves an ear.</summary>
    const float Gale = 220;

    /// <summary>What hangs loose lies on the ground, not in it.</summary>
    const float Ground = 0.9f;

    /// <summary>Radians; no joint opens further.</summary>
    const float MostBent = 0.8f;

    readonly Motion motion;
    readonly Joint[] joints;

    sealed class Joint(Part part, Joint? parent)
    {
        public readonly Part Part = part;
        public readonly Joint? Parent = parent;
        public readonly List<Vector3> Moves = [], Scales = [];
        public readonly List<Quaternion> Turns = [];

        /// <summary>From the joint to the end that swings.</summary>
        public readonly Vector3 Reach = part.Parts.Length > 0 ? part.Parts[0].Joint - part.Joint : 1.8f * ((part.Solid?.Bounds.Centre ?? part.Joint) - part.Joint);

        /// <summary>Points all over the part that clips must keep above the ground.</summary>
        readonly List<Vector3> outline = part.Solid is null || part.Loose > 0 ? [] : SurfaceNets.Build(part.Solid, (part.Solid.Bounds.Max - part.Solid.Bounds.Min).Length() / 10).Positions;

        public float Lowest => outline.Count == 0 ? 0 : outline.Min(point => Vector3.Transform(point - Part.Joint, World).Y);

        public Vector3 Place, Scale, End, Speed;
        public Quaternion Turn, WorldTurn;
        public Matrix4x4 World;
    }

    Recording(Figure figure, Motion motion)
    {
        this.motion = motion;
        var made = new List<Joint>();
        foreach (var part in figure.Parts) Enter(part, null);
        joints = [.. made];

        void Enter(Part part, Joint? parent)
        {
            var joint = new Joint(part, parent);
            made.Add(joint);
            foreach (var child in part.Parts) Enter(child, joint);
        }
    }

    public static IEnumerable<Track> Of(Figure figure, Motion motion) => new Recording(figure, motion).Record();

    IEnumerable<Track> Record()
    {
        var steps = (int)MathF.Round(motion.Seconds * StepsPerSecond);
        var step = motion.Seconds / steps;
        // Loose parts first settle: in a loop they fall into its rhythm, before any other clip they come to rest.
        foreach (var joint in joints) joint.End = new(float.NaN);
        for (var i = motion.Loops ? -4 * steps : -StepsPerSecond; i < 0; i++) Advance(motion.Loops ? i * step : 0, step);
        for (var i = 0; i <= steps; i++)
        {
            var sunk = MathF.Max(0, -joints.Min(joint => joint.Lowest));
            foreach (var joint in joints)
            {
                joint.Moves.Add(joint.Parent is null ? joint.Place + new Vector3(0, sunk, 0) : joint.Place);
                joint.Turns.Add(joint.Turn);
                joint.Scales.Add(joint.Scale);
            }
            Advance(i * step, step);
        }
        return joints.Select(joint => new Track(joint.Part, [.. joint.Moves], [.. joint.Turns], [.. joint.Scales]));
    }

    /// <summary>Goes from a moment to one step later.</summary>
    void Advance(float time, float step)
    {
        for (var i = 1; i <= Substeps; i++)
            foreach (var joint in joints) Place(joint, time + step * i / Substeps, step / Substeps);
    }

    void Place(Joint joint, float time, float step)
    {
        var bend = motion.At(joint.Part.Name, time);
        // An eye that closes does not grow sideways.
        var thickness = MathF.Min(1 / MathF.Sqrt(1 + bend.Stretch), 1.15f);
        joint.Place = joint.Part.Joint - (joint.Parent?.Part.Joint ?? Vector3.Zero) + bend.Move;
        joint.Scale = new(thickness, 1 + bend.Stretch, thickness);
        joint.Turn = Maths.Euler(bend.Angles);
        var parent = joint.Parent?.World ?? Matrix4x4.Identity;
        var parentTurn = joint.Parent?.WorldTurn ?? Quaternion.Identity;
        if (joint.Part.Loose > 0) Swing(joint, Vector3.Transform(joint.Place, parent), parentTurn, step);
        joint.WorldTurn = parentTurn * joint.Turn;
        joint.World = Matrix4x4.CreateScale(joint.Scale) * Matrix4x4.CreateFromQuaternion(joint.Turn) * Matrix4x4.CreateTranslation(joint.Place) * parent;
    }

    void Swing(Joint joint, Vector3 root, Quaternion parentTurn, float step)
    {
        var rest = (parentTurn * joint.Turn).Turn(joint.Reach);
        if (float.IsNaN(joint.End.X)) joint.End = root + rest;
        var stiffness = MathF.Pow(MathF.Tau * joint.Part.Loose, 2);
        var wind = -Maths.Forward * motion.Wind * joint.Reach.Length() * Gale;
        joint.Speed += ((root + rest - joint.End) * stiffness - joint.Speed * MathF.Sqrt(stiffness) * 0.7f + wind) * step;
        joint.End += joint.Speed * step;
        joint.End.Y = MathF.Max(joint.End.Y, Ground);
        var (straight, way) = (rest.Normalized(), (joint.End - root).Normalized());
        var bent = MathF.Acos(Math.Clamp(Vector3.Dot(straight, way), -1, 1));
        if (bent > MostBent) way = Maths.Lerp(straight, way, MostBent / bent).Normalized();
        joint.End = root + way * joint.Reach.Length();
        joint.Turn = Quaternion.Conjugate(parentTurn) * Between(straight, way) * parentTurn * joint.Turn;
    }

    /// <summary>The shortest turn from one direction to another.</summary>
    static Quaternion Between(Vector3 from, Vector3 to) =>
        new Quaternion(Vector3.Cross(from, to), 1 + Vector3.Dot(from, to)).OrIdentity();
}
