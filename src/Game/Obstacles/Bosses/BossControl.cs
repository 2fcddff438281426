namespace Scamper.Game.Obstacles;

/// <summary>The flying boss. He overtakes the runner from behind and stays at one height above the road.</summary>
public sealed class BossControl : FightingBoss
{
    /// <summary>The machine, which carries the clip "FallOff".</summary>
    public SceneObject? flyer;

    /// <summary>Above the start of the road.</summary>
    public float height = 40;

    protected override float Height => Runner.Course.mapStartPoint.Y + height;

    protected override void Die()
    {
        base.Die();
        flyer?.Get<ClipPlayer>()?.Play("FallOff");
    }
}
