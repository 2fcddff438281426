using static Scamper.Studio.Obstacles.Paints;
using static Scamper.Studio.Shapes;

namespace Scamper.Studio.Hazards;

/// <summary>The parts and clips that hazards share. All hazards face +z.</summary>
static class Gear
{
    public static Vector3 Steel => Rgb(0xB9C4D2);
    public static Vector3 Glass => Rgb(0xA9E6F5);
    public static Vector3 Orange => Rgb(0xFF8A1F);
    public static Vector3 Green => Rgb(0x45B34E);
    public static Vector3 Violet => Rgb(0x7B4BC4);
    public static Vector3 Brass => Rgb(0xF2B33D);
    public static Vector3 Copper => Rgb(0xD9693B);

    /// <summary>A drum whose axis runs from left to right.</summary>
    public static Shape Roller(Vector3 centre, float radius, float half, float edge, Vector3 colour) =>
        Turned(new(0, 0, 90), centre, Drum(centre - new Vector3(0, half, 0), half * 2, radius, radius, edge, colour));

    /// <summary>A drum whose axis points ahead.</summary>
    public static Shape Tube(Vector3 centre, float radius, float half, Vector3 colour) =>
        Turned(new(90, 0, 0), centre, Drum(centre - new Vector3(0, half, 0), half * 2, radius, radius, half / 3, colour));

    /// <summary>A slab across the model, to paint a stripe with.</summary>
    public static Shape Band(float x, float half, Vector3 colour) => Box(new(x, 0, 0), new(half, 60, 60), 0, colour);

    /// <summary>A level slab, to paint a hoop with.</summary>
    public static Shape Layer(float y, float half, Vector3 colour) => Box(new(0, y, 0), new(80, half, 80), 0, colour);

    /// <summary>Two wheels on the ground, for a template to turn with a Wheel component.</summary>
    public static Part Axle(string name, float z, float radius, float track)
    {
        var hub = new Vector3(track, radius, z);
        var wheel = Join(Roller(hub, radius, radius * 0.36f, radius * 0.25f, Dark), Box(hub, new Vector3(0.44f, 0.55f, 0.22f) * radius, 0, White));
        return new(name, hub with { X = 0 }, Join(wheel, Mirrored(wheel)));
    }

    /// <summary>Two plain eyes that look ahead.</summary>
    public static Shape Eyes(Vector3 right, float size) =>
        Pair(Join(Ball(right, new Vector3(1, 1.2f, 0.6f) * size, White), Sphere(right + new Vector3(-0.1f, 0, 0.42f) * size, size * 0.5f, Dark)));

    /// <summary>A pale arrow that points down, as on all that is slid under.</summary>
    public static Shape Chevron(float y, float depth) => Pair(Turned(new(0, 0, 32), new(0, y, 0), Box(new(2, y, 0), new(2.5f, 0.75f, depth), 0.2f, PaleBlue)));

    /// <summary>A loop through poses at even intervals.</summary>
    public static Motion Cycle(string name, float seconds, params Pose[] poses) =>
        new(name, seconds, [.. poses.Select((pose, i) => (i * seconds / poses.Length, pose))]) { Loops = true };

    /// <summary>A loop of two steps, timed so that the feet keep to the ground at a speed.</summary>
    /// <param name="first">The legs that lead in the first step; <paramref name="second"/> are the others.</param>
    /// <param name="sway">The rest of the pose for a swing of the first legs, in degrees.</param>
    public static Motion Gait(string name, float speed, float leg, float swing, string[] first, string[] second, Func<float, Pose>? sway = null)
    {
        return Cycle(name, 4 * leg * MathF.Sin(swing * Maths.Radians) / speed, Step(swing), Passing(second), Step(-swing), Passing(first));

        Pose Step(float angle) => second.Aggregate(
            first.Aggregate(sway?.Invoke(angle) ?? new(), (pose, part) => pose.Swing(part, angle)), (pose, part) => pose.Swing(part, -angle));

        // The legs that swing forward are lifted, or they would drag along the ground.
        Pose Passing(string[] lifted) => lifted.Aggregate(Step(0), (pose, part) => pose.Lift(part, leg * 0.3f));
    }

    /// <summary>One turn of a round "Body" that rolls ahead at a speed.</summary>
    public static Motion Rolling(float radius, float speed) =>
        new("Idle", MathF.Tau * radius / speed, [.. Enumerable.Range(0, 5).Select(i => (i * MathF.Tau * radius / speed / 4, new Pose().Nod("Body", i * 90)))])
        { Loops = true, Sinks = true };

    /// <summary>Wings that beat.</summary>
    public static Motion Flapping(string name, float seconds) =>
        Cycle(name, seconds, new Pose().Spread("Wing", 38).Lift("Body", -0.4f), new Pose().Spread("Wing", -30).Lift("Body", 0.5f)) with { Sinks = true };

    /// <summary>Head over heels after a kick.</summary>
    public static Motion KickAway =>
        new("KickAway", 1, [.. Enumerable.Range(0, 6).Select(i => (i * 0.2f, new Pose().Nod("Body", i * -140).Spread("Leg", 40)))]) { Sinks = true };
}
