/*
 * Plays 200 seeded games of 20 frames each, in which objects change one another at random, and
 * checks after each frame that no component's callbacks came out of order. A Life adds a letter to
 * its story when it is created, enabled, started, disabled or destroyed, and then calls Act, which
 * may call Change, whose effects can run further callbacks. Lives, dice and depth are static and
 * shared by all of this; the test sets them afresh for each seed, so that a failing seed can be
 * played again.
 */
using System.Text.RegularExpressions;

namespace Scamper.Tests;

/// <summary>Objects that switch, move, copy and destroy one another at random, inside their callbacks too.
/// Whatever they do, each component's life keeps its order.</summary>
public sealed partial class ChaosTests
{
    static readonly List<Life> Lives = [];
    static Random dice = new(0);
    /// <summary>
    /// Above 3 it silences Act. The test holds it at 10 while it adds and checks objects and at 0
    /// while changes may spread, which lets Act nest four deep.
    /// </summary>
    static int depth;

    public sealed class Life : Component
    {
        internal string story = "";
        int updated, late;

        public Life() => Lives.Add(this);

        protected internal override void OnCreated() => Tell('c');
        protected internal override void OnEnabled() => Tell('e');
        protected internal override void OnStarted() => Tell('s');
        protected internal override void OnDisabled() => Tell('d');
        protected internal override void OnDestroyed() => Tell('x');
        protected internal override void OnUpdate() => TakeTurn(ref updated);
        protected internal override void OnLateUpdate() => TakeTurn(ref late);

        void TakeTurn(ref int last)
        {
            // Updates and late updates remember their last frame separately, so a second turn of
            // the same kind within one frame fails.
            Assert.True(Running && story.Contains('s') && last < Clock.Frame, $"a turn out of order: {story}");
            last = Clock.Frame;
            Act();
        }

        void Tell(char what)
        {
            story += what;
            Act();
        }
    }

    /// <summary>Created, then on and off in turns, started while on, and destroyed while off.</summary>
    [GeneratedRegex("^(c(es?d)*(es?|x)?)?$")]
    private static partial Regex Order();

    static SceneObject Any() => Lives[dice.Next(Lives.Count)].Owner;

    static void Act()
    {
        if (depth > 3 || dice.Next(4) > 0) return;
        depth++;
        Change(Any(), Any());
        depth--;
    }

    static void Change(SceneObject one, SceneObject other)
    {
        // Lives keeps destroyed components as well, so either pick may be gone already.
        if (!one.Alive() || !other.Alive()) return;
        switch (dice.Next(9))
        {
            case 0 or 1: one.Active ^= true; break;
            case 2: one.Get<Life>()?.Enabled ^= true; break;
            // Nothing may end up below itself. IsBelow begins with its first argument, so an
            // object is refused as its own parent too.
            case 3 when !IsBelow(other, one): one.SetParent(other); break;
            case 4: one.SetParent(null); break;
            case 5 when Lives.Count < 500: one.Copy(other); break;
            case 6: one.Destroy(); break;
            case 7 when dice.Next(3) == 0: one.DestroyNow(); break;
            case 8: one.Get<Life>()?.DestroyNow(); break;
        }
    }

    static bool IsBelow(SceneObject? one, SceneObject other)
    {
        for (; one is not null; one = one.Parent)
            if (one == other) return true;
        return false;
    }

    [Fact]
    public void EachWrapModeAdvancesAndEndsAsItShould()
    {
        for (var seed = 0; seed < 200; seed++)
        {
            using var game = new TestGame(("none", ""));
            Lives.Clear();
            (dice, depth) = (new(seed), 10);
            for (var frame = 0; frame < 20; frame++)
            {
                while (Lives.Count < 10 * (frame + 1)) new SceneObject("x").Add<Life>();
                depth = 0;
                for (var i = 0; i < 5; i++) Change(Any(), Any());
                game.Step();
                depth = 10;
                Assert.Empty(game.Errors);
                foreach (var life in Lives)
                {
                    Assert.Matches(Order(), life.story);
                    // The pattern alone would let "cesdes" pass, so a second start has to be
                    // caught here.
                    Assert.True(life.story.Count(what => what == 's') <= 1);
                    Assert.Equal(life.Alive() && life.Enabled && life.Owner.ActiveInTree, life.Running);
                    // A component destroyed before it was created has an empty story and owes no
                    // x.
                    Assert.Equal(!life.Alive() && life.story.Length > 0, life.story.EndsWith('x'));
                }
            }
        }
    }
}
