/*
 * Sends a controller, and then a plainly placed object, along a WindingRoad for ten minutes of
 * game time and checks that every trigger on it is met once and in order. The road lays new pieces
 * when At is asked for a point further on and destroys old ones, so distance may only grow.
 * GateCounter compares the triggers' names with its own count.
 */
namespace Scamper.Tests;

/// <summary>Ten minutes on a rough road, at every pace: nothing holds up the runner, and he misses nothing.</summary>
public sealed class RunningTests : IDisposable
{
    const float Minutes = 10;

    readonly TestGame game = new(("none", ""));

    public void Dispose() => game.Dispose();

    public sealed class GateCounter : Component
    {
        public int Met;
        public string? Mistake;

        protected internal override void OnEntered(Collider other)
        {
            // The road names its gates 0, 1, 2 and so on, so the count so far is the name due
            // next. The first mistake is kept, as later ones may merely follow from it.
            if (other.Owner.Name != $"{Met}") Mistake ??= $"met {other.Owner.Name} instead of {Met}";
            Met++;
        }
    }

    public static TheoryData<float, float, int, float> Runs()
    {
        var runs = new TheoryData<float, float, int, float>();
        foreach (var speed in (float[])[160, 300])
            foreach (var start in (float[])[0, 400000])
                foreach (var rate in (int[])[60, 15])
                    foreach (var push in (float[])[0, 250])
                        runs.Add(speed, start, rate, push);
        return runs;
    }

    [Theory]
    [MemberData(nameof(Runs))]
    public void AControllerKeepsItsPaceAndTheGround(float speed, float start, int rate, float push)
    {
        var road = new WindingRoad(new(start, 0, start));
        var distance = 20f;
        var runner = new SceneObject("runner") { Position = road.At(distance) + new Vector3(0, 0.1f, 0) }.Add<CharacterController>();
        var gates = runner.Owner.Add<GateCounter>();
        runner.Move(Vector3.Zero);
        for (var frame = 0; frame < Minutes * 60 * rate; frame++)
        {
            distance += speed / rate;
            var aim = road.At(distance);
            // Aims from where he really is, so errors do not add up. The height is left out: he
            // has to climb slopes and steps by himself, and with a push of 0 also to stay on the
            // ground downhill.
            runner.Move((aim - runner.Owner.Position) with { Y = -push / rate });
            game.Step(1, 1f / rate);
            var off = runner.Owner.Position - aim;
            // On an edge or a slope the round foot touches beside its middle.
            if (!runner.Grounded || off.Y is < 0.05f or > 1.9f || (off with { Y = 0 }).Length() > 0.05f)
                Assert.Fail($"after {distance} units the runner is off by {off}, {(runner.Grounded ? "on the ground" : "in the air")}");
        }
        Assert.Null(gates.Mistake);
        // The road is laid ahead of him, so gates beyond his front do not count. At one per 90
        // units, a speed of 160 gives 96000 / 90, about 1067.
        Assert.Equal(road.Gates.Count(gate => gate < distance + runner.Radius), gates.Met);
        Assert.InRange(gates.Met, 1000, 3000);
    }

    [Theory]
    [InlineData(0, 60)]
    [InlineData(400000, 15)]
    public void AnObjectPlacedAlongTheRoadMeetsTheSameGates(float start, int rate)
    {
        var road = new WindingRoad(new(start, 0, start));
        var distance = 20f;
        var cart = new SceneObject("cart") { Position = road.At(distance) };
        cart.Add<SphereCollider>();
        var gates = cart.Add<GateCounter>();
        for (var frame = 0; frame < Minutes * 60 * rate; frame++)
        {
            distance += 300f / rate;
            game.Step(1, 1f / rate);
            cart.Position = road.At(distance);
        }
        // In the loop each place is seen by the step of the next round; the last one needs this
        // step.
        game.Step();
        Assert.Null(gates.Mistake);
        Assert.Equal(road.Gates.Count(gate => gate < distance + 0.5f), gates.Met);
    }
}
