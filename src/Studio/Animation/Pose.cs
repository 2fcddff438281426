namespace Scamper.Studio;

/// <summary>How far a part is from where it rests. Angles are in degrees. A stretch of 0.1 makes it 10 % longer, and thinner as clay would get.
/// Growth adds to its size in all directions.</summary>
public readonly record struct Bend(Vector3 Move, Vector3 Angles, float Stretch, float Growth = 0)
{
    public static Bend operator +(Bend a, Bend b) => new(a.Move + b.Move, a.Angles + b.Angles, a.Stretch + b.Stretch, a.Growth + b.Growth);

    public Bend Mirrored => new(Move * new Vector3(-1, 1, 1), Angles * new Vector3(1, -1, -1), Stretch, Growth);
}

/// <summary>How a body holds itself, in an animator's words. A limb's name without its side means both: "Arm" is "ArmRight", and
/// "ArmLeft" as its mirror image. What is said twice adds up.</summary>
public sealed class Pose
{
    readonly Dictionary<string, Bend> bends = [];

    public Bend this[string part]
    {
        get
        {
            var own = bends.GetValueOrDefault(part);
            if (part.EndsWith("Right", StringComparison.Ordinal)) return own + bends.GetValueOrDefault(part[..^5]);
            return part.EndsWith("Left", StringComparison.Ordinal) ? own + bends.GetValueOrDefault(part[..^4]).Mirrored : own;
        }
    }

    /// <summary>The top goes forward.</summary>
    public Pose Nod(string part, float degrees) => Add(part, new(default, new(degrees, 0, 0), 0));

    /// <summary>Turns to the right.</summary>
    public Pose Twist(string part, float degrees) => Add(part, new(default, new(0, degrees, 0), 0));

    /// <summary>The top goes to the right.</summary>
    public Pose Tilt(string part, float degrees) => Add(part, new(default, new(0, 0, -degrees), 0));

    /// <summary>What hangs goes forward.</summary>
    public Pose Swing(string part, float degrees) => Nod(part, -degrees);

    /// <summary>What hangs at a side goes outwards.</summary>
    public Pose Spread(string part, float degrees) => Tilt(part, part.EndsWith("Left", StringComparison.Ordinal) ? degrees : -degrees);

    public Pose Move(string part, float right, float up, float forward) => Add(part, new(new(right, up, forward), default, 0));

    public Pose Lift(string part, float up) => Move(part, 0, up, 0);

    public Pose Stretch(string part, float amount) => Add(part, new(default, default, amount));

    /// <summary>Adds to the part's size: -1 makes it vanish, and 1 brings out a prop.</summary>
    public Pose Grow(string part, float amount) => Add(part, new(default, default, 0, amount));

    /// <summary>This pose with another on top.</summary>
    public Pose With(Pose other)
    {
        var sum = new Pose();
        foreach (var (part, bend) in bends.Concat(other.bends)) sum.Add(part, bend);
        return sum;
    }

    /// <summary>The same with left and right exchanged.</summary>
    public Pose Mirrored()
    {
        var mirrored = new Pose();
        foreach (var (part, bend) in bends)
        {
            if (part.EndsWith("Right", StringComparison.Ordinal)) mirrored.Add(part[..^5] + "Left", bend.Mirrored);
            else if (part.EndsWith("Left", StringComparison.Ordinal)) mirrored.Add(part[..^4] + "Right", bend.Mirrored);
            else mirrored.Add(part, IsPair(part) ? bend : bend.Mirrored);
        }
        return mirrored;
    }

    static bool IsPair(string part) => part is "Arm" or "Hand" or "Leg" or "Foot" or "Ear" or "Wing";

    Pose Add(string part, Bend bend)
    {
        bends[part] = bends.GetValueOrDefault(part) + bend;
        return this;
    }
}
