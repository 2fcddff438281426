using Scamper.Game.Bridge;
using Scamper.Game.Football;
using Scamper.Game.MapFlow;

namespace Scamper.Game.Runner;

/// <summary>The runner in the stadium, in a match or a detour.</summary>
public sealed partial class PlayerControl
{
    const float SkinOnTurf = 0.08f;

    public Template? ballPrefab;

    readonly RunnerBall ball = new();

    // An obstacle has stopped him in a match, and his fall is being shown.
    bool isWorldCupDie;

    public SceneObject? football => ball.Ball;

    static bool IsInStadium => MapManager.Instance?.IsWorldCupMode == true;

    static ShootPenalty? Match => AssetManager.self?.worldCupRoad?.GetBelow<ShootPenalty>();

    /// <summary>Gives him a ball, if he has somewhere to hold it.</summary>
    public void CreateFootball()
    {
        if (ball.Create(ballPrefab)) modeCtrl?.Gait = Gait.Ball;
    }

    public void ResetFootball() => ball.PutBack();

    public void DestroyFootball()
    {
        if (football is not null) modeCtrl?.Gait = Gait.Land;
        ball.Destroy();
    }

    /// <summary>Thins the controller's skin on turf, so that the ball touches the ground.</summary>
    internal void KeepCloseToGround(bool isClose) => controller.SkinWidth = isClose ? SkinOnTurf : skinWidth;

    /// <summary>Handles an obstacle hit in a match, where it ends the attempt, and in the dribbling lesson, where it restarts the road.
    /// False anywhere else.</summary>
    bool LoseBall()
    {
        if (MapManager.Instance is not { IsWorldCupMode: true } chain) return false;
        if (!chain.isWorldCupScene && !(FootballLessons.isWorldCupTutorial && football.Alive())) return false;
        if (!RunState.Die()) return true;
        deadMode = DeadMode.WorldCup;
        isWorldCupDie = chain.isWorldCupScene;
        ShowGuide.Dismiss();
        MusicManager.self?.PlayerRoleHurt(!IsRoleQorv());
        modeCtrl?.playDie(deadMode);
        if (chain.isWorldCupScene) Match?.SetGameOver();
        else Flash.Then(chain.Detour.ResetWorldCupScene);
        return true;
    }

    void EndAttemptAfterFall()
    {
        if (!isWorldCupDie || role?.Get<ClipPlayer>()?.IsAnyPlaying == true) return;
        isWorldCupDie = false;
        Match?.GameOver();
    }
}
