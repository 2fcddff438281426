/*
 * Checks who is told of a trigger entry or a solid touch, in what order, and at which moment. The
 * tests build a small scene with Box, Gate and Runner and move things about; game.Step then
 * reports trigger entries, while solid touches arrive already during CharacterController.Move.
 * ContactRecorder writes what it hears into the static Story and then runs the static prank,
 * through which a test interferes in the middle of a report. Told hands out the story so far and
 * empties it, so its answer covers the time since it was last emptied.
 */
namespace Scamper.Tests;

/// <summary>Who touches and who enters whom, and when it is told.</summary>
public sealed class ContactTests : IDisposable
{
    /// <summary>
    /// One list for the recorders of all objects, so their sentences stand in the order of telling,
    /// which the tests compare.
    /// </summary>
    static readonly List<string> Story = [];
    /// <summary>
    /// Runs inside OnEntered or OnTouched, before the step or move that reports has ended. The
    /// handlers set it to null first and so act on one contact, not on those that follow.
    /// </summary>
    static Action<ContactRecorder, Collider>? prank;

    readonly TestGame game = new(("none", ""));

    public ContactTests()
    {
        // Both fields are static and outlive the test object: what an earlier case left must go
        // before this one begins.
        Story.Clear();
        prank = null;
    }

    public void Dispose() => game.Dispose();

    public sealed class ContactRecorder : Component
    {
        protected internal override void OnEntered(Collider other) => Tell("enters", other);
        protected internal override void OnTouched(SolidTouch touch) => Tell("touches", touch.Collider);

        void Tell(string what, Collider other)
        {
            // The runner stands on the ground and may touch it in any move. Leaving here keeps
            // that out of the story and also saves the prank for the contact that the test waits
            // for.
            if (other.Owner.Name == "ground") return;
            // Written before the prank runs, so a contact whose prank throws is still in the
            // story; the case "fails" relies on that.
            Story.Add($"{Owner.Name} {what} {other.Owner.Name}");
            prank?.Invoke(this, other);
        }
    }

    static string Told()
    {
        var told = string.Join(", ", Story);
        Story.Clear();
        return told;
    }

    static BoxCollider Box(string name, Vector3 at, Vector3 size, bool trigger = false)
    {
        var box = new SceneObject(name) { Position = at }.Add<BoxCollider>();
        (box.Size, box.IsTrigger) = (size, trigger);
        return box;
    }

    /// <summary>A thin trigger across the way.</summary>
    static BoxCollider Gate(string name, float z) => Box(name, new(0, 5, z), new(10, 10, 0.1f), true);

    static CharacterController Runner(float z = 0)
    {
        // The top lies at -1 + 2 / 2 = 0, and the runner begins 0.08 above it, the height at which
        // a controller rests.
        Box("ground", new(0, -1, 0), new(1000, 2, 10000));
        var runner = new SceneObject("runner") { Position = new(0, 0.08f, z) }.Add<CharacterController>();
        runner.Owner.Add<ContactRecorder>();
        return runner;
    }

