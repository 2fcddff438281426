/*
 * Builds the models for the fight with Sawrick: his machines, his balloons, the fighter himself, a
 * hoarding, and what is thrown or picked up. The methods join and paint simple solids into shapes.
 * Where something must move, the shapes become named parts, each with a pivot, and clips list
 * poses by time. A pose finds its part by name alone, so parts and poses must be renamed together.
 */
using Scamper.Studio.Cast;
using static Scamper.Studio.Hazards.Gear;
using static Scamper.Studio.Obstacles.Paints;
using static Scamper.Studio.Shapes;

namespace Scamper.Studio.Hazards;

/// <summary>Sawrick's three contraptions, and what he throws from them. They are seen from 350 units and more, so all is big and plain.</summary>
static class BossMachines
{
    /// <summary>A pedal flyer with bat's wings. Sawrick stands on its origin.</summary>
    [Model(Triangles = 2600)]
    public static Figure PedalFlyer()
    {
        // The layer spans y 6 to 30 and so cuts the ball off at 6. There the ball measures about
        // 14.4 by 16.3, and the ring of 14.2, stretched to 16 along z, follows that edge.
        var hull = Join(
            Paint(Cut(Ball(new(0, 2, 0), new(15, 14, 17), Copper), Layer(18, 12, Wood)), Layer(-2, 1.2f, Brass)),
            Stretched(new(1, 1, 1.13f), Vector3.Zero, Ring(new(0, 6, 0), 14.2f, 1.4f, Brass)),
            Pair(Tube(new(8, 1.4f, 14), 2.8f, 1.4f, Rgb(0xFFF6B8))), Pair(Limb(new(7, -8, 0), new(10, -16, 0), 1, 1, Steel)),
            Pair(Roller(new(10, -17, 0), 4, 1.3f, 1, Dark)));
        // Only the +x wing is modelled, and Part.Both makes the pair. The two spheres reach up to
        // y 3 and 4 and bite scallops out of the lower edge.
        var wing = Join(
            Paint(Cut(Ball(new(30, 8, -3), new(21, 9, 1.2f), Violet), Join(Sphere(new(24, -4, -3), 7, Violet), Sphere(new(38, -3, -3), 7, Violet))),
                Band(31, 1.6f, Rgb(0xC7A4FF)), Band(43, 1.6f, Rgb(0xC7A4FF))),
            Rope(1.1f, Brass, new(12, 5, -3), new(22, 16.4f, -3), new(38, 16.4f, -3), new(51, 9, -3)));
        var propeller = Join(Sphere(new(0, -3, 18), 2.4f, Red), Ball(new(0, -3, 18), new(12, 2, 0.7f), Rgb(0xFFF1DC)));
        return new(new Part("Body", Vector3.Zero, hull, [new("Propeller", new(0, -3, 18), propeller), .. Part.Both(new("Wing", new(12, 5, -3), wing))]))
        {
            Motions =
            [
                new("Idle", 0.8f, [.. Enumerable.Range(0, 9).Select(i => (i * 0.1f, Beat(i)))]) { Loops = true, Sinks = true },
                new("FallOff", 1.1f, (0, new Pose()), (0.2f, new Pose().Lift("Body", 8).Spread("Wing", 50).Tilt("Body", -14)),
                    (0.6f, new Pose().Move("Body", 26, -8, 0).Spread("Wing", 75).Tilt("Body", 60)),
                    (1.1f, new Pose().Move("Body", 80, -70, 0).Spread("Wing", 80).Tilt("Body", 220)))
                { Sinks = true, Holds = true },
            ],
        };

        // Key i of the idle loop, from 0 to 8. Key 8 must look like key 0 or the loop would jump:
        // 8 * 135 is three whole turns, and the sine has run one full period. The body sinks while
        // the wings spread, as their signs are opposite.
        static Pose Beat(int i) =>
            new Pose().Tilt("Propeller", i * 135).Spread("Wing", 16 * MathF.Sin(i * MathF.PI / 4)).Lift("Body", -1.5f * MathF.Sin(i * MathF.PI / 4));
    }

