/*
 * Models seven pets out of simple clay shapes and lists three model files for each. Files pairs
 * each describing method with an id by its place in All, and Pet turns the description into the
 * hatched figure and the two eggs. The methods build a skull first, because eyes, cheeks and
 * mouths are set on its surface, then hang body and limbs below it. Parts named Wing, Tail and
 * Rotor are moved by PetMoves; clay joined to the body just goes along with it.
 */
using static Scamper.Studio.Cast.Dyes;
using static Scamper.Studio.Cast.Pet;
using static Scamper.Studio.Shapes;

namespace Scamper.Studio.Cast;

/// <summary>The seven pets. Each is baked as Pet + its item id, with its egg and its broken egg.</summary>
static class Pets
{
    const int FirstId = 31;

    /// <summary>
    /// The order is the numbering: Tiger is 31, Squirrel 32, and so on to Foal at 37. Moving or
    /// inserting one renames the files of those after it.
    /// </summary>
    static Func<Pet>[] All => [Tiger, Squirrel, Firefly, Chick, Seal, Rabbit, Foal];

    /// <summary>
    /// The right shoulder. It serves both as the point where a wing's clay starts and as the joint
    /// it beats about, and the two have to agree or the wing would swing loose.
    /// </summary>
    static Vector3 Shoulder => new(0.5f, 1.9f, -0.7f);

    /// <summary>
    /// Each file calls describe() in its own lambda, so making the list models no pet. Index 2, for
    /// example, gives Pet33, Pet33_egg and Pet33_broken from Firefly.
    /// </summary>
    [BakedList]
    public static IEnumerable<Baked> Files() => All.SelectMany((describe, index) => new Baked[]
    {
        new($"models/Pet{FirstId + index}.glb", () => Glb.Sculpt(describe().Hatched, 6000)),
        new($"models/Pet{FirstId + index}_egg.glb", () => Glb.Sculpt(describe().Egg, 2400)),
        new($"models/Pet{FirstId + index}_broken.glb", () => Glb.Sculpt(describe().BrokenEgg, 7000)),
    });

    /// <summary>风翼白虎, a white tiger cub with wings.</summary>
    static Pet Tiger()
    {
        // The stripes are thin but very deep: the middle one is 0.16 wide and reaches 2.4 to front
        // and back, past both ends of the skull, so it runs over the whole crown.
        var skull = Paint(Skull(White),
            Ball(new(0, 4.5f, 0), new(0.16f, 0.7f, 2.4f), Charcoal), Pair(Ball(new(0.5f, 4.55f, 0), new(0.12f, 0.5f, 2.2f), Charcoal)),
            Pair(Ball(new(1.6f, 3.55f, 0), new(0.5f, 0.12f, 1.6f), Charcoal)), Pair(Ball(new(1.7f, 3.15f, 0), new(0.42f, 0.1f, 1.4f), Charcoal)));
        var tail = Paint(Rope(0.24f, White, new(0, 1, -1), new(0.2f, 1, -1.9f), new(0.6f, 1.7f, -2.3f)), Sphere(new(0.65f, 1.85f, -2.3f), 0.45f, Charcoal));
        return new(HeadOf(skull, Join(Muzzle(skull, Pink), RoundEars(Charcoal, Blush))),
            Paint(Cub(White, White), Wardrobe.Band(1.55f, 0.09f, Charcoal), Ball(new(0, 1.1f, -1), new(1.3f, 0.1f, 1), Charcoal),
                Ball(new(0, 1.3f, 1), new(0.7f, 0.8f, 0.8f), Cream)),
            [.. Wings(Shoulder, Wing(Shoulder, 2.3f, Rgb(0xDDF3FF), Sky)), Tail(tail)])
        { Shell = White, Spots = Sky };
    }

