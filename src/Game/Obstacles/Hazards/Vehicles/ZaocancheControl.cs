namespace Scamper.Game.Obstacles;

/// <summary>A breakfast cart that rolls against its forward direction.</summary>
public sealed class ZaocancheControl : ItemControl
{
    protected override Vector3 Heading => -Owner.Forward;

    protected override void Step()
    {
        UpdateItem();
        Open(IsRunnerInvincible);
    }
}