    /// <summary>A jalopy that drives away from the runner. Sawrick stands on its back, 17 up.</summary>
    [Model(Triangles = 2800)]
    public static Figure Jalopy()
    {
        var body = Join(
            Paint(Box(new(0, 16, 0), new(19, 8, 28), 4, Violet), Layer(17, 1.2f, Brass)), Box(new(0, 28, 16), new(16, 10, 9), 4, Rgb(0x4D2C8A)),
            Pair(Tube(new(13, 15, -28), 3.2f, 1.2f, Red)), Box(new(0, 13, -28), new(6, 2.6f, 1), 0.6f, White),
            Limb(new(-19, 8, -28), new(19, 7, -28), 1.9f, 1.9f, Steel),
            Pair(Rope(2, Copper, new(17, 20, -12), new(25, 26, -14), new(27, 42, -16))), Pair(Drum(new(27, 40, -16), 6, 2.2f, 4.6f, 0.6f, Brass)));
        // An axle's hub is as high as its radius, so the wheels of 9 and of 12 both touch the
        // ground at 0. The clips don't roll them.
        return new(new Part("Body", Vector3.Zero, body), Axle("WheelFront", 18, 9, 22), Axle("WheelBack", -16, 12, 23))
        {
            Motions =
            [
                Cycle("Idle", 0.4f, new Pose().Tilt("Body", 1.5f), new Pose().Lift("Body", 1.2f).Tilt("Body", -1.5f)),
                new("Turn", 1.3f, (0, Skid(45, 0)), (0.4f, Skid(32, -14)), (0.9f, Skid(-10, 6)), (1.3f, new Pose())),
            ],
        };

        // The wheels are parts beside Body, not under it, so they need the same twist or they
        // would point straight on while the body turns. They get no lean, which keeps them flat on
        // the road.
        static Pose Skid(float turn, float lean) => new Pose().Twist("Body", turn).Tilt("Body", lean).Twist("WheelFront", turn).Twist("WheelBack", turn);
    }

    /// <summary>A flying boiler with a face, two rotors and a bomb hatch. Sawrick stands on its top, 78 up.</summary>
    [Model(Triangles = 3200)]
    public static Figure MountainMachine()
    {
        // The pale lenses end at z 34.4 and the brass rims at 33, so the eyes stand out of their
        // frames. The cone is built upright and then turned by 90 degrees to lie along z as a
        // nose.
        var hull = Join(
            Paint(Ball(new(0, 48, 0), new(44, 32, 34), Violet), Layer(34, 2.4f, Brass), Layer(68, 2, Brass), Box(new(0, 27, 30), new(20, 3.6f, 20), 2, Dark)),
            Pair(Tube(new(17, 52, 29), 10, 4, Brass)), Pair(Tube(new(17, 52, 31), 7.4f, 3.4f, Rgb(0xFFF6B8))),
            Pair(Limb(new(6, 60, 34), new(28, 66, 27), 2.6f, 2.2f, Dark)),
            Turned(new(90, 0, 0), new(0, 41, 30), Drum(new(0, 41, 30), 20, 7, 0.8f, 0.5f, Steel)), Drum(new(0, 10, 0), 12, 13, 17, 1.5f, Copper),
            Ring(new(0, 80, 0), 14, 2.4f, Brass),
            Pair(Rope(4, Copper, new(40, 48, 0), new(66, 52, 0), new(70, 76, 0))));
        var rotor = Join(Sphere(new(70, 80, 0), 5, Red), Ball(new(70, 80, 0), new(32, 3.4f, 7), Rgb(0xFFF1DC)));
        // The rotors hang under Body and so follow its tilt, which turns about the middle of the
        // boiler. Each spins about its own hub at x 70; with blades 32 long it comes no nearer to
        // the middle than 38.
        return new(new Part("Body", new(0, 48, 0), hull, Part.Both(new("Rotor", new(70, 80, 0), rotor))))
        {
            // Sixteen steps of 90 degrees make four whole turns, and the sine closes after the
            // same sixteen, so the loop has no seam.
            Motions =
            [
                new("Idle", 1.6f, [.. Enumerable.Range(0, 17).Select(i =>
                    (i * 0.1f, new Pose().Twist("Rotor", i * 90).Tilt("Body", 3 * MathF.Sin(i * MathF.PI / 8))))]) { Loops = true, Sinks = true },
            ],
        };
    }

