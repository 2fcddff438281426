/*
 * Plays a new player's first three runs from the menu through their lessons and checks which pages
 * came up; a smaller test checks when guide boxes on the road hide their page. The whole-game test
 * hands control to Pupil, who lets a bot run the ordinary roads and answers the lesson pages
 * himself, by finger or by key. Pupil notes the pages of a lesson, and AssertWasShown compares and
 * clears those notes, so it has to be called after one lesson and before the next. Both read the
 * game's state through statics such as Master, Chain and GuideUI.instance.
 */
using Scamper.Game.App;
using Scamper.Game.Bridge;
using Scamper.Game.MapFlow;
using Scamper.Game.Runner;
using Scamper.Game.UIKit;
using Scamper.Studio.Playing;

namespace Scamper.Tests;

/// <summary>The first three runs of a new player, in the whole game.</summary>
public sealed class LessonTests
{
    const float Frame = 1 / 30f;

    static PlayerControl Runner => PlayerControl.self!;
    static MapManager Chain => MapManager.Instance!;

    [Theory]
    [InlineData("default", false)]
    [InlineData("default", true)]
    [InlineData("tv", true)]
    public void WhoDoesWhatThePagesShowLearnsOneThingInEachRun(string phone, bool isWrongAtFirst)
    {
        using var game = TestGame.On(phone);
        var round = game.StartRound().ToMenu(withLessons: true);
        var pupil = new Pupil(round, phone == "tv", isWrongAtFirst);

        round.ToHub().Start();
        // The first run must not open with a flight, and a press on pause during its lesson leaves
        // the game running.
        Assert.NotEqual(GameMode.Fly, Master.gameMode);
        round.Press(GameUI.instnce!.pauseButton);
        Assert.Equal((GameState.Running, true), (Master.gameState, GameUI.instnce.pauseButton.LooksDisabled));
        pupil.PlayUntil(() => !GameUI.is_Guide);
        pupil.AssertWasShown("left right right up up down down Helmet");
        Assert.True(MobbleGameManager.getInstance().mInf!.IsHelmet() || isWrongAtFirst);
        // A lane above 0 is left by a step to the left, any other by a step to the right, so there
        // is a lane to go to. The change of lane and the 1 to 60 units in half a second show that
        // control and distance both work once the lesson is over.
        var (lane, distance) = (Runner.Lanes.curPath, MobbleUIManager.getInstance().mInf!.GetGameDistance());
        game.Player.Key(lane > 0 ? Key.Left : Key.Right);
        game.Run(0.5f);
        Assert.NotEqual(lane, Runner.Lanes.curPath);
        Assert.InRange(MobbleUIManager.getInstance().mInf!.GetGameDistance() - distance, 1, 60);

        // Each pair holds the lesson count expected afterwards and a pattern for the pages: two
        // presses or more on the rope, then any number of lefts before up, down, up.
        foreach (var (done, pages) in (ReadOnlySpan<(int, string)>)[(2, "Press( Press)+"), (3, "(left )*up down up")])
        {
            round.Press(nameof(GameUI.OnClickPause)).Press(nameof(PauseUI.OnClickBackMenu)).CloseAllAbove(UIPanelNames.MAINUI).ToHub().Start();
            pupil.PlayUntil(() => Pupil.IsInLesson);
            Assert.InRange(Runner.RunTime, 5, 60);
            // Two more roads take him out of the lesson's road, so the flags and the guide panel
            // are read when they should have been cleared.
            var behind = Chain.passMapCount + 2;
            pupil.PlayUntil(() => Chain.passMapCount == behind);
            pupil.AssertWasShown(pages);
            Assert.Equal((done, false, false), (RoadLessons.PlayEndlessTimer, Pupil.IsInLesson, Panels.IsOpen(UIPanelNames.GUIDEUI)));
        }
        round.Press(nameof(GameUI.OnClickPause));
        Assert.Equal(GameState.Pause, Master.gameState);
        Assert.Empty(game.Errors);
    }

    [Fact]
    public void AGuideThatWasNotObeyedHidesNoLaterPage()
    {
        using var game = new RunningGame(screens: true);
        // The boxes stand 30, 60 and 90 ahead. At about 80 units a second he is through all three
        // after 1.5 seconds, so the page for left is the last one shown.
        var guides = new[] { Gesture.up, Gesture.down, Gesture.left }.Select(Guide).ToArray();
        game.Run(1.5f);
        Screens.Asked.Clear();
        game.Do(Gesture.up);
        // Up belongs to the first box, whose page has long been replaced. If it hid the panel, the
        // page for left would vanish unanswered.
        Assert.DoesNotContain(nameof(MobbleGameInf.GuideUIHide), Screens.Asked);
        Assert.Equal([false, false, true], guides.Select(guide => guide.isActive));
        // Its road goes back to the pool.
        guides[2].Owner.Active = false;
        Assert.Contains(nameof(MobbleGameInf.GuideUIHide), Screens.Asked);
        Assert.False(guides[2].isActive);

        static ShowGuide Guide(Gesture gesture, int index)
        {
            var volume = RunningGame.AddBox("Guide", new(0, 0, 30 + 30 * index), new(60, 60, 4));
            volume.Get<BoxCollider>()!.IsTrigger = true;
            var guide = volume.Add<ShowGuide>();
            guide.gestrue = gesture;
            return guide;
        }
    }

    /// <summary>Plays well on ordinary roads. In a lesson he does nothing but what its pages ask for, with a finger or with the remote.</summary>
    sealed class Pupil(Round round, bool hasKeys, bool isWrongAtFirst)
    {
        const float Thinking = 0.4f, LeapLead = 0.3f;

