namespace Scamper.Game.Obstacles;

/// <summary>Removes a throw-away object when it is switched off, so that it does not stay on a pooled road.</summary>
public class OnDisableDestroy : Component
{
    protected override void OnDisabled() => Owner.Destroy();
}