    /// <summary>豆豆, a squirrel with a coin, below a propeller of leaves.</summary>
    static Pet Squirrel()
    {
        Vector3 fur = Rgb(0xD0742E), hub = new(0, 5.4f, 0.1f);
        var skull = Paint(Skull(fur), Ball(new(0, 2.6f, 1.3f), new(1.1f, 0.6f, 1), Cream));
        var ears = Pair(Paint(Limb(new(0.9f, 4.2f, 0.1f), new(1.25f, 5, 0.1f), 0.45f, 0.14f, fur), Sphere(new(1.05f, 4.6f, 0.5f), 0.28f, Cream)));
        // Each leaf is 0.95 long either way from its middle at x 0.95, so its inner end meets the
        // hub. The hub is also the joint, which keeps the propeller turning in place, and as a
        // part of the head it follows every nod.
        var rotor = new Part("Rotor", hub,
            Join(Limb(hub with { Y = 4.5f }, hub, 0.1f, 0.14f, Brown), Pair(Ball(hub with { X = 0.95f }, new(0.95f, 0.12f, 0.42f), Green))));
        // Both limbs have the same point and the same thickness of 0.85 where they meet, so the
        // tail swells without a step.
        var tail = Paint(Blend(0.3f, Limb(new(0, 1, -1), new(0, 2.2f, -2.1f), 0.4f, 0.85f, fur),
            Limb(new(0, 2.2f, -2.1f), new(0.3f, 3.5f, -2.4f), 0.85f, 0.95f, fur)),
            Ball(new(0.1f, 2.9f, -3.2f), new(0.42f, 1.5f, 0.9f), Straw));
        // The star sits 0.13 in front of the coin's middle, half of the coin's 0.26, and so lies
        // on its face.
        return new(HeadOf(skull, Join(Muzzle(skull, Ink), ears, Box(Front(skull, 0, 2.55f), new(0.16f, 0.15f, 0.08f), 0.05f, White)), rotor),
            Join(Cub(fur, fur), Disc(new(0, 1.5f, 1.25f), 0.62f, 0.26f, Gold), Emblems.Star(new(0, 1.5f, 1.38f), 0.38f, Cream)), Tail(tail))
        { Shell = Rgb(0xFFE0B0), Spots = fur };
    }

    /// <summary>闪闪, a firefly.</summary>
    static Pet Firefly()
    {
        var blue = Rgb(0x7078E6);
        var skull = Skull(blue);
        var feelers = Pair(Join(Rope(0.1f, Plum, new(0.5f, 4.4f, 0.3f), new(0.7f, 5, 0.4f), new(1.1f, 5.3f, 0.5f)),
            Sphere(new(1.2f, 5.35f, 0.5f), 0.28f, Lemon)));
        var lamp = Paint(Ball(new(0, 1, -0.5f), new(1.05f, 1.05f, 1.25f), Lemon), Wardrobe.Band(1.25f, 0.11f, Gold), Wardrobe.Band(0.65f, 0.11f, Gold));
        // Both blades begin at or just inside the shoulder and are turned about it, so tilting
        // them does not pull them off the joint.
        var wing = Turned(new(0, 12, 22), Shoulder, Blend(0.1f,
            Ball(Shoulder + new Vector3(1.3f, 0.1f, 0), new(1.35f, 0.6f, 0.14f), Rgb(0xC8F0FF)),
            Ball(Shoulder + new Vector3(0.8f, -0.6f, 0), new(0.8f, 0.4f, 0.14f), Rgb(0xC8F0FF))));
        return new(HeadOf(skull, Join(Faces.Smile(skull, 0, 2.8f, 0.32f, 0.14f), feelers)),
            Join(Sphere(new(0, 1.85f, 0), 0.75f, Plum), lamp, Pair(Limb(new(0.5f, 1.9f, 0.4f), new(0.9f, 1.5f, 0.9f), 0.18f, 0.22f, blue))),
                Wings(Shoulder, wing))
        { Shell = blue, Spots = Lemon };
    }

    /// <summary>云端小柯, a chick on a cloud.</summary>
    static Pet Chick()
    {
        var down = Rgb(0xFFDC4A);
        var skull = Skull(down);
        // The outer feathers are shorter: at x 0.4 the tip is at 5.0, against 5.2 in the middle.
        var tuft = Blend(0.1f, [.. new[] { -0.4f, 0,
            0.4f }.Select(x => Limb(new(0, 4.5f, 0.2f), new(x, 5.2f - MathF.Abs(x) * 0.5f, 0.3f), 0.14f, 0.2f, Gold))]);
        // Puffs alternate between 0.62 and 0.76 in size. As there are seven, the first and last
        // are neighbours and both small.
        var cloud = Faded(Blend(0.25f, [Ball(new(0, 0.6f, 0), new(1.7f, 0.6f, 1.5f), White),
            .. Circle(7, 1.5f).Select((at, i) => Sphere(at with { Y = 0.7f }, 0.62f + i % 2 * 0.14f, White))]),
            Rgb(0xCBE4FF), White);
        return new(HeadOf(skull, Join(tuft, Ball(Front(skull, 0, 2.95f), new(0.4f, 0.24f, 0.42f), Orange))),
            Join(Ball(new(0, 1.7f, 0), new(1.15f, 1, 1.1f), down), Limb(new(0, 1.6f, -0.9f), new(0, 2.1f, -1.5f), 0.4f, 0.14f, Gold), cloud),
            Wings(new(0.9f, 1.9f, 0), Wing(new(0.9f, 1.9f, 0), 1.2f, down, Gold)))
        { Shell = Rgb(0xFFF3B8), Spots = Orange };
    }

