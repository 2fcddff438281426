/*
 * Asks the physics for ray hits and overlaps and compares them with distances that can be worked
 * out by hand. Add places a collider on an object of its own, and Square makes a flat mesh to
 * serve as ground. Small local functions turn each answer into a text or number, so most checks
 * are one line. Apart from the moving mesh, no frame is stepped between a change and the query
 * that must see it.
 */
namespace Scamper.Tests;

/// <summary>Rays and balls that ask what stands where.</summary>
public sealed class ContactQueryTests : IDisposable
{
    /// <summary>
    /// Numbers of layers, not masks; a mask needs 1 shifted by them.
    /// </summary>
    const int Ground = 4, Obstacles = 8;

    readonly TestGame game = new(
        ("templates/Post.xml", """<Object name="Post"><CapsuleCollider Radius="2" Height="20" Centre="0 10 0" IsTrigger="true"/></Object>"""));

    public void Dispose() => game.Dispose();

    static T Add<T>(string name, Vector3 at, int layer = 0) where T : Collider, new()
    {
        var made = new SceneObject(name) { Position = at, Layer = layer };
        return made.Add<T>();
    }

    /// <summary>A square of 20 that is visible from above.</summary>
    static Mesh Square(float height = 0)
    {
        var mesh = new Mesh();
        mesh.Positions.AddRange([new(-10, height, -10), new(-10, height, 10), new(10, height, 10), new(10, height, -10)]);
        // The last triangle uses corner 1 twice and has no area; it must neither be hit nor upset
        // the others.
        mesh.AddTriangles([0, 1, 2, 0, 2, 3, 1, 1, 2]);
        mesh.Changed();
        return mesh;
    }

    /// <summary>Things stand on top of each other; a ray looks down on them, or up.</summary>
    [Theory]
    [InlineData(0, 0)]
    [InlineData(0, 400000)]
    [InlineData(30, 0)]
    public void ARayHitsTheNearestColliderOfItsMask(float turn, float far)
    {
        var road = Add<MeshCollider>("road", new(far, 0, far), Ground);
        road.Mesh = Square();
        var box = Add<BoxCollider>("box", new(far, 10, far), Obstacles);
        box.Size = new(4, 2, 4);
        var coin = Add<SphereCollider>("coin", new(far, 20, far));
        (coin.Radius, coin.IsTrigger) = (1, true);
        // A turn about the upright axis changes none of the heights expected below.
        foreach (var one in (Collider[])[road, box, coin]) one.Owner.Angles = new(0, turn, 0);

        // The coin's top is at 20 + 1 = 21, which is 29 below the start at 50.
        Assert.Equal("coin 21 29", Look(50));
        Assert.Equal("box 11 39", Look(50, triggers: false));
        Assert.Equal("road 0 50", Look(50, 1 << Ground));
        // Leaves out layer 0, where the coin lies.
        Assert.Equal("box 11 39", Look(50, ~1));
        Assert.Equal("road 0 5", Look(5));
        // The ray starts inside the box, which is then not hit.
        Assert.Equal("road 0 10", Look(10));
        // Unshifted, 8 is the mask of layer 3, where nothing lies.
        Assert.Equal("", Look(50, Obstacles));
        Assert.Equal("box 11 39", Look(50, ignored: coin.Owner));
        // From below the road is passed through, as its triangles face up; the box's underside is
        // at 9.
        Assert.Equal("box 9 14", Look(-5, up: true));
        // One short of the 29 to the coin.
        Assert.False(Physics.Ray(new(far, 50, far), -Maths.Up, 28, out _));

        string Look(float from, int layers = Layers.All, bool triggers = true, SceneObject? ignored = null, bool up = false)
        {
            // The way down is given three times as long as a unit, yet distances must come out in
            // plain units.
            if (!Physics.Ray(new(far, from, far), up ? Maths.Up : -3 * Maths.Up, 100, out var hit, layers, triggers, ignored)) return "";
            Assert.Equal(up ? -Maths.Up : Maths.Up, hit.Normal);
            Assert.Equal(hit.Object == road.Owner ? road.Mesh : null, hit.Mesh);
            return $"{hit.Object.Name} {MathF.Round(hit.Point.Y, 2)} {MathF.Round(hit.Distance, 2)}";
        }
    }

