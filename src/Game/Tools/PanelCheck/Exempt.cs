namespace Scamper.Game.Tools;

/// <summary>The rules of the panel check that an object can be excused from.</summary>
[Flags]
public enum PanelRules
{
    /// <summary>A tap on the middle of a button reaches it.</summary>
    Covered = 1,

    /// <summary>Buttons and letters are large enough.</summary>
    Small = 2,

    /// <summary>A text stays inside its label and on its plate.</summary>
    Overflow = 4,

    /// <summary>A text lies over no other text.</summary>
    Overlap = 8,

    /// <summary>Nothing leaves the canvas.</summary>
    Outside = 16,

    /// <summary>The arrow keys of the TV edition lead to a button.</summary>
    Remote = 32,

    /// <summary>A white image has a picture.</summary>
    Blank = 64,
}

/// <summary>Tells the panel check that this object, with its parts, breaks some rules on purpose.</summary>
public sealed class Exempt : Component
{
    public PanelRules From;

    public static bool Is(SceneObject? at, PanelRules rule) => at is not null && (at.Get<Exempt>()?.From.HasFlag(rule) == true || Is(at.Parent, rule));
}
