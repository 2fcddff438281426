/*
 * Builds the goal, its net, the pitch lines, a cup, a cone and a defender as models, and the clips
 * that move the net. Each method stands by itself and keeps no state. The frame and the net share
 * the measures below, so a change there moves both. In the goal's space the net reaches towards
 * positive z, and the field with its lines lies at negative z.
 */
using Scamper.Game.Football;
using Scamper.Studio.Cast;
using static Scamper.Studio.Cast.Dyes;
using static Scamper.Studio.Shapes;

namespace Scamper.Studio.Football;

/// <summary>The goal, and what stands and rolls on the pitch.</summary>
static class Pitch
{
    /// <summary>The goal's measures. Its origin is the middle of its line.</summary>
    const float HalfWidth = 23, Height = 20, Depth = 12, Mesh = 2.3f;

    /// <summary>
    /// The rope runs up one post, along the bar and down the other post. Its four points are the
    /// corners that At in GoalNet gives for z = 0, so the net's front edge hangs on the frame.
    /// </summary>
    [Model(Triangles = 900, Far = ModelAttribute.None)]
    public static Shape GoalFrame() => Join(
        Rope(0.85f, White, new(-HalfWidth, 0, 0), new(-HalfWidth, Height, 0), new(HalfWidth, Height, 0), new(HalfWidth, 0, 0)),
        Pair(Drum(new(HalfWidth, 0, 0), 3.5f, 1.3f, 1.2f, 0.5f, Red)));

    /// <summary>Back, roof and sides. The back has a belly, which grows when a clip stretches the net.</summary>
    [Model]
    public static Facets GoalNet()
    {
        // The casts round down, so an opening is never narrower than Mesh: 46 / 2.3 gives 20
        // across, 20 / 2.3 gives 8 up (2.5 each), and 12 / 2.3 gives 5 deep (2.4 each).
        const int Across = (int)(2 * HalfWidth / Mesh), Up = (int)(Height / Mesh), Deep = (int)(Depth / Mesh);
        var mason = new Mason();
        for (var i = 0; i <= Across; i++)
        {
            var x = i * 2f / Across - 1;
            Cord(At(x, 1, 0), At(x, 1, 1), At(x, 0.5f, 1), At(x, 0, 1));
        }
        for (var i = 0; i <= Up; i++)
        {
            var y = (float)i / Up;
            Cord(At(-1, y, 0), At(-1, y, 1), At(-0.6f, y, 1), At(0.6f, y, 1), At(1, y, 1), At(1, y, 0));
        }
        // The first and last steps are left out: at z = 0 stands the frame, and at z = 1 the cords
        // of the two loops above already run along the edges of the back.
        for (var i = 1; i < Deep; i++)
        {
            var z = (float)i / Deep;
            Cord(At(-1, 0, z), At(-1, 1, z), At(1, 1, z), At(1, 0, z));
        }
        return mason.Work;

        // Takes shares of the goal's measures: x from -1 to 1, y and z from 0 to 1. The roof sinks
        // by 1 towards the back. The belly is full for x within 0.6 of the middle and at half
        // height, and fades to nothing at the sides, the roof and the ground: the back lies at z =
        // 12.5 in its middle and at 11 along its edges. Cords are straight between knots, so the
        // knots at 0.6 and 0.5 above must stay where this formula bends.
        static Vector3 At(float x, float y, float z) =>
            new(x * HalfWidth, y * (Height - z), z * (Depth - 1 + 1.5f * MathF.Min(1, 2.5f * (1 - MathF.Abs(x))) * (1 - MathF.Abs(2 * y - 1))));

        void Cord(params Vector3[] knots)
        {
            for (var i = 1; i < knots.Length; i++) mason.Beam(knots[i - 1], knots[i], 0.11f, White);
        }
    }

    /// <summary>The part "Net" is turned so that its length is the goal's depth.</summary>
    [Clips]
    public static Figure NetMoves()
    {
        // The part has no shape and serves only to carry the clips; its name must match the one
        // used in Bulge. The shot's clip ends in Bulge(0), the pose in which the standing clip
        // begins, so the net does not jump between them.
        return new(new Part("Net", Vector3.Zero, null))
        {
            Motions =
            [
                new(FootballClips.NetStand, 2.4f, (0, Bulge(0)), (1.2f, Bulge(0.02f))) { Loops = true },
                new(FootballClips.NetShoot, 0.9f, (0, Bulge(0.1f)), (0.07f, Bulge(0.34f)), (0.3f, Bulge(-0.03f)), (0.5f, Bulge(0.12f)), (0.9f, Bulge(0))),
            ],
        };

        // Growth makes up for the thinning that comes with a stretch.
        static Pose Bulge(float amount) => new Pose().Stretch("Net", amount).Grow("Net", MathF.Sqrt(1 + amount) - 1);
    }

