/*
 * Plays boss fights in the full game with a bot at the controls, and checks that a fight can be
 * interrupted, won, left or skipped without spoiling the run. The constructor brings the game to
 * the menu and cuts the forest to one road, so that a fight comes up soon. A test calls StartRun,
 * lets the bot play with PlayUntil or Play, and steps in between. Tests with several cases reuse
 * one game and go back through LeaveForMenu, so whatever a case leaves behind would show in the
 * next.
 */
using Scamper.Game.App;
using Scamper.Game.Bridge;
using Scamper.Game.MapFlow;
using Scamper.Game.Obstacles;
using Scamper.Game.Progression;
using Scamper.Game.Runner;
using Scamper.Game.Store;
using Scamper.Studio.Playing;

namespace Scamper.Tests;

/// <summary>The boss fight in the whole game, with its screens. The forest is cut down to one road.</summary>
public sealed class BossFightTests : IDisposable
{
    readonly TestGame game = TestGame.On("default");
    readonly Round round;
    readonly Bot bot;

    public BossFightTests()
    {
        round = game.StartRound().ToMenu();
        AppGame.SetCount(ItemID.StartFly, 0);
        bot = new(game.Player, Skill.Perfect);
        MapManager.Instance!.mapRandom.mapContentArrList[0].mapContents = [new() { mapID = 1, speed = 160 }];
    }

    public void Dispose() => game.Dispose();

    static PlayerControl Runner => PlayerControl.self!;
    static BossManager Bosses => BossManager.self!;

    /// <summary>
    /// Replaces the boss table before the run begins, with a single row that makes a fight all but
    /// certain. The 50 lives are given after the start, to the runner of this run, so that hits do
    /// not end a long test.
    /// </summary>
    void StartRun(BossType type)
    {
        Bosses.bossConfig = [new() { createBossProbability = 99, bossType = type }];
        round.ToHub().Start(waitsOutOffer: false);
        Runner.life = 50;
    }

    /// <summary>
    /// Looks at the condition before each step, so one that already holds costs no time. The limit
    /// of 4000 frames is about 133 seconds of play.
    /// </summary>
    void PlayUntil(Func<bool> isSo)
    {
        for (var frame = 0; !isSo(); frame++, bot.Step(1 / 30f)) Assert.True(frame < 4000, "it never came to that");
    }

    /// <summary>
    /// A remaining part of a frame is played as a whole one, and 1 / 30f gives exactly one step.
    /// </summary>
    void Play(float seconds)
    {
        for (; seconds > 0; seconds -= 1 / 30f) bot.Step(1 / 30f);
    }

    /// <summary>
    /// The mode is noted before the pause, since resuming has to bring back that very mode and not
    /// just a running game. Time passes through game.Run here, so the bot does not play while the
    /// screen is open.
    /// </summary>
    void PauseAndResume()
    {
        var mode = Master.gameMode;
        GameUI.instnce!.OnClickPause();
        Assert.Equal(GameState.Pause, Master.gameState);
        game.Run(1, 0.1f);
        round.Press(nameof(PauseUI.OnClickResume));
        Assert.Equal((GameState.Running, mode), (Master.gameState, Master.gameMode));
    }

    void LeaveForMenu()
    {
        PauseUI.Show();
        PauseUI.instance!.OnClickBackMenu();
    }

    [Fact]
    public void AnInterruptedFightCanStillBeWon()
    {
        (string Name, Action Do)[] interruptions =
        [
            ("a dash", () => Runner.StartAcc(3, 1)),
            ("a high jump", () => Runner.StartHighJump(120, 300)),
            ("a flight", () => Runner.StartFly(100, 120, 3, 1)),
            ("a pause", PauseAndResume),
            ("a pause in a high jump", () =>
            {
                // The pause falls 0.3 seconds into the jump, so the mode to come back to is the
                // jump and not the fight beneath it.
                Runner.StartHighJump(120, 300);
                Play(0.3f);
                PauseAndResume();
                Assert.Equal(GameMode.HighJump, Master.gameMode);
            }),
            ("the shop", () =>
            {
                PropManager.instance!.OpenShop();
                game.Run(1, 0.1f);
                round.Press(nameof(ShopPanel.OnClose));
            }),
            ("a death and a revive", () =>
            {
                var place = Runner.Owner.Position;
                round.Die();
                Death.Open!.Revive();
                // The revived runner needs his many lives again for the rest of the fight.
                Runner.life = 50;
                Assert.True(Vector3.Distance(place with { X = 0 }, Runner.Owner.Position) < 20, "he was not revived where he died");
            }),
        ];
        foreach (var (i, (name, interrupt)) in interruptions.Index())
        {
            // Takes the two boss types in turn, by the parity of the case.
            StartRun((BossType)(i % 2));
            PlayUntil(() => Bosses.IsFighting);
            Play(4);
            interrupt();
            // Nine seconds outlast the dash and the flight of 3 seconds, so by then the fight must
            // have taken over again.
            Play(9);
            Assert.True(Master.gameMode == GameMode.BossFly, $"{name} has led to {Master.gameMode}");
            Assert.Single(Scenes.FindAll<FightingBoss>());

            PlayUntil(() => !Bosses.IsFighting);
            // A pause after the victory shows whether the fight's mode is still remembered:
            // resuming must lead to a normal run.
            PauseAndResume();
            Assert.True(Master.gameMode == GameMode.NormalRun, $"after {name} a pause has led to {Master.gameMode}");
            LeaveForMenu();
        }
        Assert.Empty(game.Errors);
    }

