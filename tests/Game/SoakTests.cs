/*
 * Runs the monkey, which plays a case for a given time, and the killer, which breaks a scene off
 * and checks what was saved. First come the declared cases, which must report no fault, then small
 * made-up cases with a planted one, which must be reported. Seeds are fixed so that a failure can
 * be repeated.
 */
using Scamper.Studio.Playing;

namespace Scamper.Tests;

/// <summary>A short round of every case of the monkey and the killer; <c>./bench soak</c> plays the same cases at length.</summary>
public sealed class SoakTests
{
    /// <summary>
    /// Passes names instead of cases; the tests find the row again with Single, so two cases of one
    /// kind must not share a name.
    /// </summary>
    public static TheoryData<string> MonkeyCases => [.. Case.All<MonkeyCase>().Select(row => row.Name)];
    public static TheoryData<string> KillCases => [.. Case.All<KillCase>().Select(row => row.Name)];

    [Theory, Slow]
    [MemberData(nameof(MonkeyCases))]
    public void TheMonkeyFindsNothing(string name) =>
        Passes(Monkey.Run(Case.All<MonkeyCase>().Single(row => row.Name == name), seed: 1, seconds: 180).Fault);

    [Theory]
    [MemberData(nameof(KillCases))]
    public void AKillLeavesASoundSave(string name) => Passes(Killer.Run(Case.All<KillCase>().Single(row => row.Name == name), seed: 1));

    [Theory]
    [InlineData("an error", "seed 7")]
    [InlineData("a leak", "piles up")]
    [InlineData("nothing", "nothing leads on")]
    public void TheMonkeyReportsWhatGoesWrong(string fault, string report)
    {
        var row = new MonkeyCase(fault)
        {
            Setup = Game.Launch.Empty,
            Steer = _ =>
            {
                // The planted faults recur with each steer. The third row does nothing at all,
                // which is a fault of its own.
                if (fault == "an error") EngineLog.Error("broken");
                if (fault == "a leak") new SceneObject("litter").Add<BoxCollider>();
            },
        };
        Assert.Contains(report, Monkey.Run(row, seed: 7, seconds: fault == "a leak" ? 60 : 120).Fault);
    }

    [Fact]
    public void TheMonkeyStartsAgainAfterAnExitAndPlaysOutHisTime()
    {
        var starts = 0;
        var row = new MonkeyCase("an exit")
        {
            Setup = Game.Launch.Empty,
            WayIn = _ => Settings.SetInt("starts", starts = Settings.GetInt("starts") + 1),
            Steer = _ =>
            {
                if (Clock.Real > 20) Application.Quit();
            },
        };
        var report = Monkey.Run(row, seed: 1, seconds: 50);
        // The clock starts anew with each launch, so exits come after about 20 and 40 seconds, and
        // the third launch plays the last ten.
        Assert.Equal((3, null), (starts, report.Fault));
        Assert.InRange(report.Seconds, 50, 55);
    }

    [Fact]
    public void TheKillerFindsAChangeThatIsSpreadOverTwoFrames()
    {
        var row = new KillCase("torn")
        {
            Setup = Game.Launch.Empty,
            Scene = host =>
            {
                Settings.SetInt("paid", 1);
                // The step puts a frame between the two writes; a kill right after it finds paid
                // at 1 and goods still at 0.
                host.Step();
                Settings.SetInt("goods", 1);
            },
            MustHold = _ => Settings.GetInt("paid") == Settings.GetInt("goods") ? null : "paid without goods",
        };
        Assert.Contains("killed after frame 1: paid without goods", Killer.Run(row, seed: 1));
    }

    [Fact]
    public void TheSameSeedPlaysTheSameGame()
    {
        Assert.Equal(Play(), Play());

        static List<(double, int, Vector3?)> Play()
        {
            var row = Case.All<MonkeyCase>().Single(row => row.Name == "Whole rounds on adverts");
            List<(double, int, Vector3?)> seen = [];
            // Wraps the case's own check to note clock, coins and the runner's place whenever it
            // is asked, and hands its verdict on unchanged.
            Monkey.Run(row with { MustHold = () => See(row.MustHold()) }, seed: 2, seconds: 90);
            return seen;

            string? See(string? fault)
            {
                seen.Add((Clock.Real, ItemManager.CountOf(ItemID.Coin), Game.Runner.PlayerControl.self?.Owner.Position));
                return fault;
            }
        }
    }

    /// <summary>
    /// Null means no fault; otherwise the report itself becomes the message of the failed test.
    /// </summary>
    static void Passes(string? failure) => Assert.True(failure is null, failure);
}
