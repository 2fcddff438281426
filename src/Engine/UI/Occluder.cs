namespace Scamper.Engine;

/// <summary>Marks an opaque picture that fills the canvas. While it is shown, neither the scene nor any panel behind it is drawn.</summary>
public sealed class Occluder : Component
{
    static readonly List<Occluder> Shown = [];

    /// <summary>The one that was shown last, which as a rule stands in front of the others.</summary>
    internal static SceneObject? Front => Shown is [.., var last] ? last.Owner : null;

    protected internal override void OnEnabled() => Shown.Add(this);

    protected internal override void OnDisabled() => Shown.Remove(this);

    [GameStart]
    internal static void Clear() => Shown.Clear();
}