    [Fact]
    public void TheSixthWoundIsReportedOnceAndTheRunGoesOn()
    {
        StartRun(BossType.ForestBoss);
        PlayUntil(() => Bosses.IsFighting);
        Play(0.3f);
        Assert.InRange(Runner.speed * Runner.speedMulti(), 130, 150);
        // The boss is kept in a variable because his wounds and his end are checked after the
        // fight is over. The recording screens are put in before the last wound, so that they
        // receive the report.
        var (boss, distance, screens) = (Bosses.boss!, Runner.Distance, MobbleGameManager.getInstance());
        screens.initialize(Screens.Make());

        PlayUntil(() => !Bosses.IsFighting);
        Assert.Equal(6, boss.Get<BossWounds>()!.Count);
        // The fight itself adds next to nothing to the distance run.
        Assert.Equal(distance, Runner.Distance, 1f);
        // A dash right after the victory: 1.5 of its 3 seconds later it must still be on, not cut
        // off by the end of the fight.
        Runner.StartAcc(3, 2);
        Play(1.5f);

        Assert.Equal((GameMode.Acc, false, false), (Master.gameMode, boss.Alive(), MapManager.Instance!.Fight.isInbossScene));
        Assert.True(Runner.Distance > distance + 10);
        Play(25);
        Assert.Single(Screens.Asked, nameof(MobbleGameInf.DefeatBoss));
        Assert.Empty(Scenes.FindAll<FightingBoss>());
    }

    [Fact]
    public void ABossWhoThrowsEverFasterStillPauses()
    {
        StartRun(BossType.ForestBoss);
        PlayUntil(() => Bosses.IsFighting);
        var boss = Bosses.boss!.Get<FightingBoss>()!;
        // The first shortening would use up the entire gap, so only a lower limit can keep the
        // throws apart. The huge blood value keeps the fight from ending meanwhile.
        boss.attackGapStep = boss.attackGap;
        boss.blood = int.MaxValue;
        var bombs = new HashSet<Collider>();
        for (var frame = 0; frame < 10 * 30; frame++)
        {
            Play(1 / 30f);
            // A bomb is seen in many frames, and the set counts it once. Five to eight in 10
            // seconds means one every 1.25 to 2 seconds.
            bombs.UnionWith(Scenes.FindAll<Collider>().Where(thing => thing.Owner.Tag == "Dead_bomb"));
        }
        Assert.InRange(bombs.Count, 5, 8);
    }

    [Fact]
    public void LeavingAtAnyMomentOfAFightLeavesNothing()
    {
        (float Seconds, Action Then)[] moments =
        [
            (0.3f, () => { }), (3.3f, () => { }), (8, () => Runner.StartHighJump(120, 300)),
            (4, () => { for (var wound = 0; wound < 6; wound++) Bosses.boss!.Get<FightingBoss>()!.GetHurt(); }),
        ];
        foreach (var (i, (seconds, then)) in moments.Index())
        {
            StartRun((BossType)(i % 2));
            // Both flags must be fresh although the run before was left in or after a fight.
            Assert.Equal((false, false), (Runner.isDefeatBoss, MapManager.Instance!.Fight.isInbossScene));
            PlayUntil(() => !GameUI.instnce!.is_PushStartFly);
            PauseAndResume();
            Assert.NotEqual(GameMode.BossFly, Master.gameMode);
            PlayUntil(() => Bosses.IsFighting);
            Play(seconds);
            then();

            LeaveForMenu();

            // The boss has to be gone at once, hidden ones included; bombs and weapons get a
            // second to disappear.
            Assert.Empty(Scenes.FindAll<Boss>(inactiveToo: true));
            game.Run(1, 0.1f);
            Assert.DoesNotContain(Scenes.FindAll<OnDisableDestroy>(inactiveToo: true), thing => thing.Owner.Tag is "Dead_bomb" or "Player_Weapon");
        }
        Assert.Empty(game.Errors);
    }

    [Fact]
    public void TheBossTableSaysWhichCountryEndsWithAFight()
    {
        StartRun(BossType.ForestBoss);
        var chain = MapManager.Instance!;
        // The row is changed during the run, after the forest's only road is used up, so the
        // answer has to come from the table as it stands now.
        Bosses.bossConfig[0].createBossSceneId = Theme.Snow;
        PlayUntil(() => chain.mapRandom.IsSceneMapFinished());
        Assert.False(chain.Fight.IsDue);
        Bosses.bossConfig[0].createBossSceneId = Theme.Forest;
        Assert.True(chain.Fight.IsDue);
    }

    [Fact]
    public void WhatIsMissingIsNamedOnceAndTheJourneyGoesOn()
    {
        // Both are taken before the loop overwrites them, as the later cases need the real boss
        // and roads.
        var (flyer, roads) = (Bosses.BossFly, AssetManager.self!.BossMapList);
        (Template? Boss, int Roads, bool IsFought)[] cases = [(null, 2, false), (flyer, 1, true), (flyer, 0, false)];
        foreach (var (boss, count, isFought) in cases)
        {
            game.Errors.Clear();
            (Bosses.BossFly, AssetManager.self.BossMapList) = (boss, roads[..count]);
            StartRun(BossType.ForestBoss);
            var wasFought = false;

            // The part before && is always true and is there to note, in each frame, whether a
            // fight was on. The wait ends with isDefeatBoss, which is also set when no fight could
            // take place.
            PlayUntil(() => (wasFought |= Bosses.IsFighting) is var _ && Runner.isDefeatBoss);
            var passed = MapManager.Instance!.passMapCount;
            // Two more roads must be passed, which shows that the chain goes on.
            PlayUntil(() => MapManager.Instance.passMapCount > passed + 1);

            Assert.Single(game.Errors);
            Assert.Equal((isFought, false), (wasFought, Master.gameMode == GameMode.BossFly));
            LeaveForMenu();
        }
    }
}