    /// <summary>What may happen to a runner at z = 0 and a trigger, and who then enters what.</summary>
    [Theory]
    [InlineData("is placed across", "runner enters gate")]
    [InlineData("is teleported across", "")]
    [InlineData("is teleported into it", "runner enters gate")]
    [InlineData("is thrown across and further than anybody runs", "")]
    [InlineData("runs in, on, and out", "runner enters gate")]
    [InlineData("runs in, out, and in again", "runner enters gate, runner enters gate")]
    [InlineData("gate is switched on around him", "runner enters gate")]
    [InlineData("gate is switched off and on around him", "runner enters gate, runner enters gate")]
    [InlineData("gate is moved over him", "runner enters gate")]
    [InlineData("gate grows around him", "runner enters gate")]
    [InlineData("gate is solid at first and opens around him", "runner enters gate")]
    [InlineData("gate flips between solid and trigger while he is inside", "runner enters gate")]
    [InlineData("gate stands on a canvas", "")]
    public void ATriggerEntryIsReportedOncePerPair(string what, string story)
    {
        var runner = Runner();
        var gate = Gate("gate", 10);
        // Done before the first step, so that step already finds the gate on its canvas, or solid.
        if (what == "gate stands on a canvas") gate.Owner.Add<Canvas>();
        if (what == "gate is solid at first and opens around him") gate.IsTrigger = false;
        game.Step();
        Story.Clear();
        switch (what)
        {
            // Neither 0 nor 20 overlaps the gate at 10, so this entry can only be found by looking
            // along the path.
            case "is placed across": Place(20); break;
            // A teleport has no path: the same 20 tell nothing, but landing at 10 does, because he
            // then stands in the gate.
            case "is teleported across": Teleport(20); break;
            case "is teleported into it": Teleport(10); break;
            // A jump of 50 in one step is not searched, unlike the 20 above; the limit lies
            // between them.
            case "is thrown across and further than anybody runs": Place(50); break;
            // He stops at 5, 10, 15 and 20, and is inside at 10. The frames after it must not tell
            // the entry again.
            case "runs in, on, and out": Run(4); break;
            // Being outside at 20 ends the pair, so the return to 10 counts as new.
            case "runs in, out, and in again": Place(10); Place(20); Place(10); break;
            // He arrives while the gate is off. The entry has to come from switching it on,
            // without any move of his.
            case "gate is switched on around him": Off(); Place(10); gate.Owner.Active = true; break;
            // The step inside Off sees the gate gone and forgets the pair, hence the second entry.
            case "gate is switched off and on around him": Place(10); Off(); gate.Enabled = true; gate.Owner.Active = true; break;
            // The gate comes to the resting runner, and it is still the runner who enters.
            case "gate is moved over him": gate.Owner.Position = new(0, 5, 0); break;
            // With a depth of 30 around z = 10 the gate reaches from -5 to 25 and takes in the
            // runner at 0.
            case "gate grows around him": gate.Size = new(10, 10, 30); break;
            case "gate is solid at first and opens around him": Place(10); gate.IsTrigger = true; break;
            case "gate flips between solid and trigger while he is inside":
                Place(10);
                // Ten flips make the gate solid five times and leave it a trigger again. If a
                // solid spell ended the pair, six entries would be told instead of one.
                for (var i = 0; i < 10; i++)
                {
                    gate.IsTrigger ^= true;
                    game.Step();
                }
                break;
            case "gate stands on a canvas": Run(10); break;
        }
        // Some cases change the gate last and need a step to be noticed; for the others the extra
        // steps would bring a repeated entry to light.
        game.Step(3);
        Assert.Equal(story, Told());

        void Place(float z)
        {
            // Writes the place directly instead of calling Move, so even a solid gate does not
            // stop him.
            runner.Owner.Position = new(0, 0.08f, z);
            game.Step();
        }

        void Teleport(float z)
        {
            runner.Teleport(new(0, 0.08f, z));
            game.Step();
        }

        void Run(int frames)
        {
            for (; frames > 0; frames--)
            {
                runner.Move(new(0, 0, 5));
                game.Step();
            }
        }

        void Off()
        {
            gate.Owner.Active = false;
            game.Step();
        }
    }

    [Fact]
    public void EntriesReachBothObjectsInTheOrderAlongThePath()
    {
        var runner = Runner();
        // Created in another order than they stand in: a report by age would begin with the third
        // and fail.
        foreach (var (name, z) in (ReadOnlySpan<(string, float)>)[("third", 16), ("first", 6), ("second", 10)]) Gate(name, z).Owner.Add<ContactRecorder>();
        game.Step();
        runner.Move(new(0, 0, 20));
        // The move has already passed all three gates, yet nothing is told before the step.
        Assert.Equal("", Told());
        game.Step();
        Assert.Equal("first enters runner, runner enters first, second enters runner, runner enters second, third enters runner, runner enters third", Told());
    }

