/*
 * Moves one CharacterController against steps, slopes, walls and ceilings and checks where it ends
 * and what it says of its contacts. No test steps the game: Move alone has to find shapes that
 * were just created. The expected places follow from a gap of 0.08 that the controller keeps from
 * what it rests on, and from its side stopping 1.88 before a wall.
 */
namespace Scamper.Tests;

/// <summary>What a controller makes of the shapes around it.</summary>
public sealed class WalkingTests : IDisposable
{
    readonly TestGame game = new(("none", ""));
    /// <summary>
    /// Fields are set from top to bottom, so the game exists before this object is made.
    /// </summary>
    readonly CharacterController runner = new SceneObject("runner") { Position = new(0, 0.08f, 0) }.Add<CharacterController>();

    public void Dispose() => game.Dispose();

    static BoxCollider Box(Vector3 at, Vector3 size, Vector3 angles = default)
    {
        var box = new SceneObject("box") { Position = at, Angles = angles }.Add<BoxCollider>();
        box.Size = size;
        return box;
    }

    static void Ground() => Box(new(0, -5, 0), new(1000, 10, 1000));

    void Walk(Vector3 velocity, float seconds)
    {
        for (var i = 0; i < seconds * 60; i++) runner.Move(velocity / 60);
    }

    /// <summary>Something lies 10 before the runner, who walks for a second at 20: where he is then.</summary>
    [Theory]
    [InlineData("a low step", 20, 1.98f)]
    [InlineData("a high step", 8.12f, 0.08f)]
    [InlineData("a slope", 20, 6.14f)]
    [InlineData("a steep slope", 8.9f, 0.08f)]
    [InlineData("a wall", 8.12f, 0.08f)]
    [InlineData("a wall of mesh", 8.12f, 0.08f)]
    [InlineData("the back of a wall of mesh", 20, 0.08f)]
    [InlineData("a post", 8.12f, 0.08f)]
    [InlineData("a low bar", 8.12f, 0.08f)]
    [InlineData("a high bar", 20, 0.08f)]
    [InlineData("a gap", 20, -0.5f)]
    public void WalksOverWhatItCanAndStopsAtTheRest(string what, float z, float y)
    {
        Ground();
        switch (what)
        {
            // The top is at 3.8 / 2 = 1.9, which he climbs, to rest at 1.98. The next case, with
            // its top at 2.2, is already a wall to him.
            case "a low step": Box(new(0, 0, 60), new(100, 3.8f, 100)); break;
            case "a high step": Box(new(0, 0, 60), new(100, 4.4f, 100)); break;
            // At z = 20 the slope is 10 * tan 30 = 5.77 high. His round foot touches it beside its
            // middle, which lifts him to 6.14.
            case "a slope": Box(new(0, 0, 10), new(100, 0, 100), new(-30, 0, 0)); break;
            case "a steep slope": Box(new(0, 0, 10), new(100, 0, 100), new(-60, 0, 0)); break;
            case "a wall": Box(new(0, 0, 60), new(100, 100, 100)); break;
            case "a wall of mesh": Wall(1); break;
            case "the back of a wall of mesh": Wall(-1); break;
            case "a post":
                var post = new SceneObject("post") { Position = new(0, 5, 11) }.Add<CapsuleCollider>();
                (post.Radius, post.Height) = (1, 10);
                break;
            // The underside is at 12 - 5 = 7, too low for him; that of the high bar is at 13 and
            // lets him pass.
            case "a low bar": Box(new(0, 12, 11), new(100, 10, 2)); break;
            case "a high bar": Box(new(0, 18, 11), new(100, 10, 2)); break;
        }
        runner.Move(Vector3.Zero);
        Walk(new(0, -10, 20), 1);
        Assert.Equal(z, runner.Owner.Position.Z, 0.1f);
        if (what != "a gap") Assert.Equal(y, runner.Owner.Position.Y, 0.1f);
        // Whoever was stopped ends below 9 and must have touched a side; whoever got through
        // reaches 20 and must not report one.
        Assert.Equal(z < 19, runner.TouchedSide);
        Assert.True(runner.Grounded);

        static void Wall(int side)
        {
            var mesh = new Mesh();
            // A side of -1 mirrors the corners in x, which reverses their order and so turns the
            // wall's face away from the runner. From behind it does not stop him.
            mesh.Positions.AddRange([new(-50 * side, 0, 10), new(-50 * side, 50, 10), new(50 * side, 50, 10), new(50 * side, 0, 10)]);
            mesh.AddTriangles([0, 1, 2, 0, 2, 3]);
            mesh.Changed();
            new SceneObject("wall").Add<MeshCollider>().Mesh = mesh;
        }
    }