        static readonly Vector2 Middle = new(270, 600);

        readonly Bot bot = new(round.Host, Skill.Perfect) { Greed = Greed.TakesNone };
        /// <summary>
        /// Pages in the order he dealt with them, joined with spaces when they are compared with
        /// the pattern.
        /// </summary>
        readonly List<Gesture> shown = [];
        /// <summary>
        /// Pages he has already got wrong, by road. It is not cleared between lessons, so he errs
        /// once for each pair of road and page.
        /// </summary>
        readonly HashSet<(string Road, Gesture Page)> failed = [];
        int deaths;

        public static bool IsInLesson => GameUI.is_Guide || GameUI.Is_Swim_Guide || Chain.Lessons.isRunRopeTutorial;

        static Gesture Page => GuideUI.instance is { Owner.Active: true } guide ? guide.currentGuideGuide : Gesture.none;

        public void AssertWasShown(string pages)
        {
            // The pattern has to ask for at least one page, because the next check reads shown[0].
            Assert.Matches($"^{pages}$", string.Join(' ', shown));
            // The rope's lesson catches whoever lets go too early.
            Assert.Equal(isWrongAtFirst && shown[0] != Gesture.Press, deaths > 0);
            shown.Clear();
            deaths = 0;
        }

        /// <summary>
        /// Each turn asks again who is in charge: the bot outside a lesson, then death, then the
        /// page that is up. Death comes before the page, so a page still open over a dead runner is
        /// not answered. The limit of 240 seconds is tested between turns only; the waits inside a
        /// turn are left to WaitFor.
        /// </summary>
        public void PlayUntil(Func<bool> isDone)
        {
            for (var end = Clock.Real + 240; !isDone();)
            {
                Assert.True(Clock.Real < end && !Round.IsDead, $"He is stuck on {Chain.curMap} in {Master.gameMode} after {string.Join(' ', shown)}");
                if (!IsInLesson) bot.Step(Frame);
                else if (Master.gameState == GameState.Die) GetUp();
                else if (Page == Gesture.none) round.Host.Step(1, Frame);
                else if (Page == Gesture.Press) Swing();
                else Answer(Page);
            }
        }

        void GetUp()
        {
            deaths++;
            round.WaitFor("the lesson's revive", () => Master.gameState == GameState.Running, Frame);
        }

        /// <summary>
        /// Add returns true for a new pair only, so the first meeting goes wrong and the second is
        /// answered. A pupil who is right from the start never fills the set.
        /// </summary>
        bool Errs(Gesture page) => isWrongAtFirst && failed.Add((Chain.curMap!.Name, page));

        void Answer(Gesture page)
        {
            if (Errs(page))
            {
                round.WaitFor("the page's end", () => Page != page, Frame);
                // A page that killed him comes again after the revive and is noted then. An up he
                // dies of and then obeys is thus listed once, as for a pupil who was right at
                // first.
                if (Master.gameState != GameState.Die) shown.Add(page);
                return;
            }
            shown.Add(page);
            round.Host.Run(Thinking, Frame);
            // On land, what he has run into is gone when he comes again.
            if (page is Gesture.up or Gesture.down) round.WaitFor("the obstacle", () => IsObstacleNear() || Page != page, Frame);
            if (page == Gesture.Helmet) RaiseShield();
            else if (hasKeys) round.Host.Key(page switch { Gesture.up => Key.Up, Gesture.down => Key.Down, Gesture.left => Key.Left, _ => Key.Right });
            else round.Host.Swipe(Middle, Middle + 150 * page switch
            {
                Gesture.up => Vector2.UnitY, Gesture.down => -Vector2.UnitY, Gesture.left => -Vector2.UnitX, _ => Vector2.UnitX,
            });
            // Gives the page time to go. One still open after this would be answered and noted a
            // second time.
            round.Host.Run(Thinking, Frame);
        }

        static bool IsObstacleNear()
        {
            List<Collider> seen = [];
            // Looks 0.3 seconds ahead at his present speed: at 80 units a second the centre is 24
            // units in front of him, and a radius of 8 covers 16 to 32.
            Physics.Overlap(Runner.Owner.Position + Runner.Owner.Forward * LeapLead * Runner.moveDirectionWorld.Z, 8, seen, Layers.Mask("Obstacle"));
            return seen.Count > 0;
        }

        void RaiseShield()
        {
            if (hasKeys) round.Host.Key(Key.Enter);
            else round.Press(nameof(HudProps.OnClickShield));
        }

        /// <summary>Holds on until the swing ends by itself, or lets go at once.</summary>
        void Swing()
        {
            // Unlike in Answer, the press is noted even when he errs, which is why the rope's
            // pattern allows extra presses.
            var letsGo = Errs(Gesture.Press);
            shown.Add(Gesture.Press);
            round.Host.Run(Thinking, Frame);
            // The key or finger stays down across the following waits, because a swing needs a
            // held press. It is let go as soon as the swing has begun if he errs, otherwise when
            // it has ended.
            if (hasKeys) round.Host.KeyDown(Key.Up);
            else round.Host.Press(Middle);
            round.WaitFor("the swing", () => Runner.ropeFlap.IsSwinging, Frame);
            if (!letsGo) round.WaitFor("the swing's end", () => !Runner.ropeFlap.IsSwinging, Frame);
            if (hasKeys) round.Host.KeyUp(Key.Up);
            else round.Host.Release(Middle);
            round.Host.Step(2, Frame);
        }
    }
}
