namespace Scamper.Game.UIKit;

/// <summary>Makes the parent's <see cref="AutoSort"/> pack its children whenever this one is shown or hidden.</summary>
public sealed class UISortItem : Component
{
    AutoSort? sort;

    protected override void OnCreated() => sort = Owner.Parent?.Get<AutoSort>();

    protected override void OnEnabled() => sort?.GOPositionAdaption();

    protected override void OnDisabled() => sort?.GOPositionAdaption();
}