    [Theory]
    [InlineData(0)]
    [InlineData(400000)]
    public void SlidesAlongAWallOfManyPiecesAtFullPace(float far)
    {
        var start = new Vector3(far, 0, far);
        Box(start + new Vector3(0, -5, 0), new(100, 10, 4000));
        // The faces lie at x = 7, 7.01 and 7.02 in turn, so at the joints small edges stand out
        // against which he is pressed.
        for (var i = 0; i < 200; i++) Box(start + new Vector3(12 + i % 3 * 0.01f, 10, i * 10), new(10, 20, 10));
        runner.Teleport(start + new Vector3(0, 0.08f, 0));
        for (var frame = 0; frame < 600; frame++)
        {
            // Measured in each frame, since a short halt at a joint would hardly show in the total
            // of 1600.
            var before = runner.Owner.Position.Z;
            runner.Move(new Vector3(60, -10, 160) / 60);
            // Far out a place is rounded to a thirty-second, and the corners between the pieces are felt.
            Assert.Equal(160 / 60f, runner.Owner.Position.Z - before, 0.1f);
        }
        Assert.Equal(far + 1600, runner.Owner.Position.Z, 10f);
        Assert.Equal(far + 7 - 1.88f, runner.Owner.Position.X, 0.1f);
        Assert.True(runner.TouchedSide);
    }

    /// <summary>Where a runner ends who is moved again and again by so much; boxes, a ball and a wedge stand around.</summary>
    [Theory]
    [InlineData("falls fast onto a thin floor", 0, 100, 0, 0, -40, 0, 0, 0.18f, 0)]
    [InlineData("rises to a ceiling", 100, 1, 0, 0, 3, 0, 100, 17.92f, 0)]
    [InlineData("lands on a ball", 200, 50, 0, 0, -2, 0, 200, 10.08f, 0)]
    [InlineData("runs into a wedge", 300, 1, 0, 0, -1, 2, 300, 0.08f, 23)]
    public void StopsWhereThereIsNoRoom(string what, float x, float y, float z, float dx, float dy, float dz, float endX, float endY, float endZ)
    {
        Ground();
        // The top is at 0.1, so he must end at 0.18. A fall of 40 a move would leap over so thin a
        // floor if only the end of the move were tested.
        Box(new(0, 0.05f, 0), new(50, 0.1f, 50));
        Box(new(100, 35, 0), new(50, 10, 50));
        var ball = new SceneObject("ball") { Position = new(200, 5, 0) }.Add<SphereCollider>();
        ball.Radius = 5;
        // These two boxes lean towards each other, so sliding along one leads into the other. He
        // has to come to rest between them instead of being pushed through.
        Box(new(290, 10, 20), new(10, 20, 40), new(0, 30, 0));
        Box(new(310, 10, 20), new(10, 20, 40), new(0, -30, 0));
        runner.Teleport(new(x, y, z));
        for (var i = 0; i < 60; i++) runner.Move(new(dx, dy, dz));
        Assert.True(Vector3.Distance(new(endX, endY, endZ), runner.Owner.Position) < 0.1f, $"{what}: {runner.Owner.Position}");
        // Three of the cases press downwards and end on something; the one that rises to the
        // ceiling must not take it for ground.
        Assert.Equal(dy < 0, runner.Grounded);
    }

    [Fact]
    public void AJumpLeavesTheGroundAlsoUphillAndComesBackToIt()
    {
        Box(default, new(1000, 0, 2000), new(-15, 0, 0));
        runner.Teleport(new(0, 0.2f, 0));
        runner.Move(new(0, -1, 0));
        Assert.True(runner.Grounded);
        var frames = 0;
        // Ends when he is grounded again. On level ground that takes 2 * 71 / 158 seconds, about
        // 54 frames; here the slope rises to meet him at nearly 27 a second, so he lands sooner.
        // If the first move kept him on the ground, frames would be 0.
        for (var speed = 71f; ; speed -= 158 / 60f)
        {
            runner.Move(new Vector3(0, speed, 100) / 60);
            if (runner.Grounded) break;
            frames++;
        }
        Assert.InRange(frames, 20, 54);
    }
}
