namespace Scamper.Game.Spawning;

// Components without behaviour, which scenes and templates may carry.

public sealed class JiaziItem : Component;

/// <summary>Marks the place of a jewel, with the chance in percent that it is dropped.</summary>
public sealed class JewelItemTrigger : Component
{
    public SceneObject? jewelModel;
    public int dropProb = 100;
}
