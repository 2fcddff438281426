/*
 * Taps the buttons of the debug overlay in a running game, then lets a bot run eight roads and
 * reads the map boxes. The steps share one game and build on each other: the last speed tapped, 3,
 * stays in force for the run that follows.
 */
using Scamper.Game.MapFlow;
using Scamper.Game.Runner;
using Scamper.Game.Tools;
using Scamper.Studio.Playing;

namespace Scamper.Tests;

public sealed class OverlayTests
{
    [Fact]
    public void ItsButtonsWorkWithoutMovingTheRunnerAndItsBoxesFollowARunAtTripleSpeed()
    {
        using var game = TestGame.On("default");
        var round = game.StartRound().ToRun();
        Assert.Empty(Scenes.FindAll<DebugMapInfo>());
        var (overlay, runner, chain) = (Content.Load<Template>("Tools/Overlay")!.Copy(), PlayerControl.self!, MapManager.Instance!);
        // The largest life there is, so that hits cannot use it up before the eighth road is
        // passed.
        runner.life = int.MaxValue;
        game.Run(0.4f);

        game.Player.Tap(overlay.FindPath("Fog")!);
        Assert.False(Atmosphere.Current.Fog);
        foreach (var scale in (float[])[0.1f, 0.5f, 1, 2, 3])
        {
            game.Player.Tap(overlay.FindPath($"x{scale}")!);
            // Each tap must change the clock only, so the lane, jump and slide of the runner are
            // compared in the same breath.
            Assert.Equal((scale, 0, false, false), (Clock.Scale, runner.Lanes.curPath, runner.Steps.isJump, runner.Steps.isSlide));
        }

        // The roads are drawn by chance, and some have a gorge that the runner does not cross by himself.
        var bot = new Bot(game.Player, Skill.Perfect);
        for (var roads = 1; roads <= 8; roads++) round.WaitFor("the next road", () =>
        {
            // The bot is told the time of the run, not of the host: at scale 3 one frame counts as
            // three frame times.
            bot.Act(Clock.Scale * HeadlessHost.FrameTime);
            return chain.passMapCount >= roads;
        });
        game.Step();
        var boxes = string.Concat(overlay.GetAllBelow<DebugMapInfo>().Select(box => box.text.Text));
        Assert.Contains("当前地图名称: " + string.Join('_', chain.curMap!.Name.Split('_')[..3]), boxes);
        Assert.Contains("当前距离", boxes);
        Assert.Empty(game.Errors);
    }
}