    /// <summary>Six balloons, one for each wound that he can take.</summary>
    [Model(Triangles = 1900, Far = 1200)]
    public static Figure BossBalloons()
    {
        Vector3[] colours = [Red, Yellow, Rgb(0x3FC8F0), Rgb(0xFF6FB5), Green, Orange];
        return new([.. colours.Select((colour, i) => Balloon(i, colour))])
        {
            Motions = [Cycle("Idle", 1.6f, Sway(3), Sway(-3)) with { Sinks = true }],
        };

        // The sign alternates with i and the angle shrinks by 21 for each pair: -66, 66, -45, 45,
        // -24, 24 degrees. The string of 44 thus ends about 18, 31 and 40 up. The pivot is where
        // the strings meet, so a tilt swings string and balloon together.
        static Part Balloon(int i, Vector3 colour)
        {
            // The outer ones go first. None is above his head, where the HUD would hide it.
            var top = Maths.Euler(0, 0, (i % 2 * 2 - 1) * (66 - i / 2 * 21)).Turn(new(0, 44, 0));
            return new($"Balloon{i + 1}", Vector3.Zero, Join(Limb(Vector3.Zero, top, 0.7f, 0.7f, White), Ball(top, new(7, 8.2f, 7), colour)));
        }

        // Names count from 1, as in Balloon. The factor runs 1.4, 1.8, 1 and repeats, so with 3
        // degrees neighbours swing by 4.2, 5.4 and 3 and don't move as one block.
        static Pose Sway(float degrees) => Enumerable.Range(1, 6).Aggregate(new Pose(), (pose, i) => pose.Tilt($"Balloon{i}", degrees * (1 + i % 3 * 0.4f)));
    }

    /// <summary>Sawrick with the clips of a fight. He winds up for half a second before he lets go.</summary>
    [Model(Triangles = 3600)]
    public static Figure BossSawrick()
    {
        Pose ready = new Pose().Arms(25, 50, 20), cheer = new Pose().Arms(0, 10, 120).Nod("Head", -18).Stretch("Body", 0.1f);
        var one = Throw("RightBomb", ready, new Pose().RightArm(-20, 10, 125).LeftArm(40, 50).Tilt("Body", -16),
            new Pose().RightArm(70, 0, 10).Nod("Body", 32));
        // The figure keeps its parts, but this list replaces its clips. The throws and the show
        // end in the ready pose, on which FlyIdle is built too.
        return RoleAttribute.Running(Stoats.Sawrick()) with
        {
            Motions =
            [
                Cycle("FlyIdle", 0.6f, ready.With(new Pose().RightLeg(40, 60).Tilt("Body", 5)), ready.With(new Pose().LeftLeg(40, 60).Tilt("Body", -5))),
                one, one.Mirrored("LeftBomb"),
                Throw("DoubleBomb", ready, cheer.With(new Pose().Nod("Body", -16)), new Pose().Arms(70, 0, 30).Nod("Body", 36)),
                new("CityBossShow", 2.6f, (0, ready.With(new Pose().Nod("Body", 40))), (0.6f, cheer), (0.9f, cheer.With(new Pose().Tilt("Body", 14))),
                    (1.3f, cheer.With(new Pose().Tilt("Body", -14))), (1.8f, cheer), (2.6f, ready)),
            ],
        };

        // The wound pose stands at both 0.2 and 0.4, which holds it still as a warning; the swing
        // then takes only 0.15. Whatever launches the bomb has to agree with the thrown pose at
        // 0.55.
        static Motion Throw(string name, Pose ready, Pose wound, Pose thrown) =>
            new(name, 1, (0, ready), (0.2f, wound), (0.4f, wound), (0.55f, thrown), (1, ready));
    }

