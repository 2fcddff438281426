using Scamper.Game.Bridge;

namespace Scamper.Game.Football;

/// <summary>The one shot at the end of a dribbling detour. A goal earns a reward, and the run goes on in either case.</summary>
public sealed class ShootGoal : ShootBallBase
{
    protected override void OnStart() => StartShootBall();

    protected override void OnResult(bool isSuccess)
    {
        if (isSuccess) Hud?.Endless_ShowWorldCupWin();
    }

    protected override void OnFinish() => Flash.Then(GameFinished);

    public void GameFinished()
    {
        if (!Running) return;
        Player.SetMode(GameMode.NormalRun);
        Chain.Detour.EndWorldCupScene();
    }
}