    [Fact]
    public void QueriesSeeEveryEarlierChange()
    {
        var road = Add<MeshCollider>("road", default);
        Assert.Null(Height());
        var mesh = road.Mesh = Square();
        Assert.Equal(0, Height());
        road.Owner.Position = new(0, 5, 0);
        Assert.Equal(5, Height());
        (mesh.Positions[0], mesh.Positions[1], mesh.Positions[2], mesh.Positions[3]) = (new(-10, 3, -10), new(-10, 3, 10), new(10, 3, 10), new(10, 3, -10));
        mesh.Changed();
        // The object's 5 and the corners' 3.
        Assert.Equal(8, Height());
        road.Mesh = Square(1);
        Assert.Equal(6, Height());
        var parent = new SceneObject("map") { Position = new(0, 10, 0) };
        road.Owner.SetParent(parent, false);
        // The road keeps its local height of 5 below a parent at 10, and the new mesh adds 1.
        Assert.Equal(16, Height());
        parent.LocalScale = new(2);
        // The scale doubles what lies below the parent: 10 + 2 * (5 + 1).
        Assert.Equal(22, Height());
        parent.LocalScale = new(-1, 1, 1);
        // Mirroring reverses the winding, but the road must still be hit from above.
        Assert.Equal(16, Height());
        parent.Active = false;
        Assert.Null(Height());
        (parent.Active, road.Enabled) = (true, false);
        Assert.Null(Height());
        road.Enabled = true;
        Assert.Equal(16, Height());
        parent.DestroyNow();
        Assert.Null(Height());

        static float? Height() => Physics.Ray(new(1, 50, 2), -Maths.Up, 100, out var hit) ? MathF.Round(hit.Point.Y, 3) : null;
    }

    [Fact]
    public void AMovingMeshIsHitWhereItHasGrown()
    {
        var cart = Add<MeshCollider>("cart", default);
        var mesh = cart.Mesh = Square();
        // Moves the mesh in three frames running, so that it is in motion before it grows.
        for (var frame = 1; frame < 4; frame++)
        {
            game.Step();
            cart.Owner.Position = new(0, 0, frame);
        }
        Assert.False(IsHitAt(30));
        // The half width grows from 10 to 50 and now takes in the ray at 30.
        for (var i = 0; i < mesh.Positions.Count; i++) mesh.Positions[i] *= 5;
        mesh.Changed();
        game.Step();
        Assert.True(IsHitAt(30));

        static bool IsHitAt(float aside) => Physics.Ray(new(aside, 50, 0), -Maths.Up, 100, out _);
    }

    [Fact]
    public void AnOverlapSphereFindsWhatReachesIntoIt()
    {
        var first = Content.Load<Template>("Post")!.Copy();
        // The post that counts is a copy of a copy whose source is then destroyed. It must be
        // found at its own place, and the destroyed one at the centre not at all.
        first.Copy().Position = new(10, 0, 0);
        first.DestroyNow();
        Add<BoxCollider>("box", new(0, 0, 10), Obstacles).Size = new(4);
        Add<MeshCollider>("road", new(0, -9, 0), Ground).Mesh = Square();
        Add<SphereCollider>("ball", new(-20, 0, 0)).Radius = 11.5f;

        Assert.Equal("", Find(7.9f));
        Assert.Equal("box", Find(8.1f));
        // The post's lower end is round, with its centre at (10, 2, 0): the square root of 104,
        // less the radius of 2, is about 8.2. The box begins at 10 - 2 = 8.
        Assert.Equal("box, post", Find(8.3f));
        Assert.Equal("box", Find(8.3f, triggers: false));
        // The ball begins at 20 - 11.5 = 8.5 and the road lies 9 below.
        Assert.Equal("ball, box, post, road", Find(9.1f));
        Assert.Equal("box", Find(9.1f, 1 << Obstacles));

        string Find(float radius, int layers = Layers.All, bool triggers = true)
        {
            var found = new List<Collider>();
            Physics.Overlap(default, radius, found, layers, triggers);
            // Sorted, so that the order in which the query finds things does not matter.
            return string.Join(", ", found.Select(collider => collider.Owner.Name.Replace("(Clone)", "").ToLowerInvariant()).Order());
        }
    }
}
