/*
 * Puts boxes, pads and forks in the runner's way, or kills him outright, and checks the lives,
 * clip and game state that follow, then how he is revived. The tests drive a RunningGame frame by
 * frame. They talk to the meta-game through Screens: Answers holds what a query returns, keyed by
 * method name, and Asked gathers the names of the calls that were made. Answers and lives have to
 * be set before the steps that lead into a danger, and Asked is read after them.
 */
using Scamper.Game.Bridge;
using Scamper.Game.MapFlow;
using Scamper.Game.Obstacles;
using Scamper.Game.Runner;
using Scamper.Game.Spawning;

namespace Scamper.Tests;

/// <summary>What runs can end with, and how they go on.</summary>
public sealed class DangerTests : IDisposable
{
    readonly RunningGame game = new(screens: true);

    PlayerControl Runner => game.Runner;

    public void Dispose() => game.Dispose();

    /// <summary>
    /// The distance is measured from where he stands now, so the runner must exist, and a box added
    /// in the middle of a test still lies ahead of him.
    /// </summary>
    static SceneObject Add(string tag, float ahead, string name = "Danger")
    {
        var thing = RunningGame.AddBox(name, new(0, 10, PlayerControl.self!.Owner.Position.Z + ahead), new(10, 20, 4));
        thing.Tag = tag;
        return thing;
    }

    /// <summary>What is in his way, how many lives he has, whether a shield protects him, and what he does;
    /// then the lives that are left, and the clip that shows it.</summary>
    [Theory]
    [InlineData("Dead_zhuangtou", 2, false, "", 1, "Stumble")]
    [InlineData("Dead_zhuangtou", 1, false, "", 0, "DieHithead")]
    [InlineData("Dead_zhuangtou", 1, true, "", 1, "Run")]
    [InlineData("Dead_bomb", 2, false, "", 1, "Stumble")]
    [InlineData("Dead_bomb", 1, false, "", 0, "DieHithead")]
    [InlineData("Dead_bomb", 1, true, "", 1, "Run")]
    [InlineData("Dead_river", 3, true, "", 0, "FallInRiver")]
    [InlineData("Dead_jiazi", 1, false, "", 0, "DieJiazi")]
    [InlineData("Dead_jiazi", 1, true, "", 1, "Run")]
    [InlineData("Dead_dishu", 1, false, "", 0, "SinkintuHole")]
    [InlineData("Dead_dishu", 2, false, "up", 1, "Jump")]
    [InlineData("Dead_xiahua", 2, false, "down", 2, "Slide")]
    [InlineData("Dead_xiahua", 2, false, "", 1, "Stumble")]
    [InlineData("Dead_xiahua", 1, false, "down", 1, "Slide")]
    [InlineData("Dead_xiahua", 1, false, "", 0, "DieHithead")]
    [InlineData("Dead_xiahua", 1, true, "", 1, "Run")]
    [InlineData("Dead", 3, false, "", 3, "Run")]
    [InlineData("Wall", 3, false, "", 3, "Run")]
    public void EachDangerTagHurtsOrKillsAsItShould(string tag, int lives, bool shield, string answer, int left, string clip)
    {
        // Lives and shield are set before the box is met, because the outcome hangs on both: a
        // Dead_zhuangtou takes one of two lives, kills him at one life, and takes nothing at one
        // life with a shield.
        Runner.life = lives;
        Screens.Answers[nameof(MobbleGameInf.IsHelmet)] = shield;
        var danger = Add(tag, 20);
        // What is to be slid under lets him through, and so does whatever nothing can hurt him with.
        if (tag == "Dead_xiahua") danger.Get<Collider>()!.IsTrigger = true;
        else if (lives > 1 || shield) danger.Add<ObstacleTrigger>();
        // The gesture comes before the run, so that he is already jumping or sliding when he
        // reaches the box. An empty answer means that he does nothing.
        if (answer != "") game.Do(Enum.Parse<Gesture>(answer));
        game.Run(0.35f);
        Assert.Equal(left, Runner.life);
        // Only the beginning of the clip's name is compared, so any clip that starts with "Run" or
        // "Jump" will do.
        Assert.StartsWith(clip, game.Clip);
        Assert.Equal(left == 0, Master.gameState == GameState.Die);
        // The shield has to break exactly when it was there and could help. A river takes all
        // three lives in spite of it, and must leave it unbroken.
        Assert.Equal(shield && tag != "Dead_river", Screens.Asked.Contains(nameof(MobbleGameInf.DestroyHelmet)));
    }