    /// <summary>What the one who is told first of three triggers does, and who still hears of what.</summary>
    [Theory]
    [InlineData("hides the second", "runner enters first, runner enters third")]
    [InlineData("destroys the second", "runner enters first, runner enters third")]
    [InlineData("hides and shows the second", "runner enters first, runner enters third")]
    [InlineData("hides the runner", "runner enters first")]
    [InlineData("teleports the runner", "runner enters first")]
    [InlineData("fails", "runner enters first, runner enters second, runner enters third")]
    public void AHandlerMayCancelLaterEntries(string what, string story)
    {
        var runner = Runner();
        Gate("first", 6);
        var second = Gate("second", 10);
        Gate("third", 16);
        game.Step();
        // The runner alone has a recorder here, so this runs while he hears of the first gate and
        // the other two are still to be told.
        prank = (_, _) =>
        {
            prank = null;
            if (what == "hides the second") second.Owner.Active = false;
            if (what == "destroys the second") second.Owner.DestroyNow();
            // The assignments run from left to right, off and then on. Even so short an absence
            // costs the entry, and it does not come later, since he is already past the gate.
            if (what == "hides and shows the second") (second.Enabled, second.Enabled) = (false, true);
            if (what == "hides the runner") runner.Owner.Active = false;
            if (what == "teleports the runner") runner.Teleport(new(0, 5000, 0));
            if (what == "fails") throw new InvalidOperationException("on purpose");
        };
        runner.Move(new(0, 0, 20));
        game.Step(3);
        Assert.Equal(story, Told());
        // The exception is collected in game.Errors and does not end the step, so the second and
        // third gates are still told.
        Assert.Equal(what == "fails" ? 1 : 0, game.Errors.Count);
    }

    [Fact]
    public void OnlyMovingCollidersEnterTriggers()
    {
        Runner(-100);
        var cart = Box("cart", new(0, 5, 0), new(4), true);
        cart.Owner.Add<ContactRecorder>();
        // The cart reaches from z = -2 to 2 and the rock from -1 to 3. They overlap from the
        // start, but nothing is told until the cart moves.
        Box("rock", new(0, 5, 1), new(4));
        Box("coin", new(0, 5, 10), new(1), true);
        Box("tree", new(0, 5, 20), new(1));
        game.Step(2);
        Assert.Equal("", Told());
        for (var i = 0; i < 20; i++)
        {
            cart.Owner.Position += new Vector3(0, 0, 1);
            game.Step();
        }
        Assert.Equal("cart enters rock, cart enters coin, cart enters tree", Told());
        // From 20 to -80 is too far for one step to be searched, so the rock and the coin in
        // between are not told again.
        cart.Owner.Position = new(0, 5, -80);
        game.Step();
        for (var i = 0; i < 20; i++)
        {
            cart.Owner.Position -= new Vector3(0, 0, 1);
            game.Step();
        }
        // The cart ends at -100, on the runner. He stands still and is told too, for his recorder
        // hears of whoever enters him.
        Assert.Equal("cart enters runner, runner enters cart", Told());
    }

    /// <summary>What the runner does with a block that he runs into, and how far one move of 20 then takes him.</summary>
    [Theory]
    [InlineData("nothing", 7.62f)]
    [InlineData("hides it", 20)]
    [InlineData("makes it a trigger", 20)]
    [InlineData("destroys it", 20)]
    [InlineData("teleports himself", 500)]
    [InlineData("moves himself", 9)]
    [InlineData("dies", 7.62f)]
    public void SolidContactsAreReportedInsideTheMove(string what, float end)
    {
        var runner = Runner();
        // The near face is at 10 - 0.5 = 9.5, and the runner stops 1.88 before it, at 7.62.
        var block = Box("block", new(0, 5, 10), new(10, 10, 1));
        prank = (_, _) =>
        {
            prank = null;
            if (what == "hides it") block.Owner.Active = false;
            if (what == "makes it a trigger") block.IsTrigger = true;
            if (what == "destroys it") block.Owner.DestroyNow();
            if (what == "teleports himself") runner.Teleport(new(0, 0, 500));
            if (what == "moves himself") runner.Owner.Position = new(0, 0, 9);
            if (what == "dies") runner.Owner.Active = false;
        };
        // No step follows, so the touch and its effect must fall within this call. If the handler
        // clears the way, the rest of the 20 is still run; if it changes the runner's place, the
        // rest is dropped and he stays at 500 or 9.
        runner.Move(new(0, 0, 20));
        Assert.Equal("runner touches block", Told());
        Assert.Equal(end, runner.Owner.Position.Z, 0.01f);
    }