    /// <summary>泡泡, a seal pup. The template puts him in his bubble.</summary>
    static Pet Seal()
    {
        var grey = Rgb(0xC4D2E6);
        var skull = Skull(grey);
        // Nose and cheeks are placed from this point on the skull, so they follow if the skull
        // changes.
        var snout = Front(skull, 0, 2.85f);
        var body = Blend(0.3f, Limb(new(0, 1.7f, 0), new(0, 1, -1.5f), 1.15f, 0.45f, grey), Pair(Ball(new(0.45f, 1.15f, -2), new(0.55f, 0.2f, 0.5f), grey)));
        // The flippers go in as wings, which makes the common wing beat row them.
        return new(HeadOf(skull, Join(Pair(Ball(snout + new Vector3(0.26f, -0.08f, 0), new(0.36f, 0.27f, 0.26f), White)),
            Ball(snout + new Vector3(0, 0.18f, 0.15f), new(0.22f, 0.15f, 0.15f), Ink))),
            Paint(body, Ball(new(0, 1.3f, 0.8f), new(0.8f, 0.9f, 0.8f), White)),
            Wings(new(0.9f, 1.7f, 0.2f), Turned(new(0, 0, -25), new(0.9f, 1.7f, 0.2f), Ball(new(1.5f, 1.7f, 0.2f), new(0.8f, 0.22f, 0.45f), Rgb(0xA5B6D0)))))
        { Shell = Rgb(0xCDEFFF), Spots = Blue };
    }

    /// <summary>雪球, a snow hare who rides a snowflake.</summary>
    static Pet Rabbit()
    {
        var skull = Skull(White);
        // An ear is a part of its own, with the joint at its root and the slant turned about that
        // same point. Only the right one is modelled; Part.Both adds the left.
        var ear = new Part("Ear", new(0.6f, 4.4f, 0), Turned(new(0, 0, -12), new(0.6f, 4.4f, 0),
            Paint(Ball(new(0.6f, 5.3f, 0), new(0.46f, 1.15f, 0.28f), White), Ball(new(0.6f, 5.35f, 0.3f), new(0.26f, 0.85f, 0.3f), Blush)))) { Loose = 4 };
        var ice = Rgb(0x9ADFFF);
        // Six arms from the middle, each with a knob 0.72 of the way out, about 1.37 from the
        // centre. Knobs are raised by the same 0.1 as the arms.
        var flake = Blend(0.1f, [.. Circle(6, 1.9f).SelectMany(tip => new[] { Limb(new(0, 0.1f, 0), tip with { Y = 0.1f }, 0.3f, 0.16f, ice),
            Ball(tip * 0.72f + new Vector3(0, 0.1f, 0), new(0.42f, 0.17f, 0.42f), ice) })]);
        // The part called Tail is the loose end of the scarf, so that it flutters in flight. The
        // hare's real tail is the white ball in the body and keeps still.
        return new(HeadOf(skull, Muzzle(skull, Pink), Part.Both(ear)),
            Join(Cub(White, White), Ring(new(0, 2.05f, 0.1f), 0.85f, 0.3f, Blue), Sphere(new(0, 0.9f, -1.15f), 0.42f, White), flake),
            Tail(Limb(new(0.4f, 2.05f, -0.8f), new(1, 1.5f, -1.8f), 0.24f, 0.34f, Blue)))
        { Shell = Rgb(0xF2FAFF), Spots = Pink };
    }

