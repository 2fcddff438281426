using Scamper.Game.Bridge;
using Scamper.Game.MapFlow;
using Scamper.Game.Runner;
using Scamper.Game.Spawning;

namespace Scamper.Game.Football;

public enum FootballDetour { Dribble, HitBall, BonusRoad }

/// <summary>The way from an endless run into the stadium. It stands on a straight and level template road, with its lane clear behind it.</summary>
public sealed class GoldenBall : RoadItem
{
    /// <summary>One of these is drawn; a detour that is named twice comes twice as often.</summary>
    public FootballDetour[] detours = [];

    /// <summary>The seconds in which the white that hides the change comes, and in which it goes.</summary>
    public float flashTime = 0.15f;

    protected override bool IsPresent() => MobbleGameManager.Meta is not null && MapManager.Instance?.CanLeaveRoad == true;

    protected override bool Ignores(PlayerControl runner) =>
        Master.gameMode != GameMode.NormalRun || Master.gameState != GameState.Running || !MapManager.Instance!.CanLeaveRoad;

    protected override void GiveTo(PlayerControl runner)
    {
        Sparkle(runner);
        LevelLoadFade.FadeAndLoadLevel("", Colour.White, flashTime, 0);
        Enter(Dice.Pick(detours));
    }

    public static void Enter(FootballDetour detour)
    {
        var chain = MapManager.Instance!;
        HunterControl.self?.Hide();
        if (detour == FootballDetour.BonusRoad)
        {
            chain.Bonus.addFIFARoad();
            return;
        }
        chain.Detour.isHitBallMode = detour == FootballDetour.HitBall;
        chain.Detour.SetTempPlayerSpeed(PlayerControl.self!.curSpeed);
        chain.Detour.EnterWorldCupScene();
    }
}
