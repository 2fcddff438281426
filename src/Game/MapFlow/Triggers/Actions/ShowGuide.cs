using Scamper.Game.Bridge;
using Scamper.Game.Runner;

namespace Scamper.Game.MapFlow;

/// <summary>Shows the page that asks for a gesture, and hides it when the player has made it. A lesson revives him here.
/// It looks for the gesture after the input reader has set it, and before the runner takes it.</summary>
public sealed class ShowGuide : RoadTrigger
{
    /// <summary>The kinds of guides: to a lane; a gesture in a lane, of which the page is told or not; a gesture outside a lane.</summary>
    const int ToLane = 1, InLaneTold = 2, InLane = 3, OutsideLane = 4;

    const float ReviveBehind = 10;

    /// <summary>The one guide that waits for the player.</summary>
    static ShowGuide? waiting;

    public Gesture gestrue;
    public int targetPath, type;

    public bool isActive => waiting == this;

    /// <summary>Hides the page, and ends the guide that still waits.</summary>
    internal static void Dismiss()
    {
        waiting = null;
        MobbleGameManager.Meta?.GuideUIHide();
    }

    protected override void Meet(PlayerControl runner)
    {
        waiting = this;
        runner.Reviving.surrectionPoint = runner.Owner.Position - runner.Owner.Forward * ReviveBehind;
        runner.Reviving.surrectionPath = runner.Lanes.curPath;
        if (MobbleGameManager.Meta is not { } game) return;
        if (PageFor(runner.Lanes.curPath) is { } page) game.GuideUIShow(page);
        else game.GuideUIHide();
        if (type is ToLane or InLaneTold) game.GuideUISetData(type, targetPath);
    }

    Gesture? PageFor(int lane) => type switch
    {
        ToLane => lane > targetPath ? Gesture.left : lane < targetPath ? Gesture.right : null,
        InLaneTold or InLane => lane == targetPath ? gestrue : null,
        OutsideLane => lane == targetPath ? null : gestrue,
        _ => gestrue,
    };

    protected override void OnUpdate()
    {
        if (!isActive || Master.gameState != GameState.Running || PlayerControl.self is not { } runner) return;
        if (MobbleGameManager.Meta is not { } game || game.PauseUIActiveSelf()) return;
        if (IsDone(game, runner)) HideGuideUI();
    }

    bool IsDone(MobbleGameInf game, PlayerControl runner)
    {
        if (gestrue == Gesture.Helmet) return game.IsHelmet();
        return type == ToLane ? runner.Lanes.curPath == targetPath : runner.GetGestureId() == gestrue;
    }

    public void HideGuideUI()
    {
        PlayerControl.self?.Steps.UnLockAction();
        Dismiss();
    }

    protected override void OnDisabled()
    {
        if (isActive) Dismiss();
    }

    [GameStart]
    internal static void Reset() => waiting = null;
}
