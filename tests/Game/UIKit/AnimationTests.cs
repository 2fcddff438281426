/*
 * Tests the panel animations by counting fixed steps and reading the pose, status and events they
 * leave behind. Most tests put an animation from a line of markup into a small panel through Make,
 * start it and let the game run. The first instead opens the sample panel at two frame rates and
 * compares what a StepRecorder noted. The last covers kinds that are checked by elapsed time.
 */
using Scamper.Game.Tools;
using Scamper.Game.UIKit;
using static Scamper.Tests.PanelHands;

namespace Scamper.Tests;

public sealed class AnimationTests
{
    /// <summary>Notes the pose of every animation of its panel after each fixed step.</summary>
    [Order(1)]
    public sealed class StepRecorder : Component
    {
        /// <summary>
        /// Keyed by object name, so animations on objects of the same name would share one list.
        /// </summary>
        public readonly Dictionary<string, List<(Matrix4x4, float)>> Poses = [];

        protected internal override void OnFixedStep()
        {
            // Groups are left out; their members are recorded one by one.
            foreach (var animation in Owner.GetAllBelow<ZVAnimation>().Where(animation => animation is not ZVAnimaGroup))
            {
                Poses.TryAdd(animation.Owner.Name, []);
                Poses[animation.Owner.Name].Add((animation.Owner.World, animation.Owner.Get<Widget>()!.Alpha));
            }
        }
    }

    [Fact]
    public void EveryKindMovesInTheSamplePanelByTheSameStepsAt30AndAt144FramesASecond()
    {
        var (slow, fast) = (Record(30), Record(144));
        // The kinds are found by reflection, so a new animation class fails this test until the
        // sample panel shows it.
        var kinds = typeof(ZVAnimation).Assembly.GetTypes().Where(type => type.IsSubclassOf(typeof(ZVAnimation)) && !type.IsAbstract);
        Assert.Empty(kinds.Except(Manager.Owner.GetAllBelow<ZVAnimation>().Select(animation => animation.GetType())));
        // Without this, animations that stand still would pass the comparison below.
        Assert.All(slow, poses => Assert.True(poses.Value.Distinct().Count() > 5, poses.Key));
        // Only the first 70 poses are compared, since the two rates need not end on the same
        // number of fixed steps.
        Assert.All(slow, poses => Assert.Equal(poses.Value[..70], fast[poses.Key][..70]));

        static Dictionary<string, List<(Matrix4x4, float)>> Record(int rate)
        {
            using var game = Bare();
            var sample = Panels.Open<AnimationSample>(AnimationSample.PanelName)!;
            sample.CancelCalls();
            sample.Replay();
            var recorder = sample.Owner.Add<StepRecorder>();
            game.Run(1.5f, 1f / rate);
            return recorder.Poses;
        }
    }

    /// <summary>
    /// Steps follow from the speed and a fixed step of 0.02 seconds: an alpha speed of 2.01 adds
    /// 0.0402 a step and reaches 1 in the 25th. Speeds just above a round number keep rounding
    /// errors from adding a step. A timeToShow of 0.99 puts 50 steps in front.
    /// </summary>
    [Theory]
    [InlineData("""<ZVAlphaAnima endAlpha="1" startSpeed="2.01"/>""", 25, "0 0 0", 1, 1)]
    [InlineData("""<ZVAlphaAnima endAlpha="1" startSpeed="2.01" timeToShow="0.99"/>""", 75, "0 0 0", 1, 1)]
    [InlineData("""<ZVFlickerAnima endAlpha="1" startSpeed="10.1" startAtIntro="true"/>""", 30, "0 0 0", 1, 0)]
    [InlineData("""<ZVScaleAnima endScale="1" startSpeed="0.1" accelerate="0.5"/>""", 5, "0 0 0", 1, 1)]
    [InlineData("""<ZVScaleBoundAnima endScale="1"/>""", 7, "0 0 0", 1.1f, 1)]
    [InlineData("""<ZVScaleBoundAnima endScale="1" boundInIntro="false"/>""", 6, "0 0 0", 1, 1)]
    [InlineData("""<ZVPopUpAnimation/>""", 21, "0 0 0", 1, 1)]
    [InlineData("""<ZVSlideAnima endPos="100 0 0" startSpeed="10"/>""", 10, "100 0 0", 1, 1)]
    [InlineData("""<ZVSlideAnima2 startPos="-500 90 0" endPos="0 90 0" horizon="true" startSpeed="1010"/>""", 25, "0 0 0", 1, 1)]
    [InlineData("""<ZVSlideScaleAnima endPos="100 0 0" startSpeed="510" endScale="2" revertProgress="0.5"/>""", 10, "100 0 0", 1, 1)]
    [InlineData("""<ZVRoundAnima rotateSpeed="101"/>""", 180, "300 0 0", 1, 1)]
    public void AnIntroArrivesAfterItsStepsAndSwitchesItselfOff(string kind, int steps, string position, float scale, float alpha)
    {
        using var game = Bare();
        var animation = Make<ZVAnimation>(game, kind);
        animation.startIntro(false);
        var taken = 0;
        // The limit of 999 turns an animation that never arrives into a wrong count instead of an
        // endless loop. The extra step afterwards lets the animation switch itself off.
        for (; animation.mStatus is AnimaStatus.INTRO or AnimaStatus.OUTRO && taken < 999; taken++) game.Step(1, Clock.FixedStep);
        game.Step(1, Clock.FixedStep);
        var at = animation.Owner;
        Assert.Equal((steps, scale, alpha, false), (taken, at.LocalScale.X, at.Get<Widget>()!.Alpha, animation.Enabled));
        Assert.True(Vector3.Distance(Values.Parse<Vector3>(position), at.LocalPosition) < 0.01f);
    }