    [Fact]
    public void WhatStandsBehindAWallIsNotTouched()
    {
        var runner = Runner();
        Box("fence", new(0, 5, 10), new(10, 10, 0.2f));
        Box("block", new(0, 5, 10.5f), new(10, 10, 0.2f));
        // The fence stops him at 9.9 - 1.88 = 8.02, while the block would be reached at 8.52. From
        // the second move on he aims far beyond both, and must still hear of the fence alone.
        for (var i = 0; i < 10; i++) runner.Move(new(0, -1, 8.3f));
        Assert.DoesNotContain("block", Told());
    }

    /// <summary>A block of 10 appears around or beside the runner, for every frame or every second one. It neither throws nor holds him.</summary>
    [Theory]
    [InlineData("box", 0, 0, 1)]
    [InlineData("box", 0, 0, 2)]
    [InlineData("box", 0, 5, 1)]
    [InlineData("box", 4, 0, 2)]
    [InlineData("box", -5.5f, 5, 2)]
    [InlineData("mesh", 0, 0, 1)]
    [InlineData("mesh", 4, 0, 2)]
    [InlineData("ball", 0, 0, 1)]
    [InlineData("ball", 3, 2, 2)]
    public void AColliderThatTurnsSolidAroundAControllerDoesNotTrapIt(string kind, float x, float z, int every)
    {
        var runner = Runner();
        runner.Move(Vector3.Zero);
        var owner = new SceneObject("block") { Position = new(x, 5, z), LocalScale = new(10) };
        Collider block = kind == "box" ? owner.Add<BoxCollider>() : kind == "ball" ? owner.Add<SphereCollider>() : owner.Add<MeshCollider>();
        if (block is MeshCollider collider) collider.Mesh = Cube();
        for (var i = 0; i < 20; i++)
        {
            // With 1 the block is solid in every frame, with 2 in the even ones. Frame 0 is solid
            // either way, so the touch can be expected there.
            block.IsTrigger = i % every != 0;
            var before = runner.Owner.Position;
            runner.Move(new(0, -0.1f, 1));
            // The ground takes up the 0.1 downwards, so a free runner gains exactly 1 along z.
            // Being held and being thrown out both show as a distance.
            Assert.Equal(0, Vector3.Distance(before + new Vector3(0, 0, 1), runner.Owner.Position), 0.01f);
            game.Step();
            if (i == 0) Assert.Contains("runner touches block", Told());
        }
    }

    static Mesh Cube()
    {
        var mesh = new Mesh();
        // The bits of i choose the corner: 5 is 101, so x = 1, y = 0, z = 1, and less a half (0.5,
        // -0.5, 0.5).
        for (var i = 0; i < 8; i++) mesh.Positions.Add(new Vector3(i & 1, i >> 1 & 1, i >> 2) - new Vector3(0.5f));
        // Two triangles a side, their corners ordered so that they face outwards.
        mesh.AddTriangles([0, 2, 3, 0, 3, 1, 4, 5, 7, 4, 7, 6, 0, 4, 6, 0, 6, 2, 1, 3, 7, 1, 7, 5, 0, 1, 5, 0, 5, 4, 2, 6, 7, 2, 7, 3]);
        mesh.Changed();
        return mesh;
    }

