namespace Scamper.Engine;

/// <summary>Keeps its object straight below or above a named part of a model, at its own height. A shadow follows a figure that way
/// when only clips move it. The model may be replaced at any time.</summary>
public sealed class PartFollower : Component
{
    /// <summary>The object below which the part is looked for.</summary>
    public SceneObject Model = null!;

    public string Part = "";

    SceneObject? followed;

    protected internal override void OnLateUpdate()
    {
        if (!followed.Alive()) followed = Model.FindBelow(Part);
        if (followed.Alive()) Owner.Position = followed.Position with { Y = Owner.Position.Y };
    }
}
