/*
 * Models the room's fixed furnishings and the flat panes that carry pictures. The bench and the
 * mirror take their places from AtHome, turned into room space by InRoom, while the window hangs
 * at WindowCentre, by which Shell also shades its wall. A frame and its pane are separate models
 * that fit through shared constants: RoomWindow with RoomView, RoomMirror with RoomGlass. The
 * clips find their parts by name, so a name in a pose must match its part.
 */
using static Scamper.Studio.Cast.Dyes;
using static Scamper.Studio.Shapes;

namespace Scamper.Studio.Cast;

/// <summary>What stands and hangs in the leads' home, each thing in its place. It faces the camera, which is at -z.</summary>
static class Furniture
{
    /// <summary>
    /// MirrorShoulder is a height in the room, not above the mirror's foot. The straight sides end
    /// there and the arch begins, so its centre line peaks at 13.6 + 3.7 = 17.3 wherever the foot
    /// is.
    /// </summary>
    const float WindowRadius = 5.4f, MirrorRadius = 3.7f, MirrorShoulder = 13.6f;

    public static Vector3 WindowCentre => new(5.5f, 14.2f, Shell.WallZ);

    /// <summary>The roles' clips count from a role who faces the camera.</summary>
    static Vector3 InRoom(Vector3 place) => place * new Vector3(-1, 1, -1);

    [Model(Triangles = 1400, Far = ModelAttribute.None)]
    public static Shape RoomBench()
    {
        var seat = InRoom(AtHome.Seat) with { X = WindowCentre.X };
        // Moved gets y = 0, so heights in here count from the floor: the plank's top is at seat.Y
        // - 0.55 and the cushions' at seat.Y + 0.07. The legs start at a fixed y = 2 and do not
        // follow a seat that is raised or lowered.
        return Moved(seat with { Y = 0, Z = seat.Z + 0.7f }, Join(
            Box(new(0, seat.Y - 0.95f, 0), new(7.6f, 0.4f, 2), 0.3f, Wood),
            Pair(Paint(Box(new(3.7f, seat.Y - 0.35f, 0), new(3.5f, 0.42f, 1.85f), 0.4f, Rgb(0xF4756B)), Wardrobe.Stripe(1.4f, 0.2f, Cream),
                Wardrobe.Stripe(6, 0.2f, Cream))),
            Pair(Limb(new(6.2f, 2, -1.2f), new(6.7f, 0.4f, -1.5f), 0.55f, 0.42f, Wood)),
            Pair(Limb(new(6.2f, 2, 1.2f), new(6.7f, 0.4f, 1.5f), 0.55f, 0.42f, Wood))));
    }

    /// <summary>The round frame, and curtains that stir in the draught.</summary>
    [Model(Triangles = 3600, Far = ModelAttribute.None)]
    public static Figure RoomWindow()
    {
        var centre = WindowCentre - new Vector3(0, 0, 0.3f);
        var rod = centre + new Vector3(0, WindowRadius + 1.1f, -1.2f);
        var frame = Moved(centre, Join(
            Hoop(Vector3.Zero, WindowRadius, 0.62f, Wood), Hoop(new(0, 0, 0.1f), WindowRadius - 0.6f, 0.25f, Cream),
            Limb(new(-WindowRadius, 0, 0), new(WindowRadius, 0, 0), 0.22f, 0.22f, Cream),
            Limb(new(0, -WindowRadius, 0), new(0, WindowRadius, 0), 0.22f, 0.22f, Cream)));
        var pole = Moved(rod, Join(Limb(new(-8, 0, 0), new(8, 0, 0), 0.26f, 0.26f, Brown), Pair(Sphere(new(8.1f, 0, 0), 0.55f, Gold))));
        var sway = new Pose().Tilt("CurtainRight", 2.2f).Nod("CurtainRight", 3).Tilt("CurtainLeft", 1.2f);
        var back = new Pose().Tilt("CurtainRight", -1).Tilt("CurtainLeft", -2).Nod("CurtainLeft", 4);
        return new(new Part("Frame", centre, Join(frame, pole)), Curtain("CurtainRight", 1), Curtain("CurtainLeft", -1))
        {
            Motions = [new("Stir", 4.4f, (0, sway), (2.2f, back)) { Loops = true }],
        };

        Part Curtain(string name, float side)
        {
            // The four folds start at x = 4 to 7.3, gather to 6.3 to 7.2 at y = -7.5 and spread
            // again to 5.8 to 7.9. The gold ball ties them at 6.75, the middle of the narrow
            // place.
            var folds = Enumerable.Range(0, 4).Select(i => Blend(0.3f,
                Limb(new(4 + i * 1.1f, -0.2f, -0.1f), new(6.3f + i * 0.3f, -7.5f, -0.1f), 0.6f, 0.36f, i % 2 == 0 ? Rgb(0xF4756B) : Rgb(0xFF9C8A)),
                Limb(new(6.3f + i * 0.3f, -7.5f, -0.1f), new(5.8f + i * 0.7f, -12, -0.1f), 0.36f, 0.5f, i % 2 == 0 ? Rgb(0xF4756B) : Rgb(0xFF9C8A))));
            var cloth = Join(Blend(0.25f, [.. folds]), Ball(new(6.75f, -7.5f, -0.1f), new(1.15f, 0.36f, 0.7f), Gold));
            // The cloth is described for the right side and from the rod's middle, so it must be
            // mirrored before it is moved; afterwards it would flip about the room's x = 0 instead
            // of the rod's 5.5. The pivot, 5.6 aside, is near the middle of the upper edge.
            return new(name, rod + new Vector3(5.6f * side, 0, 0), Moved(rod, side > 0 ? cloth : Mirrored(cloth)));
        }
    }

