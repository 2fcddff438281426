/*
 * Builds the party pickups as small shapes around the origin, with parts on both sides of zero in
 * height. A builder joins a blended body with a few details in other colours and returns a new
 * Shape. The colours come from the two fields below and from locals, as Paints is not imported
 * here.
 */
using static Scamper.Studio.Shapes;

namespace Scamper.Studio.Pickups;

/// <summary>What runs carry during the winter party. All of it hangs in the air, around its own middle.</summary>
static class PartyPickups
{
    /// <summary>
    /// The eyes of snowman and pig share Ink; scarf, cap, the pig's band and the tie of the bag
    /// share Red.
    /// </summary>
    static readonly Vector3 Ink = Rgb(0x2B3A55), Red = Rgb(0xF2405A);

    [Model(Triangles = 900)]
    public static Shape PartySnowman()
    {
        var snow = Rgb(0xFFFFFF);
        // Belly and head overlap between 0 and 1, and the scarf at 0.55 hides the joint.
        return Join(
            Blend(0.3f, Sphere(new(0, -1.5f, 0), 2.5f, snow), Sphere(new(0, 1.8f, 0), 1.8f, snow)),
            Ring(new(0, 0.55f, 0), 1.55f, 0.5f, Red), Limb(new(0.9f, 0.4f, 1.7f), new(1.3f, -1.2f, 2.3f), 0.45f, 0.45f, Red),
            Limb(new(0, 3.1f, 0), new(0.7f, 4.9f, -0.3f), 1.3f, 0.3f, Red), Sphere(new(0.9f, 5.1f, -0.3f), 0.55f, snow),
            Limb(new(0, 1.7f, 1.6f), new(0, 1.6f, 3), 0.42f, 0.15f, Rgb(0xFF9A2B)), Pair(Sphere(new(0.7f, 2.3f, 1.45f), 0.3f, Ink)));
    }

    [Model(Triangles = 900)]
    public static Shape GoldenPig()
    {
        Vector3 gold = Rgb(0xFFCB2E), snout = Rgb(0xFF9A3C);
        return Join(
            Blend(0.4f, Ball(Vector3.Zero, new(2.8f, 2.6f, 3.1f), gold), Pair(Limb(new(1.5f, 1.9f, 1.1f), new(2.1f, 3.2f, 1.5f), 0.85f, 0.25f, gold)),
                Pair(Leg(1.4f)), Pair(Leg(-1.4f))),
            Ball(new(0, -0.2f, 3), new(1.15f, 0.85f, 0.7f), snout), Pair(Sphere(new(1.2f, 0.95f, 2.5f), 0.34f, Ink)),
            Hoop(new(0, 0, -0.3f), 2.6f, 0.36f, Red), Sphere(new(0, 0.7f, -3.2f), 0.5f, snout));

        // Not static, because it takes gold from the method around it. Pair doubles each call
        // across x, so two values of z give four legs.
        Shape Leg(float z) => Limb(new(1.4f, -1.6f, z), new(1.4f, -2.7f, z), 0.75f, 0.65f, gold);
    }

    [Model(Triangles = 800)]
    public static Shape WateringCan()
    {
        Vector3 blue = Rgb(0x3FA7F0), light = Rgb(0xA8E4FF);
        // The handle is a full hoop from x = 0.4 to 3.6; its inner part disappears in the can.
        return Join(
            Drum(new(0, -2.4f, 0), 4.2f, 2.2f, 1.8f, 0.4f, blue), Ring(new(0, 1.7f, 0), 1.65f, 0.32f, light), Hoop(new(2, 0.2f, 0), 1.6f, 0.38f, light),
            Limb(new(-1.6f, -1.4f, 0), new(-3.7f, 1.3f, 0), 0.65f, 0.42f, blue), Sphere(new(-3.9f, 1.6f, 0), 0.9f, light));
    }

    [Model(Triangles = 800)]
    public static Shape FertiliserBag()
    {
        Vector3 sack = Rgb(0xE0A45E), green = Rgb(0x4FB32F);
        var bag = Blend(0.6f, Box(new(0, -0.8f, 0), new(2.3f, 2.2f, 1.6f), 1.2f, sack), Limb(new(0, 1.4f, 0), new(0, 2.7f, 0), 0.7f, 1.2f, sack));
        // One green ball makes the label on both sides: it is 1.9 deep and the sack 1.6, so 0.3
        // shows in front and behind.
        return Join(bag, Ring(new(0, 1.8f, 0), 1.1f, 0.32f, Red), Ball(new(0, -0.8f, 0), new(1.1f, 1.4f, 1.9f), green));
    }
}