    /// <summary>The lines before the goal, whose own line is at z = 0.</summary>
    [Model]
    public static MeshData GoalLines()
    {
        const float Half = 0.5f, Above = 0.2f;
        var mesh = new MeshData();
        Line(-34, 0, 34, 0);
        // Two boxes, each of three lines; the goal line closes the fourth side.
        foreach (var (side, depth) in (ReadOnlySpan<(float, float)>)[(27, 22), (32, 92)])
        {
            Line(-side, -depth, side, -depth);
            Line(-side, -depth, -side, 0);
            Line(side, -depth, side, 0);
        }
        // The angle runs from a quarter to three quarters of a turn, where the cosine is negative,
        // so the half ring bulges away from the goal, out of the larger box. The next call makes a
        // full turn, and its tiny inner radius fills the ring to a spot.
        Arc(-92, 16, 17, 0.5f);
        Arc(-68, 0.01f, 1.8f, 1);
        return mesh;

        // Half is added on every side, so a line whose ends share an x or a z is still 1 wide, and
        // lines that meet fill their corner. Left must not exceed right, nor near exceed far.
        void Line(float left, float near, float right, float far) => mesh.Patch(new(left - Half, near - Half), new(right + Half, far + Half), Above, White);

        void Arc(float z, float inner, float outer, float turns) => mesh.Sheet(1, 20, (u, v) =>
        {
            var (radius, angle) = (inner + (outer - inner) * u, MathF.Tau * (0.25f + turns * v));
            return (new(radius * MathF.Sin(angle), Above, z + radius * MathF.Cos(angle)), White);
        });
    }

    /// <summary>Our cup: a bowl with round ears for handles, and a star in it. It is about 10 high.</summary>
    [Model(Triangles = 1300, Fine = 7000, Far = 500)]
    public static Shape FootballCup() => Join(
        Drum(Vector3.Zero, 1.5f, 2.5f, 2.2f, 0.35f, Blue),
        Blend(0.5f, Drum(new(0, 1.4f, 0), 0.6f, 1.7f, 1.2f, 0.25f, Gold), Limb(new(0, 2, 0), new(0, 4, 0), 0.55f, 0.7f, Gold),
            Cut(Ball(new(0, 7.2f, 0), new(2.9f, 3.6f, 2.9f), Gold), Wardrobe.Band(10, 2.4f, Gold))),
        Ring(new(0, 7.6f, 0), 2.8f, 0.36f, Lemon),
        Pair(Hoop(new(3.5f, 6.2f, 0), 1.25f, 0.38f, Gold)),
        Emblems.Star(new(0, 5.9f, 2.65f), 1.05f, Red), Emblems.Star(new(0, 5.9f, -2.65f), 1.05f, Red),
        Emblems.Star(new(0, 9, 0), 2, Lemon));

    /// <summary>Too tall to jump.</summary>
    [Model(Triangles = 700, Far = 400)]
    public static Shape TrainingCone() => Join(
        Box(new(0, 0.7f, 0), new(5.6f, 0.8f, 4), 0.6f, Orange),
        Paint(Drum(new(0, 1, 0), 16, 4.6f, 1.1f, 0.8f, Orange), Wardrobe.Band(7, 1.3f, White), Wardrobe.Band(12, 1.1f, White)));

    /// <summary>A badger of no team, who makes himself broad.</summary>
    [Model(Triangles = 2400, Far = 1300)]
    public static Figure Defender()
    {
        Vector3 fur = Rgb(0x7C8496), dark = Rgb(0x343445);
        var skull = Paint(Blend(0.8f, Ball(new(0, 14.6f, 0), new(3.4f, 3, 3), White), Ball(new(0, 13.7f, 2.4f), new(1.5f, 1.2f, 1.8f), White)),
            Pair(Ball(new(1.6f, 15.3f, 1.2f), new(0.95f, 3, 3.4f), dark)));
        // All shapes are given in the figure's space, not from their part's joint: this joint is
        // at height 12 and the skull's middle at 14.6.
        var head = new Part("Head", new(0, 12, 0), Join(
            skull, Pair(Ball(new(2.7f, 17, -0.2f), new(1, 1, 0.6f), dark)), Sphere(new(0, 14.2f, 4.1f), 0.62f, Ink),
            Faces.Eyes(skull, 1.45f, 15.1f, 0.95f, Brown)));
        var arm = new Part("Arm", new(3.2f, 10.8f, 0), Join(
            Limb(new(3, 10.8f, 0), new(4.8f, 9.8f, 0.3f), 1.4f, 1.25f, Purple), Limb(new(4.8f, 9.8f, 0.3f), new(6, 8.4f, 1.2f), 1.05f, 1.2f, fur)));
        var body = new Part("Body", new(0, 5, 0),
            Paint(Ball(new(0, 8.4f, 0), new(4.1f, 4.3f, 3.2f), Purple), Wardrobe.Band(7.2f, 0.7f, Lemon), Wardrobe.Band(9.6f, 0.7f, Lemon)),
            [head, .. Part.Both(arm)]);
        // The legs belong to the hips, not to the body, so they stand still while the body sways.
        var legs = Join(Ball(new(0, 5, 0), new(3.8f, 2, 2.9f), White), Pair(Join(
            Limb(new(2, 4, 0), new(2.9f, 1.4f, 0), 1.5f, 1.1f, Purple), Ball(new(3.1f, 0.9f, 0.7f), new(1.4f, 1, 2.1f), dark))));
        // The head hangs on the body, so its tilt of -9 cancels the body's 9 and keeps it upright.
        // The mirrored pose comes at 0.45, half of the loop, which gives both sides equal time.
        var lean = new Pose().Tilt("Body", 9).Tilt("Head", -9).Spread("ArmRight", 40).Spread("ArmLeft", 6);
        return new(new Part("Hips", Vector3.Zero, legs, body)) { Motions = [new("Idle", 0.9f, (0, lean), (0.45f, lean.Mirrored())) { Loops = true }] };
    }
}
