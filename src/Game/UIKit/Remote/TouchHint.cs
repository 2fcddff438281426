namespace Scamper.Game.UIKit;

/// <summary>A finger that shows where to tap. The TV edition hides it: the remote's own finger points at the same button.</summary>
public sealed class TouchHint : Component
{
    protected override void OnCreated() => Owner.Children[0].Active = !IptvManager.Instance.Alive();
}