    /// <summary>
    /// Blinking does not save a spare life here: three lives become two, and with a shield two stay
    /// two but the shield breaks. On his last life he loses neither.
    /// </summary>
    [Theory]
    [InlineData(3, false, 2, false)]
    [InlineData(2, true, 2, true)]
    [InlineData(1, true, 1, false)]
    public void ABarAndAForkTakeASpareLifeOrItsHelmetFromABlinkingRunner(int lives, bool shield, int left, bool breaks)
    {
        // Both dangers run in one game, one after the other, so lives, shield and blinking are set
        // anew for each. The fork gets an empty action, as only the harm counts here.
        foreach (var hit in (Action[])[MeetBar, () => Runner.Wounds.ForkHurt(() => { })])
        {
            Screens.Answers[nameof(MobbleGameInf.IsHelmet)] = shield;
            Runner.life = lives;
            // Ten seconds outlast the 0.4 seconds of the run, so he is surely still blinking when
            // he meets the bar.
            Runner.SetInvincible(10);
            hit();
            // Remove tells whether the shield was broken and also takes the entry out. With
            // Contains, the break by the bar would still be there when the fork is checked.
            Assert.Equal((left, breaks), (Runner.life, Screens.Asked.Remove(nameof(MobbleGameInf.DestroyHelmet))));
        }

        void MeetBar()
        {
            // As a trigger the bar does not block him, and since no slide is asked for, he runs
            // into it upright.
            Add("Dead_xiahua", 20).Get<Collider>()!.IsTrigger = true;
            game.Run(0.4f);
        }
    }

    [Fact]
    public void NothingProtectsFromAFall()
    {
        Runner.life = 3;
        Runner.SetInvincible(10);
        // The name belongs to the case: in the first theory a box with the same tag, but named
        // "Danger", costs him nothing. Here neither three lives nor the blinking may help.
        Add("Dead", 20, "DeadFall");
        game.Run(0.4f);
        Assert.Equal("DieFalloff", game.Clip);
    }

    /// <summary>One that he has to get over first, and one that he runs onto.</summary>
    [Theory]
    [InlineData(false, 76)]
    [InlineData(true, 66)]
    public void APadThrowsHimUp(bool isVolume, float height)
    {
        var pad = Add("HighJump", 20);
        // A solid pad stands in his way until he gets over it, while a trigger lets him run onto
        // it. That is why the two cases reach different heights.
        pad.Get<Collider>()!.IsTrigger = isVolume;
        pad.Position = pad.Position with { Y = 0 };
        (pad.Add<HighJumpItem>().speed, pad.Get<HighJumpItem>()!.gravity) = (100, 150);
        var highest = 0f;
        for (var frame = 0; frame < 200; frame++)
        {
            game.Step();
            // The peak lies somewhere within the 200 frames, so the highest place is kept from
            // frame to frame. The check allows 2 either way: 74 to 78 for the solid pad, 64 to 68
            // for the other.
            highest = MathF.Max(highest, game.Place.Y);
        }
        Assert.Equal(height, highest, 2f);
        // The same 200 frames must also bring him down again, back to normal running and to a
        // height that rounds to 0.
        Assert.Equal((GameMode.NormalRun, 0), (Master.gameMode, MathF.Round(game.Place.Y)));
    }

    [Fact]
    public void DashSparksStopWhenTheRunnerDies()
    {
        Runner.StartAcc(3, 2);
        game.Step(2);
        // The object is looked up while the dash still goes on and then kept, so that its own
        // Active flag can be read after his death.
        var sparks = Scenes.Find("AccSpark(Clone)")!;
        Runner.SetDead(DeadMode.Hithead);
        game.Step();
        Assert.False(sparks.Active);
    }

    [Fact]
    public void AShieldSavesHimFromAllThatHeHitsInTheSameFrame()
    {
        // With two lives, a second box that got past the shield would show as one life left.
        Runner.life = 2;
        Screens.Answers[nameof(MobbleGameInf.IsHelmet)] = true;
        // The boxes lie 2 to the left and 2 to the right of his lane's middle at the same
        // distance, so he meets both at once.
        foreach (var side in (ReadOnlySpan<float>)[-2, 2]) Add("Dead_zhuangtou", 20).Position += Maths.Right * side;
        // Stops right after the frame in which the shield breaks, so that the lives are read
        // before anything else can happen.
        for (var frames = 0; !Screens.Asked.Contains(nameof(MobbleGameInf.DestroyHelmet)); frames++)
        {
            // Ends the loop with a failure if the shield has not broken after 30 frames; without
            // it the test would never return.
            Assert.InRange(frames, 0, 30);
            game.Step();
        }
        Assert.Equal(2, Runner.life);
    }

