using Scamper.Game.Bridge;
using Scamper.Game.Runner;

namespace Scamper.Game.Obstacles;

/// <summary>Turns a solid collider into a trigger while the runner is invincible, and always for the chaser.</summary>
public sealed class ObstacleTrigger : Component
{
    Collider? col;
    bool isTriggered;

    protected override void OnCreated() => col = Owner.Get<Collider>();

    protected override void OnEnabled()
    {
        isTriggered = false;
        Open(false);
    }

    protected override void OnUpdate()
    {
        if (!isTriggered) Open(Master.gameState == GameState.Die || PlayerControl.self?.invincible == true);
    }

    /// <summary>Makes the collider a trigger until it is shown again.</summary>
    public void SetTrigger()
    {
        isTriggered = true;
        Open(true);
    }

    void Open(bool open) => col?.IsTrigger = open;
}
