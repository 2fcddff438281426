/*
 * Drives routines and named calls on a Runner component through simulated frames, and reads its
 * counter to tell how far they came. Routines are iterators that yield a Wait; calls are made by
 * method name, once or at an interval. The two end differently: switching the object off ends its
 * routines but not its calls, while destroying it ends both. xUnit makes a new instance for each
 * test, so the counter starts at zero.
 */
namespace Scamper.Tests;

/// <summary>Timed routines and delayed calls: when they run, and when they end.</summary>
public sealed class RoutineTests : IDisposable
{
    readonly TestGame game = new(("none", ""));
    readonly Runner runner = new SceneObject("runner").Add<Runner>();

    public void Dispose() => game.Dispose();

    public sealed class Runner : Component
    {
        public int count;

        /// <summary>
        /// Counts before it waits, so the first count falls within StartRoutine itself. An interval
        /// of 0 waits for one frame.
        /// </summary>
        public IEnumerator<Wait> Count(float interval, int times)
        {
            for (; times > 0; times--)
            {
                count++;
                yield return interval > 0 ? Wait.Seconds(interval) : Wait.Frame;
            }
        }

        /// <summary>
        /// The two waits are told apart by the counter: 100 once the other routine has ended, 200
        /// once something else has raised it above 100.
        /// </summary>
        public IEnumerator<Wait> After(Routine other)
        {
            yield return Wait.For(other);
            count = 100;
            yield return Wait.Until(() => count > 100);
            count = 200;
        }

        public IEnumerator<Wait> HideSelfFirst()
        {
            yield return Wait.Frame;
            // Switching the object off ends this routine, yet the code runs on to its next yield:
            // count becomes 7 and never 8.
            Owner.Active = false;
            count = 7;
            yield return Wait.Frame;
            count = 8;
        }

        public IEnumerator<Wait> ReplaceSelf()
        {
            yield return Wait.Frame;
            // This stops the running routine too. The Count started next survives, as it begins
            // after the stop, and the 100 below is never reached.
            this.StopAllRoutines();
            this.StartRoutine(Count(0, 3));
            yield return Wait.Frame;
            count = 100;
        }

        internal void Tick() => count++;

        internal void Begin()
        {
            this.StartRoutine(Count(0, 100));
            this.CallEvery("Tick", 0, 0.01f);
        }

        /// <summary>
        /// Tries to start new work while the component is being destroyed, which must come to
        /// nothing.
        /// </summary>
        protected internal override void OnDestroyed() => Begin();
    }

    [Theory]
    [InlineData(60)]
    [InlineData(15)]
    public void ThirtyShortWaitsTakeTheirSumAtAnyFrameRate(int rate)
    {
        // Thirty waits of 0.07 make 2.1 seconds, between the 2.0 and 2.2 checked. If each were
        // rounded up to whole frames, they would take 2.5 seconds at 60 frames and 4 at 15, so the
        // remainder has to carry over.
        var routine = runner.StartRoutine(runner.Count(0.07f, 30));
        Assert.Equal(1, runner.count);
        game.Run(2.0f, 1f / rate);
        Assert.False(routine.Ended);
        game.Run(0.2f, 1f / rate);
        Assert.True(routine.Ended);
        Assert.Equal(30, runner.count);
    }

    [Fact]
    public void WaitsFollowTheTimeScaleAndEachOther()
    {
        // At half speed the wait of 0.5 takes a full second of running: it is still on after 0.9
        // and over after 1.1.
        Clock.Scale = 0.5f;
        var first = runner.StartRoutine(runner.Count(0.5f, 1));
        runner.StartRoutine(runner.After(first));
        game.Run(0.9f);
        Assert.Equal(1, runner.count);
        game.Run(0.2f);
        Assert.Equal(100, runner.count);
        runner.count = 101;
        game.Step();
        Assert.Equal(200, runner.count);
    }

    [Fact]
    public void RoutinesEndWithTheirObjectButNotWithTheirSwitch()
    {
        runner.StartRoutine(runner.Count(0, 100));
        runner.Enabled = false;
        game.Step(2);
        // One count at the start and one for each of two frames; disabling the component changes
        // nothing.
        Assert.Equal(3, runner.count);
        runner.Owner.Active = false;
        runner.Owner.Active = true;
        game.Step(2);
        // Switching the object back on does not revive the routine.
        Assert.Equal(3, runner.count);

        runner.StartRoutine(runner.Count(0, 100));
        runner.StopRoutine("Count");
        game.Step(2);
        // The fourth count came from the start itself, before the routine was stopped by its
        // method's name.
        Assert.Equal(4, runner.count);
    }

    [Fact]
    public void ARoutineMayEndItselfAndRunsOnToItsNextWait()
    {
        runner.StartRoutine(runner.HideSelfFirst());
        game.Step(3);
        Assert.Equal(7, runner.count);

        runner.Owner.Active = true;
        runner.count = 0;
        runner.StartRoutine(runner.ReplaceSelf());
        game.Step(5);
        Assert.Equal(3, runner.count);
    }

    [Fact]
    public void CallsGoOnWhileTheObjectIsOffUntilCancelledOrDestroyed()
    {
        runner.CallEvery("Tick", 0, 0.03f);
        runner.Owner.Active = false;
        game.Run(0.3f);
        // Calls every 0.03 over 0.3 seconds make 10 or 11, depending on the frame in which the
        // last one falls.
        Assert.InRange(runner.count, 10, 11);
        runner.CancelCalls("Tick");
        runner.CallLater("Tick", 0.1f);
        var before = runner.count;
        game.Run(1);
        Assert.Equal(before + 1, runner.count);
        runner.CallLater("Tick", 0.1f);
        runner.Owner.DestroyNow();
        game.Run(1);
        Assert.Equal(before + 1, runner.count);
        Assert.Empty(game.Errors);
    }

    [Fact]
    public void NothingRunsOnWhatIsGone()
    {
        runner.DestroyNow();
        runner.Begin();
        // Clears whatever was counted so far, so the check covers the three frames that follow.
        runner.count = 0;
        game.Step(3);
        Assert.Equal(0, runner.count);
    }

    [Fact]
    public void ASteadyFrameAllocatesNothing()
    {
        // Both are started outside the measured action, and 100000 waits outlast it, so only their
        // continuing is measured.
        runner.StartRoutine(runner.Count(0.05f, 100000));
        runner.CallEvery("Tick", 0, 0.03f);
        Garbage.Ends(() => game.Run(1));
    }
}