    /// <summary>The pane, for a material whose picture is the view.</summary>
    [Model]
    public static MeshData RoomView() => Pane(WindowCentre - new Vector3(0, WindowRadius, 0.2f), 2 * WindowRadius, WindowRadius, isRound: true);

    [Model(Triangles = 1600, Far = ModelAttribute.None)]
    public static Shape RoomMirror()
    {
        var foot = InRoom(AtHome.Mirror);
        var top = MirrorShoulder - foot.Y;
        // The band ends at the shoulder and takes away the hoop's lower half, so that the two
        // straight limbs can carry on from the arch.
        var arch = Cut(Hoop(new(0, top, 0), MirrorRadius, 0.55f, Gold), Wardrobe.Band(top - 5, 5, Gold));
        return Moved(foot, Join(
            Blend(0.05f, arch, Pair(Limb(new(MirrorRadius, 0, 0), new(MirrorRadius, top, 0), 0.55f, 0.55f, Gold))),
            Box(new(0, -0.75f, -0.2f), new(MirrorRadius + 0.9f, 0.75f, 1), 0.3f, Wood),
            Emblems.Star(new(0, top + MirrorRadius + 0.3f, -0.6f), 1.4f, Lemon), Pair(Sphere(new(MirrorRadius, top, -0.45f), 0.5f, Pink))));
    }

    /// <summary>The glass hides whoever is behind it, so that he seems to have gone in.</summary>
    [Model]
    public static MeshData RoomGlass()
    {
        var foot = InRoom(AtHome.Mirror);
        return Pane(foot, MirrorShoulder + MirrorRadius - foot.Y, MirrorRadius, isRound: false);
    }

    /// <summary>A clock like a little house, with a pendulum. It is described at its own origin.</summary>
    [Model(Triangles = 1200, Far = ModelAttribute.None)]
    public static Figure RoomClock()
    {
        var house = Join(
            Box(Vector3.Zero, new(1.9f, 2, 0.7f), 0.25f, Wood), Disc(new(0, 0, -0.7f), 1.45f, 0.3f, Cream),
            Pair(Turned(new(0, 0, -32), new(0, 3, 0), Box(new(1.4f, 3, -0.1f), new(1.6f, 0.36f, 1), 0.2f, Red))),
            Ball(new(0, 1.9f, 0), new(1.3f, 0.9f, 0.65f), Wood),
            Limb(new(0, 0, -0.9f), new(-0.55f, 0.45f, -0.9f), 0.14f, 0.1f, Ink));
        var hand = new Part("Hand", new(0, 0, -0.95f), Limb(new(0, 0, -0.95f), new(0, 1.1f, -0.95f), 0.13f, 0.08f, Red));
        var pendulum = new Part("Pendulum", new(0, -1, 0),
            Join(Limb(new(0, -1, 0), new(0, -4.2f, 0), 0.12f, 0.12f, Brown), Disc(new(0, -4.4f, 0), 0.7f, 0.35f, Gold)));
        // Thirteen keys make twelve beats of 0.7, which fill the 8.4 exactly. The last key has the
        // pendulum at 16 again and the hand at 360, a whole turn, so the loop has no jump.
        var beats = Enumerable.Range(0, 13).Select(i => (i * 0.7f, new Pose().Tilt("Pendulum", i % 2 == 0 ? 16 : -16).Tilt("Hand", i * 30)));
        return new(new Part("Case", Vector3.Zero, house, hand, pendulum)) { Motions = [new("Tick", 8.4f, [.. beats]) { Loops = true, Sinks = true }] };
    }

    /// <summary>An upright pane with a round top, and a round foot too if it is a window's. A picture fills its bounds.</summary>
    static MeshData Pane(Vector3 foot, float height, float radius, bool isRound)
    {
        var pane = new MeshData().Sheet(1, 20, (u, v) =>
        {
            // The cosine spaces the columns evenly along the arc. At v = 0 a round pane's low and
            // high would both be one radius, a column without height; the clamp to 0.01 leaves
            // about 0.06 of a radius there and hardly narrows the pane.
            var (sin, cos) = MathF.SinCos(Math.Clamp(v, 0.01f, 0.99f) * MathF.PI);
            float low = isRound ? radius * (1 - sin) : 0, high = height - radius * (1 - sin);
            return (foot + new Vector3(-cos * radius, low + (high - low) * u, 0), White);
        });
        pane.Normals.Clear();
        pane.Normals.AddRange(pane.Positions.Select(_ => -Maths.Forward));
        pane.Uvs.AddRange(pane.Positions.Select(point => new Vector2((point.X - foot.X) / radius / 2 + 0.5f, (point.Y - foot.Y) / height)));
        return pane;
    }
}
