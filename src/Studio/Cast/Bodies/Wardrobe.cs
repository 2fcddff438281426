using static Scamper.Studio.Shapes;

namespace Scamper.Studio.Cast;

/// <summary>Parts and pieces of clothing that several roles have.</summary>
static class Wardrobe
{
    /// <summary>The point below a foot on which a template stands a running shoe, with the shoe that the role wears until then.</summary>
    public static Part Sole(float x, Shape shoe) => new("Sole", new(x, 0, 0), null, new Part("Shoe", new(x, 0, 0), shoe));

    /// <summary>A tail of three links that swing ever more freely.</summary>
    public static Part Tail((Vector3 Joint, Shape Clay) root, (Vector3 Joint, Shape Clay) middle, (Vector3 Joint, Shape Clay) end) =>
        new("Tail", root.Joint, root.Clay,
            new Part("TailMiddle", middle.Joint, middle.Clay, new Part("TailEnd", end.Joint, end.Clay) { Loose = 4 }) { Loose = 5 })
        { Loose = 6 };

    /// <summary>A strip of cloth of two links that hangs from a knot at the back and flies in the wind.</summary>
    /// <param name="aside">How far to the right its middle hangs.</param>
    public static Part Ribbon(string name, Vector3 knot, float aside, float length, float width, Vector3 colour)
    {
        Vector3 middle = knot + new Vector3(aside, -0.85f, -0.75f), end = middle + new Vector3(aside, -1.1f, -0.5f) * length;
        return new(name, knot, Cloth(knot, middle, width * 0.6f, width),
            new Part($"{name}End", middle, Cloth(middle, end, width, width * 1.25f)) { Loose = 2.6f })
        { Loose = 3.2f };

        Shape Cloth(Vector3 from, Vector3 to, float first, float last) =>
            Stretched(new(1, 1, 0.5f), from, Limb(from, from + (to - from) * new Vector3(1, 1, 2), first, last, colour));
    }

    /// <summary>A scarf round a neck of the fox's size, with a long and a short end.</summary>
    public static Part WithScarf(this Part hips, Vector3 colour) => hips
        .Wearing("Body", Blend(0.2f, Collar(colour), Ball(new(0.1f, 6.3f, -1.6f), new(0.6f, 0.5f, 0.45f), colour)))
        .With("Body", Ribbon("Scarf", new(0.27f, 6.35f, -1.75f), 0.28f, 1, 0.5f, colour))
        .With("Body", Ribbon("ShortScarf", new(-0.17f, 6.35f, -1.75f), -0.18f, 0.6f, 0.5f, colour));

    /// <summary>A roll of cloth round a neck of the fox's size.</summary>
    public static Shape Collar(Vector3 colour) => Ball(new(0, 6.35f, 0), new(1.85f, 0.55f, 1.7f), colour);

    /// <summary>A band that lies close round a head at some height, a little higher at the brow.</summary>
    public static Shape Headband(Shape skull, float y, float halfHeight, Vector3 colour)
    {
        var slab = Turned(new(-12, 0, 0), new(0, y, 0), Box(new(0, y, 0), new(3, halfHeight, 3), 0.05f, colour));
        return new(slab.Bounds, point => new(MathF.Max(skull.At(point).Distance - 0.2f, slab.At(point).Distance), colour));
    }

    /// <summary>A ring round a forearm of the fox's size.</summary>
    public static Shape Cuff(Vector3 colour) => Turned(new(-15, 0, 40), new(2.75f, 4.55f, 0.25f), Ring(new(2.75f, 4.55f, 0.25f), 0.45f, 0.22f, colour));

    /// <summary>An area of paint: an upright stripe from front to back.</summary>
    public static Shape Stripe(float x, float halfWidth, Vector3 colour) => Box(new(x, 7, 0), new(halfWidth, 7, 5), 0.02f, colour);

    /// <summary>An area of paint: a level band all round.</summary>
    public static Shape Band(float y, float halfHeight, Vector3 colour) => Box(new(0, y, 0), new(9, halfHeight, 9), 0.02f, colour);

    /// <summary>Something that a role brings out for his act in the menu.</summary>
    public static Part Prop(Vector3 joint, params Shape[] clay) => new("Prop", joint, Join(clay)) { IsProp = true };
}