    /// <summary>A capsule flies at random through triggers of every shape. It has to meet exactly those that it would meet in small steps.</summary>
    [Theory]
    [InlineData(0)]
    [InlineData(400000)]
    public void ASweepHitsWhatSmallStepsWouldHit(float far)
    {
        // A fixed seed gives the same shapes and flights in every run, so a failure can be
        // repeated.
        Dice.Seed(7);
        var origin = new Vector3(far, 0, far);
        var mover = new SceneObject("mover") { Position = origin };
        var body = mover.Add<CapsuleCollider>();
        (body.Radius, body.Height) = (1.5f, 8);
        mover.Add<ContactRecorder>();
        var others = new List<Collider>();
        for (var i = 0; i < 80; i++)
        {
            var other = new SceneObject($"{i}") { Position = origin + Somewhere(60), Angles = Somewhere(360), LocalScale = new(Dice.Range(1f, 8f)) };
            others.Add((i % 4) switch
            {
                0 => other.Add<BoxCollider>(),
                1 => other.Add<SphereCollider>(),
                2 => other.Add<CapsuleCollider>(),
                _ => other.Add<MeshCollider>(),
            });
            others[i].IsTrigger = true;
            if (others[i] is MeshCollider mesh) mesh.Mesh = Cube();
        }
        game.Step();
        var total = 0;
        for (var frame = 0; frame < 200; frame++)
        {
            var from = mover.Position;
            // Those that are all but touched now may count as left or not.
            var near = others.Where(other => Overlaps(other, 0.06f)).ToHashSet();
            Told();
            mover.Position = Maths.MoveTowards(from, origin + Somewhere(60), 30);
            game.Step();
            var met = others.Where(other => Story.Contains($"mover enters {other.Owner.Name}")).ToHashSet();
            var to = mover.Position;
            // The lower and upper bounds for what the step may report. Samples lie at most 30 /
            // 100 = 0.3 apart, so a brief graze is within 0.15 of one of them, and a capsule grown
            // by 0.2 does not miss it.
            HashSet<Collider> least = [], most = [];
            for (var step = 0; step <= 100; step++)
            {
                mover.Position = Maths.Lerp(from, to, step / 100f);
                least.UnionWith(others.Where(other => Overlaps(other, -0.05f)));
                most.UnionWith(others.Where(other => Overlaps(other, 0.2f)));
            }
            // The sampling moved the body without a step. It goes back to the exact place the last
            // step saw, from which the next flight starts.
            mover.Position = to;
            // Whatever the thinner capsule meets must be told, except what was near at the start;
            // nothing may be told that the thicker one misses.
            Assert.Superset(least.Except(near).ToHashSet(), met);
            Assert.Subset(most, met);
            total += met.Count;
        }
        // Empty sets would pass both checks above, so enough has to be met.
        Assert.True(total > 50, $"only {total} were met");

        Vector3 Somewhere(float size) => new(Dice.Range(-size, size) / 2, Dice.Range(-size, size) / 2, Dice.Range(-size, size) / 2);

        bool Overlaps(Collider other, float margin)
        {
            var volume = body.VolumeFrom(mover.Position);
            volume.Radius += margin;
            return other.Overlaps(volume, mover.Position);
        }
    }

    [Fact]
    public void ASteadyFrameAllocatesNothing()
    {
        var runner = Runner();
        var cart = Box("cart", new(0, 5, 0), new(4), true);
        for (var i = 0; i < 500; i++) Gate("gate", i * 10);
        // The recorder builds a string for each entry, which would count as garbage of the frame.
        runner.Owner.Get<ContactRecorder>()!.Destroy();
        Garbage.Ends(() =>
        {
            // Back to the first gate.
            runner.Owner.Position = cart.Owner.Position = new(0, 5, 0);
            for (var frame = 0; frame < 600; frame++)
            {
                runner.Move(new(0, -0.1f, 2));
                cart.Owner.Position += new Vector3(0, 0, 1);
                Physics.Ray(runner.Owner.Position, Maths.Forward, 50, out _);
                game.Step();
            }
        });
    }
}