    /// <summary>金翼天马, a foal with golden wings. Grown, he has a long mane, a saddle cloth and a second pair of wings.</summary>
    static Pet Foal()
    {
        var coat = Rgb(0xFFDDAE);
        // Not from Skull, since a foal needs a long nose: the second ball reaches forward to z
        // 2.1.
        var skull = Paint(Blend(0.4f, Ball(new(0, 3.4f, 0.2f), new(1.4f, 1.3f, 1.3f), coat), Ball(new(0, 2.7f, 1.2f), new(0.9f, 0.68f, 0.9f), coat)),
            Sphere(new(0, 2.5f, 2.3f), 1.05f, Rgb(0xFFF6E8)));
        var mane = Blend(0.15f, Limb(new(0.25f, 4.25f, 1.1f), new(0, 4.7f, 0.3f), 0.3f, 0.5f, Pink), Limb(new(0, 4.65f, 0), new(0, 4, -1), 0.5f, 0.5f, Pink),
            Sphere(new(0, 3.2f, -1.15f), 0.45f, Sky));
        var features = Join(mane, Pair(Limb(new(0.8f, 4.3f, 0.1f), new(1.1f, 5.1f, 0.1f), 0.36f, 0.12f, coat)),
            Pair(Sphere(Front(skull, 0.3f, 2.85f), 0.08f, Brown)), Faces.Smile(skull, 0, 2.45f, 0.3f, 0.1f));
        // The legs end at about 0.03 above the origin, so a gold band at height 0 colours the
        // hooves.
        var body = Paint(Blend(0.2f, Limb(new(0, 1.65f, 0.2f), new(0, 1.55f, -0.9f), 0.85f, 0.8f, coat),
            Pair(Limb(new(0.45f, 1.3f, 0.4f), new(0.5f, 0.35f, 0.7f), 0.34f, 0.32f, coat)),
            Pair(Limb(new(0.45f, 1.3f, -1), new(0.5f, 0.35f, -1.3f), 0.36f, 0.32f, coat))), Wardrobe.Band(0, 0.45f, Gold));
        Vector3[] rainbow = [Pink, Lemon, Lime, Sky];
        return new(HeadOf(skull, features), body,
            [.. Wings(Shoulder, Wing(Shoulder, 2.4f, Gold, Lemon)), Tail(Limb(new(0, 1.9f, -1.7f), new(0, 1.1f, -2.4f), 0.24f, 0.42f, Sky))])
        {
            // All of this is one piece of clay, so the second wings do not beat. The saddle cloth
            // is 0.98 wide to lie outside a back 0.8 to 0.85 thick. The strands of the mane fan
            // out downward: the first ends at height 4.1 and the fourth at 2.0, on the other side.
            Shell = Gold, Spots = Pink,
            Grown = Join(
            [
                Pair(Turned(new(0, 20, 28), Shoulder, Wing(Shoulder - new Vector3(0, 0, 0.4f), 3.1f, White, Gold))), Ring(new(0, 5.7f, 0), 0.8f, 0.14f, Lemon),
                Ball(new(0, 1.75f, -0.6f), new(0.98f, 0.8f, 0.6f), Purple),
                .. rainbow.Select((colour, i) => Limb(new(0, 3.9f - i * 0.45f, -1.1f), new(0.3f - i * 0.2f, 4.1f - i * 0.7f, -2.9f), 0.4f, 0.14f, colour)),
            ]),
        };
    }

    /// <summary>The body of a cub that sits in the air.</summary>
    static Shape Cub(Vector3 fur, Vector3 paws) => Blend(0.15f,
        Ball(new(0, 1.35f, 0), new(1.02f, 1.05f, 0.98f), fur),
        Pair(Limb(new(0.75f, 1.8f, 0.4f), new(0.65f, 1.45f, 1.05f), 0.3f, 0.3f, paws)),
        Pair(Ball(new(0.62f, 0.5f, 0.55f), new(0.38f, 0.36f, 0.58f), paws)));

    /// <summary>
    /// One small smile right of the middle, mirrored by Pair, makes the two curves of an animal's
    /// mouth below the nose.
    /// </summary>
    static Shape Muzzle(Shape skull, Vector3 nose) =>
        Join(Ball(Front(skull, 0, 3.02f), new(0.19f, 0.14f, 0.14f), nose), Pair(Faces.Smile(skull, 0.19f, 2.72f, 0.19f, 0.1f)));

    /// <summary>
    /// The inner ball reaches back from 0.42 by 0.32, just to the middle of the ear, so the back
    /// keeps the outside colour.
    /// </summary>
    static Shape RoundEars(Vector3 outside, Vector3 inside) =>
        Pair(Paint(Ball(new(1.1f, 4.45f, 0.1f), new(0.52f, 0.52f, 0.28f), outside), Sphere(new(1.1f, 4.45f, 0.42f), 0.32f, inside)));

    /// <summary>
    /// The joint is the same for every pet, so the clay should start close to it; the wing beat
    /// twists this part by 10 degrees either way.
    /// </summary>
    static Part Tail(Shape clay) => new("Tail", new(0, 1.3f, -0.9f), clay);
}
