namespace Scamper.Game.Obstacles;

/// <summary>Names the parts of the monkey's model.</summary>
public sealed class MonkeyModelHelper : Component
{
    /// <summary>The watermelon that it carries.</summary>
    public SceneObject? xiguaObj;
}