    /// <summary>A hoarding of six boards between two posts, which fly apart and sink out of sight: none may stay on the road.</summary>
    [Model(Triangles = 2000, Far = 1200)]
    public static Figure Hoarding()
    {
        // The picture is laid out once, in the hoarding's own space. Each board is painted with
        // all of it and shows just the piece that crosses it, so the boards must be painted where
        // they stand.
        Shape[] poster = [Layer(8, 9, Green), Ball(new(-22, 36, 0), new(13, 13, 9), Yellow), Ball(new(22, 22, 0), new(22, 15, 9), Rgb(0x2F9448)),
            Layer(54, 3, Red)];
        // Boards are 17 apart and 16.6 wide, with their middles from -42.5 to 42.5. The outer
        // edges at 50.8 just meet the posts, which are 2.2 thick around 53.
        var boards = Enumerable.Range(0, 6).Select(i => (Name: $"Board{i}", Middle: new Vector3(i * 17 - 42.5f, 29, 0))).ToList();
        var posts = new[] { -53f, 53 }.Select((x, i) => (Name: $"Post{i}", Middle: new Vector3(x, 26, 0))).ToList();
        return new([.. posts.Select(post => new Part(post.Name, post.Middle, Limb(post.Middle - new Vector3(0, 32, 0), post.Middle + new Vector3(0, 32, 0), 2.2f, 2.2f, Wood))),
            .. boards.Select(board => new Part(board.Name, board.Middle, Paint(Box(board.Middle, new(8.3f, 27, 1.2f), 0.6f, Glass), poster)))])
        {
            // At -70 the middles lie 41 and 44 below the road. A board reaches about 28 from its
            // middle and a post about 34, so nothing shows at any angle. A smaller drop could
            // leave corners on the road.
            Motions = [new("Burst", 1.3f, (0, new Pose()), (0.5f, Flown(0.6f, 34)), (1.3f, Flown(1, -70))) { Sinks = true,
                Holds = true }],
        };

        // Pieces fly outwards by their x, and the inner ones go furthest ahead: at full share a
        // board at 8.5 moves 23 forward, one at 42.5 only 12. The height isn't scaled by the
        // share.
        Pose Flown(float share, float height) => boards.Concat(posts).Aggregate(new Pose(), (pose, board) =>
            pose.Move(board.Name, board.Middle.X * share * 0.7f, height, share * (26 - MathF.Abs(board.Middle.X) / 3)).Nod(board.Name, share * 270)
                .Twist(board.Name, board.Middle.X * share));
    }

    /// <summary>Black and round, with a lit fuse: nothing else in the game looks like it.</summary>
    [Model(Triangles = 800, Far = 600)]
    public static Figure BossBomb() => new(new Part("Body", Vector3.Zero, Join(
        Paint(Sphere(new(0, 4.8f, 0), 4.8f, Rgb(0x26222F)), Layer(4.8f, 0.9f, Red), Sphere(new(-1.8f, 7.6f, 3.2f), 1, White)),
        Drum(new(0, 9, 0), 1.6f, 1.5f, 1.5f, 0.3f, Steel),
        Rope(0.4f, PaleWood, new(0, 10.4f, 0), new(0.5f, 11.8f, 0), new(1.6f, 12.2f, 0)), Sphere(new(2, 12.4f, 0), 1.1f, Orange))))
    {
        // Show grows from squashed to the rest pose. The pivot is the lowest point of the ball, so
        // the tilts in Move rock it where it touches the ground.
        Motions =
        [
            new("Show", 0.3f, (0, new Pose().Stretch("Body", -0.4f)), (0.3f, new Pose())),
            Cycle("Move", 0.34f, new Pose().Stretch("Body", -0.12f).Tilt("Body", 9), new Pose().Lift("Body", 1.4f).Stretch("Body", 0.1f).Tilt("Body", -9)),
        ],
    };

    /// <summary>A fat rocket around its origin.</summary>
    [Model(Triangles = 700)]
    public static Shape BossBullet() => Join(
        Paint(Limb(new(0, 0, -4), new(0, 0, 3), 3.2f, 4, Rgb(0x26222F)), Box(new(0, 0, 8), new(6, 6, 2.4f), 0, Red)), Eyes(new(1.8f, 1.6f, 5.8f), 1),
        Box(new(0, 0, -5), new(6, 0.5f, 1.8f), 0.4f, Red), Box(new(0, 1, -5), new(0.5f, 4.6f, 1.8f), 0.4f, Red));

    /// <summary>A golden mallet around its origin: the thing to pick up.</summary>
    [Model(Triangles = 1000, Far = 600)]
    public static Shape BossWeapon() => Turned(new(0, 0, -25), Vector3.Zero, Join(
        Limb(new(0, -6, 0), new(0, 2, 0), 0.9f, 0.9f, White), Paint(Roller(new(0, 3.4f, 0), 3.2f, 5, 1, Rgb(0xFFD21F)), Pair(Band(3, 0.6f, Green)))));
}
