using static Scamper.Studio.Shapes;

namespace Scamper.Studio.Cast;

/// <summary>A pet, about 5 high above its origin and facing +z. All have one build, so that they share their moves and fit their eggs.</summary>
/// <param name="Head">A part made by <see cref="HeadOf"/>. It also looks out of the broken egg.</param>
/// <param name="Body">Its clay below the head, with whatever carries it.</param>
/// <param name="Limbs">Wings, tails and the like.</param>
sealed record Pet(Part Head, Shape Body, params Part[] Limbs)
{
    /// <summary>The point about which a pet rolls.</summary>
    public static Vector3 Middle => new(0, 2.3f, 0);

    public required Vector3 Shell { get; init; }
    public required Vector3 Spots { get; init; }

    /// <summary>What the pet gains when it has grown. The template keeps it inactive until then.</summary>
    public Shape? Grown { get; init; }

    public static Shape Skull(Vector3 colour) =>
        Blend(0.4f, Ball(new(0, 3.35f, 0.2f), new(1.5f, 1.35f, 1.3f), colour), Ball(new(0, 2.9f, 0.4f), new(1.55f, 0.85f, 1.15f), colour));

    /// <summary>A head with large dark eyes and red cheeks.</summary>
    public static Part HeadOf(Shape skull, Shape features, params Part[] parts)
    {
        var eye = Front(skull, 0.66f, 3.4f) - new Vector3(0, 0, 0.08f);
        var eyes = Pair(Paint(Ball(eye, new(0.3f, 0.38f, 0.2f), Dyes.Ink), Ball(eye + new Vector3(-0.07f, 0.14f, 0.1f), new(0.11f, 0.13f, 0.3f), Dyes.White)));
        var cheeks = Pair(Ball(Front(skull, 1.08f, 2.88f), new(0.3f, 0.19f, 0.4f), Dyes.Blush));
        return new("Head", Middle, Join(Paint(skull, cheeks), features), [new("Eyes", eye with { X = 0 }, eyes), .. parts]);
    }

    /// <summary>A feathered wing at the right, of some span.</summary>
    public static Shape Wing(Vector3 root, float span, Vector3 colour, Vector3 tips) =>
        Moved(root, Scaled(span, Stretched(new(1, 1, 0.5f), Vector3.Zero, Blend(0.05f,
        [.. new[] { new Vector3(0.9f, 0.62f, -0.3f), new(0.98f, 0.26f, -0.3f), new(0.8f, -0.04f, -0.3f) }.Select(tip =>
            Paint(Limb(Vector3.Zero, tip, 0.15f, 0.2f, colour), Sphere(tip * 1.2f, 0.36f, tips)))]))));

    public static Part[] Wings(Vector3 root, Shape wing) => Part.Both(new("Wing", root, wing));

    public Figure Hatched => new([new("Hover", Middle, Body, [Head, .. Limbs]), .. Grown is null ? Array.Empty<Part>() : [new("Grown", Middle, Grown)]])
    {
        Motions = PetMoves.Hatched,
    };

    public Figure Egg => new(new Part("Egg", Vector3.Zero, WholeShell)) { Motions = PetMoves.Egg };

    /// <summary>At rest it is closed, with the head inside; its clips open it.</summary>
    public Figure BrokenEgg
    {
        get
        {
            const float CrackHeight = 2.05f;
            var cup = Cut(WholeShell, Beyond(1));
            var cap = new Part("Cap", new(0, CrackHeight, 0), Cut(WholeShell, Beyond(-1)));
            return new(new Part("Egg", Vector3.Zero, cup, Head, cap)) { Motions = PetMoves.BrokenEgg };

            // All that lies above the zigzag of the crack, or below it.
            static Shape Beyond(float side) => new(new(new(-3), new(6)), point =>
            {
                var teeth = MathF.Abs((MathF.Atan2(point.X, point.Z) / MathF.Tau + 1) * 7 % 1 - 0.5f) * 1.2f - 0.3f;
                return new(side * (CrackHeight + teeth * MathF.Min(1, new Vector2(point.X, point.Z).Length() / 1.7f) - point.Y) * 0.75f, Dyes.Cream);
            });
        }
    }

    Shape WholeShell
    {
        get
        {
            Shape top = Ball(new(0, 2, 0), new(1.9f, 2.8f, 1.9f), Shell), bottom = Sphere(new(0, 2, 0), 1.9f, Shell);
            var egg = new Shape(top.Bounds, point => (point.Y > 2 ? top : bottom).At(point));
            return Paint(egg, [.. Enumerable.Range(0, 13).Select(i => Spot(0.6f + i * 0.3f, i * 137.5f, 0.42f + i % 3 * 0.1f))]);
        }
    }

    Shape Spot(float y, float degrees, float radius)
    {
        var up = (y - 2) / (y > 2 ? 2.8f : 1.9f);
        return Sphere(Maths.Euler(0, degrees, 0).Turn(new(0, y, 1.9f * MathF.Sqrt(1 - up * up))), radius, Spots);
    }
}
