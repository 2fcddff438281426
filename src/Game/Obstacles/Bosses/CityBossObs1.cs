using Scamper.Game.Runner;

namespace Scamper.Game.Obstacles;

/// <summary>Something in the city boss's way. It stands posed until he touches it, and then plays its clip.</summary>
public sealed class CityBossObs1 : Hazard
{
    public string animationName = "";

    public bool isMorph { get; private set; }

    protected override void OnEnabled()
    {
        isMorph = false;
        Pose(Owner.Get<ClipPlayer>(), animationName);
    }

    protected override void OnEntered(Collider other)
    {
        if (isMorph || other.Owner.Tag != "BossFly") return;
        isMorph = true;
        Owner.Get<ClipPlayer>().TryPlay(animationName);
    }
}