    /// <summary>He blinks as long as nothing can hurt him, and what would hurt him has gone through him by then.</summary>
    [Fact]
    public void AfterAHurtHeIsSafeForASecond()
    {
        Runner.life = 3;
        // The first box takes a life, the second is passed while he still blinks, and the third
        // lies far enough away to be met after the blinking. So three lives become two, and only
        // later one.
        Add("Dead_zhuangtou", 20).Add<ObstacleTrigger>();
        Add("Dead_zhuangtou", 50).Add<ObstacleTrigger>();
        Add("Dead_zhuangtou", 140).Add<ObstacleTrigger>();
        var view = Runner.role!.GetBelow<ModelView>()!;
        var hidden = 0;
        for (var frame = 0; frame < 80; frame++)
        {
            game.Step();
            if (view.Hidden) hidden++;
        }
        Assert.Equal(2, Runner.life);
        // Counts the frames in which the model was hidden. He has to blink on and off, so the
        // number must be well above none and far below all 80.
        Assert.InRange(hidden, 9, 15);
        Assert.False(view.Hidden);
        game.Run(0.6f);
        Assert.Equal(1, Runner.life);
    }

    [Fact]
    public void ABlinkingRunnerIsVisibleWhenTimeIsUp()
    {
        Screens.Answers[nameof(MobbleGameInf.isJoinCompetition)] = true;
        // Time runs out 0.45 seconds from now, within the half second that is run, while the ten
        // seconds of blinking are far from over. The end of the run itself has to make him
        // visible.
        Runner.totleTime = Runner.RunTime + 0.45f;
        Runner.SetInvincible(10);
        game.Run(0.5f);
        Assert.Equal((GameState.Die, false), (Master.gameState, Runner.role!.GetBelow<ModelView>()!.Hidden));
    }

    [Theory]
    [InlineData(nameof(MobbleGameInf.IsSurrection), true)]
    [InlineData(nameof(MobbleGameInf.GetRoleId), 7)]
    public void APetOrAGiftRevivesHimOnceInARun(string ask, object answer)
    {
        Screens.Answers[ask] = answer;
        Screens.Answers[nameof(MobbleGameInf.GetCurLife)] = 1;
        // The second round shows that the free revival is granted anew in each run. Within a run
        // the first death is undone without the panel, and the second one brings it up.
        for (var run = 0; run < 2; run++)
        {
            game.Start();
            Runner.SetDead(DeadMode.Hithead);
            game.Run(2.2f);
            Assert.Equal(1, Runner.life);
            Assert.DoesNotContain(nameof(MobbleGameInf.ShowPreDieUI), Screens.Asked);
            // A revival leaves the game waiting in Resume, so the test itself lets the run go on.
            Master.gameState = GameState.Running;
            game.Run(3.5f);
            Runner.SetDead(DeadMode.Hithead);
            game.Run(2.2f);
            Assert.Contains(nameof(MobbleGameInf.ShowPreDieUI), Screens.Asked);
            // Forgets the panel of this run, or the check after the first death of the next one
            // would find it. The answers stay.
            Screens.Asked.Clear();
        }
    }

    /// <summary>A fork that he runs into puts him onto one of its ways: at once if he lives, else when he is revived, and never in a later run.</summary>
    [Fact]
    public void AForkSendsHimDownOneOfItsWays()
    {
        // Counts how often a fork's action was called. It goes 1 when a life is lost, 2 while
        // blinking, 3 with a shield, stays at 3 on death, and becomes 4 on revival.
        var sent = 0;
        Runner.life = 2;
        Runner.Wounds.ForkHurt(() => sent++);
        Assert.Equal((1, 1), (sent, Runner.life));
        // Nothing can hurt him now, so he can't die of it.
        Runner.Wounds.ForkHurt(() => sent++);
        Assert.Equal((2, GameState.Running), (sent, Master.gameState));
        // Waits until the blinking is over, so that it is the shield that saves him this time.
        game.Run(1.2f);
        Screens.Answers[nameof(MobbleGameInf.IsHelmet)] = true;
        Runner.Wounds.ForkHurt(() => sent++);
        Assert.Equal((3, GameState.Running), (sent, Master.gameState));
        Screens.Answers[nameof(MobbleGameInf.IsHelmet)] = false;
        game.Run(3.5f);
        Runner.Wounds.ForkHurt(() => sent++);
        // He is dead, so the action is held back until SurrectionPlayer calls it.
        Assert.Equal((3, GameState.Die), (sent, Master.gameState));
        Runner.SurrectionPlayer();
        Assert.Equal(4, sent);

        Master.gameState = GameState.Running;
        game.Run(4);
        // This fork kills him too, and its action is still waiting when the new run starts.
        // Neither the start nor a hurt in that run may call it.
        Runner.Wounds.ForkHurt(() => sent++);
        game.Start();
        Runner.Wounds.DoHurt();
        Assert.Equal(4, sent);
    }

