using Scamper.Game.Bridge;
using Scamper.Game.Football;
using Scamper.Game.MapFlow;
using Scamper.Game.Progression;
using Scamper.Game.UIKit;

namespace Scamper.Studio.Playing;

/// <summary>The steps of a <see cref="Round"/> through the football tournament.</summary>
public static class Matches
{
    /// <summary>No match takes longer, in seconds of real time.</summary>
    const float Longest = 180;

    /// <summary>The match that is on, if any.</summary>
    public static ShootPenalty? Current => AssetManager.self?.worldCupRoad?.GetBelow<ShootPenalty>();

    /// <summary>From the hub to the bracket, past the pack that it offers.</summary>
    public static Round ToBracket(this Round round) => round.Press(nameof(RoleUI.OnClickStartGameWorldCup), "Football").CloseAllAbove(UIPanelNames.WORLDCUPUI);

    /// <summary>From the bracket into the match.</summary>
    public static Round ToMatch(this Round round) => round.Press(nameof(WorldCupUI.OnClickStartGameWorldCup)).WaitForMatch();

    public static Round WaitForMatch(this Round round) => round.WaitFor("the match", () => Current is not null && Master.gameState == GameState.Running);

    /// <summary>Lets a bot play until the result is open.</summary>
    public static Round PlayMatch(this Round round, Bot bot, float frameTime = HeadlessHost.FrameTime)
    {
        for (var end = Clock.Real + Longest; Current is not null && Clock.Real < end;) bot.Step(frameTime);
        return round.WaitFor("the match's result", () => Panels.IsOpen(UIPanelNames.WORLDCUPRESULTUI));
    }
}
