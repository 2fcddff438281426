using Scamper.Game.Bridge;
using Scamper.Game.LevelData;
using Scamper.Game.Obstacles;
using Scamper.Game.Runner;

namespace Scamper.Game.Spawning;

/// <summary>A mushroom that throws the runner straight up, each time that he steps onto it.
/// Those that throw him to a place ahead are obstacles: see <see cref="Bouncing"/>.</summary>
public sealed class HighJumpItem : Component
{
    const float PreviewSeconds = 8;

    /// <summary>The runner's launch speed upwards, and the gravity of his flight.</summary>
    public float speed = 40, gravity = 40;

    /// <summary>Plays the mushroom's clip.</summary>
    public ClipPlayer? ani;

    /// <summary>For the authors' preview: the runner's speed along the road, and how far above his path coins belong.</summary>
    public float playerSpeed = 200, coinHeight = 8;

    protected override void OnUpdate()
    {
        if (Authoring.IsOn) GuidePen.Jump(Owner, speed, gravity, playerSpeed, coinHeight, PreviewSeconds);
    }

    protected override void OnEntered(Collider other)
    {
        if (!other.IsRunner() || Master.gameMode == GameMode.Fly) return;
        other.Owner.Position = Owner.Position;
        DoAction();
        ani.TryPlay("Shake");
        MusicManager.self?.PlayMushroomMusic();
    }

    /// <summary>Only launches the runner, without the mushroom's clip.</summary>
    public void DoAction() => PlayerControl.self?.StartHighJump(speed, gravity);
}