    /// <summary>Whatever was smashed on a road is whole when the road is used next.</summary>
    [Theory]
    [InlineData(true, "Dead_jiazi", GameMode.NormalRun)]
    [InlineData(false, "Dead_jiazi", GameMode.NormalRun)]
    [InlineData(true, "Dead_zhuangtou", GameMode.DriveTiger)]
    public void WhatAShieldOrARideHasSmashedComesBack(bool isRoad, string tag, GameMode mode)
    {
        Runner.SetMode(mode);
        Screens.Answers[nameof(MobbleGameInf.IsHelmet)] = true;
        var road = new SceneObject("Road");
        // The box has to come back under a plain parent as well as under a road with a MapNode.
        if (isRoad) road.Add<MapNode>();
        var thing = Add(tag, 20);
        thing.Parent = road;
        game.Run(0.4f);
        Assert.False(thing.Active);
        // Switching the parent off and on stands for the road's next use.
        road.Active = false;
        road.Active = true;
        Assert.True(thing.Active);
    }

    [Fact]
    public void ARevivedRunnerStandsAtTheBeginningOfTheNextRoad()
    {
        var chain = new SceneObject("Managers").Add<MapManager>();
        SceneObject here = new("Here"), next = new("Next");
        here.Add<MapNode>();
        next.Add<MapNode>();
        // The end lies off the axis and is turned by 30 degrees, so a revival that ignored the
        // place or the direction of the joint would fail.
        _ = new SceneObject("End") { Parent = here, LocalPosition = new(40, 0, 900), LocalRotation = Maths.Euler(0, 30, 0) };
        _ = new SceneObject("Start") { Parent = next };
        chain.Roads.BeginOn(new(here, null));
        chain.Roads.Lay(new(next, null));
        // He leaves the middle lane and has his lanes locked before he dies; the revival must undo
        // this, as curPath has to be 0 afterwards.
        game.Do(Gesture.left);
        Runner.Lanes.LockShift();
        Runner.SetDead(DeadMode.Hithead);
        Screens.Answers[nameof(MobbleGameInf.GetCurLife)] = 4;
        game.Run(3);
        Runner.SurrectionPlayer();
        Assert.Equal(0, Vector3.Distance(new(40, 5, 900), game.Place), 0.001f);
        Assert.Equal((4, 0), (Runner.life, Runner.Lanes.curPath));
        Assert.Equal(GameState.Resume, Master.gameState);
        Master.gameState = GameState.Running;
        game.Run(1);
        // The dot product with his right side measures only how far he is off the line through the
        // joint. It stays 0 if he runs straight along the turned road, however far he has come.
        Assert.Equal(0, Vector3.Dot(Runner.Owner.Right, game.Place - new Vector3(40, 0, 900)), 0.01f);
        Assert.True(Runner.invincible);
        Assert.StartsWith("Run", game.Clip);
    }

    /// <summary>In the tutorial he goes on where the last lesson began. A lesson of another road does not count.</summary>
    [Fact]
    public void TheTutorialRevivesHimWhereTheLessonBegan()
    {
        Screens.Answers[nameof(MobbleGameInf.IsGuide)] = true;
        var chain = new SceneObject("Managers").Add<MapManager>();
        chain.Roads.BeginOn(new(new("First"), null));
        Runner.Course.AdjustPlayerPos(new(0, 0, 10));
        Revive(new(0, 0, 10));
        (Runner.Reviving.surrectionPoint, Runner.Reviving.surrectionPath) = (new(0, 0, 40), 1);
        // Lane 1 lies 15 to the side of the middle, so the point (0, 0, 40) with path 1 puts him
        // at X 15.
        Revive(new(15, 0, 40));
        chain.Roads.BeginOn(new(new("Second"), null));
        Runner.Course.AdjustPlayerPos(new(0, 0, 80));
        Revive(new(0, 0, 80));

        // Nobody calls SurrectionPlayer here: in the tutorial he has to come back by himself
        // within 2.2 seconds, and without the panel.
        void Revive(Vector3 place)
        {
            Runner.SetDead(DeadMode.Hithead);
            game.Run(2.2f);
            Assert.Equal(0, Vector3.Distance(place, game.Place), 0.01f);
            Assert.DoesNotContain(nameof(MobbleGameInf.ShowPreDieUI), Screens.Asked);
            Master.gameState = GameState.Running;
            // Ends his protection, so that it does not reach into the next death.
            Runner.StopPlayerBlink();
        }
    }
}
