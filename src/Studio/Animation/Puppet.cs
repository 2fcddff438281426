namespace Scamper.Studio;

/// <summary>A part's places below its parent, at even steps through a clip.</summary>
public sealed record Track(Part Part, Vector3[] Moves, Quaternion[] Turns, Vector3[] Scales);

/// <summary>Plays motions on a figure and writes down what each part does. Loose parts, as ears and scarves, are pulled along
/// and swing after. Whoever would sink into the ground is lifted onto it, so that short and long legs can share a clip.</summary>
public sealed class Puppet
{
    const int StepsPerSecond = 30;

    /// <summary>Spring substeps for each key of a clip.</summary>
    const int Substeps = 8;

    readonly Joint[] joints;

    public Puppet(Figure figure)
    {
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

    public Track[] Play(Motion motion)
    {
        var steps = (int)MathF.Round(motion.Seconds * StepsPerSecond);
        var step = motion.Seconds / steps;
        var tracks = joints.Select(joint => new Track(joint.Part, new Vector3[steps + 1], new Quaternion[steps + 1], new Vector3[steps + 1])).ToArray();
        // Loose parts first settle: in a loop they fall into its rhythm, before any other clip they come to rest.
        foreach (var joint in joints) joint.Rest();
        for (var i = motion.Loops ? -4 * steps : -StepsPerSecond; i < 0; i++) Advance(motion, motion.Loops ? i * step : -step, step);
        for (var i = 0; i <= steps; i++)
        {
            for (var j = 0; j < joints.Length; j++)
            {
                tracks[j].Moves[i] = joints[j].Parent is null && !motion.Sinks ? joints[j].Place + Maths.Up * LiftOf(joints[j]) : joints[j].Place;
                tracks[j].Turns[i] = joints[j].Turn;
                tracks[j].Scales[i] = joints[j].Scale;
            }
            Advance(motion, i * step, step);
        }
        return tracks;
    }

    /// <summary>How far a tree of parts must rise to stand on the ground.</summary>
    float LiftOf(Joint root) => MathF.Max(0, -joints.Where(joint => joint.Root == root).Min(joint => joint.Lowest));

    /// <summary>Goes from a moment to one step later.</summary>
    void Advance(Motion motion, float time, float step)
    {
        for (var i = 1; i <= Substeps; i++)
            foreach (var joint in joints) joint.Follow(motion, time + step * i / Substeps, step / Substeps);
    }
}
