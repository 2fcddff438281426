namespace Scamper.Studio;

/// <summary>A rigid part of a figure. All places are those of the whole figure at rest: each part is simply described where it is.</summary>
/// <param name="Name">What clips, and the game, know it by.</param>
/// <param name="Joint">The point that it turns about.</param>
/// <param name="Solid">Its clay, if it has any.</param>
/// <param name="Parts">What hangs on it.</param>
public sealed record Part(string Name, Vector3 Joint, Shape? Solid, params Part[] Parts)
{
    /// <summary>The scale of what is not to be seen. It is not 0, so that the part's matrix can still be inverted.</summary>
    public const float Vanished = 0.001f;

    /// <summary>A prop has no size until a clip lets it grow, and casts no baked shade.</summary>
    public bool IsProp { get; init; }

    public float RestSize => IsProp ? Vanished : 1;

    /// <summary>How many times a second it would swing if let go; 0 for a part that only clips move. Ears are about 8, a scarf 3.</summary>
    public float Loose { get; init; }

    /// <summary>A part described at the right, and its mirror image at the left. Their names, and those of all below them, end on their side.</summary>
    public static Part[] Both(Part right) =>
        [right.At("Right", shape => shape, joint => joint), right.At("Left", Shapes.Mirrored, joint => joint with { X = -joint.X })];

    /// <summary>This part with another thing hung on one of those below it, as a hat or a tool.</summary>
    public Part With(string name, Part thing) =>
        Name == name ? this with { Parts = [.. Parts, thing] } : this with { Parts = [.. Parts.Select(part => part.With(name, thing))] };

    /// <summary>This part with more clay on one of those below it. What a limb wears is described at the right, and worn on both sides.</summary>
    public Part Wearing(string name, params Shape[] things)
    {
        var worn = Name == name || Name == name + "Right" ? things : Name == name + "Left" ? things.Select(Shapes.Mirrored) : [];
        Shape[] all = [.. worn.Prepend(Solid).OfType<Shape>()];
        return this with { Solid = all.Length == 0 ? null : Shapes.Join(all), Parts = [.. Parts.Select(part => part.Wearing(name, things))] };
    }

    /// <summary>This part without those below it that meet a condition.</summary>
    public Part Without(Func<Part, bool> isLeftOut) =>
        this with { Parts = [.. Parts.Where(part => !isLeftOut(part)).Select(part => part.Without(isLeftOut))] };

    Part At(string side, Func<Shape, Shape> place, Func<Vector3, Vector3> point) => this with
    {
        Name = Name + side,
        Joint = point(Joint),
        Solid = Solid is null ? null : place(Solid),
        Parts = [.. Parts.Select(part => part.At(side, place, point))],
    };

    /// <summary>This part and all below it, parents first.</summary>
    public IEnumerable<Part> All => Parts.SelectMany(part => part.All).Prepend(this);
}

/// <summary>A model as it is described: a tree of parts. A single shape is a figure too.</summary>
public sealed record Figure(params Part[] Parts)
{
    public Motion[] Motions { get; init; } = [];

    public IEnumerable<Part> All => Parts.SelectMany(part => part.All);

    public static implicit operator Figure(Shape shape) => new(new Part("Body", Vector3.Zero, shape));
}
