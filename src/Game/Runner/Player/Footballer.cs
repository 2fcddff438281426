using Scamper.Game.Bridge;
using Scamper.Game.Football;
using Scamper.Game.MapFlow;

namespace Scamper.Game.Runner;

/// <summary>The runner in the stadium, in a match or a detour: the ball that he dribbles, and the loss of it.</summary>
public sealed class Footballer(PlayerControl runner)
{
    // An obstacle has stopped him in a match, and his fall is being shown.
    bool isWorldCupDie;

    /// <summary>The part of the role's model that carries the ball. A role without one gets no ball.</summary>
    internal SceneObject? BallPoint { get; set; }

    public SceneObject? football { get; private set; }

    internal static bool IsInStadium => MapManager.Instance?.IsWorldCupMode == true;

    static ShootPenalty? Match => AssetManager.self?.worldCupRoad?.GetBelow<ShootPenalty>();

    /// <summary>Gives him a new ball, if he has somewhere to hold it.</summary>
    public void CreateFootball()
    {
        if (!BallPoint.Alive()) return;
        football?.Destroy();
        football = runner.ballPrefab?.Copy();
        ResetFootball();
        runner.modeCtrl?.Gait = Gait.Ball;
    }

    /// <summary>Puts the ball back at the role's feet, as after a shot.</summary>
    public void ResetFootball()
    {
        if (!football.Alive() || !BallPoint.Alive()) return;
        football.AttachTo(BallPoint);
        football.LocalScale = Vector3.One;
        football.Active = true;
    }

    public void DestroyFootball()
    {
        if (football is null) return;
        runner.modeCtrl?.Gait = Gait.Land;
        football.Destroy();
        football = null;
    }

    /// <summary>Handles an obstacle hit in a match, where it ends the attempt, and in the dribbling lesson, where it restarts the road.
    /// False anywhere else.</summary>
    internal bool LoseBall()
    {
        if (MapManager.Instance is not { IsWorldCupMode: true } chain) return false;
        if (!chain.isWorldCupScene && !(FootballLessons.isWorldCupTutorial && football.Alive())) return false;
        if (!RunState.Die()) return true;
        runner.Dying.Mode = DeadMode.WorldCup;
        isWorldCupDie = chain.isWorldCupScene;
        ShowGuide.Dismiss();
        MusicManager.self?.PlayerRoleHurt(!runner.IsRoleQorv());
        runner.modeCtrl?.playDie(DeadMode.WorldCup);
        if (chain.isWorldCupScene) Match?.SetGameOver();
        else Flash.Then(chain.Detour.ResetWorldCupScene);
        return true;
    }

    internal void EndAttemptAfterFall()
    {
        if (!isWorldCupDie || runner.role?.Get<ClipPlayer>()?.IsAnyPlaying == true) return;
        isWorldCupDie = false;
        Match?.GameOver();
    }

    /// <summary>Forgets a fall, at the start and at the end of a run.</summary>
    internal void Reset() => isWorldCupDie = false;
}
