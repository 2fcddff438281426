using Scamper.Game;
using Scamper.Game.Bridge;
using Scamper.Game.MapFlow;
using Scamper.Game.Runner;

namespace Scamper.Studio.Playing;

/// <summary>A game without the meta-game, in which the bot runs through a country again and again.</summary>
public sealed class RecordedRuns : IDisposable
{
    const float FrameTime = 1 / 30f;

    const int EnoughLives = 1000;

    /// <summary>The player's progress with which the level order gives the rows of later rounds.</summary>
    const int LaterRounds = RoadLessons.AllLessonsDone + 1;

    readonly Sandbox sandbox = new();
    readonly HeadlessHost host;
    readonly int country;
    readonly bool isFirstRound;

    public RecordedRuns(int country, bool isFirstRound)
    {
        (this.country, this.isFirstRound) = (country, isFirstRound);
        host = sandbox.Start(folder => Launch.Setup(folder, "Game", country));
        while (Master.gameState != GameState.Running) host.Step(1, FrameTime);
    }

    public void Dispose() => sandbox.Dispose();

    /// <summary>A run of the perfect bot, whom nothing hurts, to the first obstacle of the next country.</summary>
    public RunRecord ThroughTheCountry(int seed) => Record(seed, record =>
        record.Encounters is [.., var last] && record.Visits[last.Visit] is { IsOrdinary: true } road && road.Country != country);

    /// <summary>The same for some seconds, through whatever countries come.</summary>
    public RunRecord For(double seconds, int seed) => Record(seed, record => record is { Spells.Count: > 0, Length: var length } && length > seconds);

    /// <summary>How often a player of some skill is hurt in a minute, from the country's start on.</summary>
    public double HurtsAMinute(Skill skill, int seed, double seconds)
    {
        Start(seed);
        var (bot, runner, end, hurts) = (new Bot(host, skill), PlayerControl.self!, Clock.ExactTime + seconds, 0);
        while (Clock.ExactTime < end)
        {
            var lives = runner.life;
            bot.Step(FrameTime);
            if (runner.life < lives) hurts++;
            if (Master.gameState != GameState.Die) continue;
            runner.SurrectionPlayer();
            Master.gameState = GameState.Running;
        }
        return hurts * 60 / seconds;
    }

    RunRecord Record(int seed, Func<RunRecord, bool> isComplete)
    {
        Start(seed);
        var record = new RunRecord(country, seed, isFirstRound);
        var (bot, recorder) = (new Bot(host, Skill.Perfect), new RunRecorder(record));
        while (!isComplete(record))
        {
            bot.Step(FrameTime);
            if (Master.gameState == GameState.Running) recorder.Look(MapManager.Instance!, PlayerControl.self!);
        }
        return record;
    }

    void Start(int seed)
    {
        var run = MobbleUIManager.getInstance().mInf!;
        run.OnMenu();
        host.Step(1, FrameTime);
        Dice.Seed(seed);
        RoadLessons.PlayEndlessTimer = isFirstRound ? RoadLessons.AllLessonsDone : LaterRounds;
        AssetManager.self!.life = EnoughLives;
        run.StartGame1(GAME_TYPE.EndLess);
        Master.gameState = GameState.Running;
        // Only a player's first round has a fight.
        PlayerControl.self!.isDefeatBoss = !isFirstRound;
    }
}