    [Fact]
    public void TheEndTimerChainsIntoTheOutroWhichHidesTheObject()
    {
        using var game = Bare();
        var animation = Make<ZVAnimation>(game, """<ZVSlideAnima endPos="20 0 0" startSpeed="10" timerToEnd="1" hideAfterFinish="true"/>""");
        List<string> events = [];
        animation.callback += (_, intro, finish) => events.Add($"{(intro ? "intro" : "outro")} {(finish ? "ends" : "starts")}");
        animation.onTimeReach += (_, show) => events.Add($"timer {show}");
        animation.startIntro(false);
        // The slide of 20 at speed 10 is long over after 0.9 seconds, yet only the start has been
        // reported: the end of the intro waits for the timer of one second. The outro then follows
        // by itself.
        game.Run(0.9f);
        Assert.Single(events);
        game.Run(0.5f);
        Assert.Equal(["intro starts", "timer False", "intro ends", "outro starts", "outro ends"], events);
        Assert.False(animation.Owner.Active);
    }

    [Fact]
    public void ACardReportsItsHalfWayPointEdgeOnInBothDirections()
    {
        using var game = Bare();
        var card = Make<CardAnima>(game, """<CardAnima rotateAngle="180" startSpeed="700"/>""");
        List<int> stages = [];
        card.SetHalfEvent(stages.Add);
        // Going step by step stops the card in the very step that reports stage 1, where it has
        // turned 90 of its 180 degrees.
        card.startIntro(false);
        while (stages.Count == 0) game.Step(1, Clock.FixedStep);
        Assert.Equal(90, card.Owner.LocalAngles.Z, 2);
        game.Run(1);
        card.startOutro();
        game.Run(1);
        Assert.Equal([1, 2, 1, 2], stages);
        Assert.Equal(AnimaStatus.HIDE, card.mStatus);
    }

    [Fact]
    public void AGroupIsShownWhenItsLastMemberHasArrived()
    {
        using var game = Bare();
        var group = Make<ZVAnimaGroup>(game, """
            <ZVAnimaGroup><animations>#A</animations><animations>#B</animations></ZVAnimaGroup>
            <Object name="A"><ZVStarAnima startScale="0" startSpeed="9"/></Object><Object name="B"><ZVStarAnima startScale="0" startSpeed="3"/></Object>
            """);
        (int, int) counts = default;
        // Keeps the numbers of the latest event only: members still in their intro, and members
        // shown.
        group.onGroupEvent += (_, _, intros, _, show, _) => counts = (intros, show);
        group.startIntro(false);
        // After 0.4 seconds the faster A has arrived and B has not, so the group still counts as
        // being in its intro.
        game.Run(0.4f);
        Assert.Equal(((1, 1), AnimaStatus.INTRO), (counts, group.mStatus));
        game.Run(0.4f);
        Assert.Equal(((0, 2), AnimaStatus.SHOW), (counts, group.mStatus));
    }

    [Fact]
    public void TheFrameByFrameKindsArriveOnTime()
    {
        using var game = Bare();
        var spinner = Make<ZVRotateGUI>(game, """<ZVRotateGUI/><ZVTextSlideIn mSlideMode="DISTANCE" endPos="100 0 0" timeCount="2"/>""");
        var text = spinner.Owner.Get<ZVTextSlideIn>()!;
        text.startIntro();
        // The target is the angle of 90 plus as many full turns as it takes to reach at least 300:
        // 90 + 360 = 450. At a speed of 300 that takes 1.5 seconds, so the spinner still turns at
        // the first check and rests at the second.
        Assert.Equal(450, spinner.RotateToAtLeastRound(90, 300));
        game.Run(1);
        // Halfway through its two seconds the text has covered a quarter of the way, 25 of 100,
        // because it speeds up as it goes.
        Assert.Equal((25, 300), (MathF.Round(text.Owner.LocalPosition.X), spinner.Speed));
        game.Run(1.05f);
        Assert.Equal((ZVTextSlideIn.STATUS.Show, 0, 450), (text.mStatus, spinner.Speed, spinner.angle));
    }

    /// <summary>
    /// The components sit beside a Widget on the panel's root object, which is where the tests read
    /// alpha, scale and position.
    /// </summary>
    static T Make<T>(TestGame game, string components) where T : Component
    {
        game.AddPanel("Moving", "<Widget/>" + components);
        return Panels.Open<T>("Moving")!;
    }
}
