/*
 * Makes the clips that Pet gives to its three figures: hatched, whole egg and broken egg. A
 * hatched pet's clip lies over a spinning rotor, which lies over beating wings, so its own keys
 * need to say only where the pet goes. All pets share these clips, though some have no wings, tail
 * or rotor. The eggs share their idling, which is laid over whatever pose the egg rests in.
 */
namespace Scamper.Studio.Cast;

/// <summary>The clips of pets and of their eggs.</summary>
static class PetMoves
{
    /// <summary>
    /// Seconds for one wing beat. Clip lengths are counted in beats, but the key times are written
    /// in seconds, so a change here means moving those too.
    /// </summary>
    const float Beat = 0.4f;

    /// <summary>
    /// The second argument times Beat is the length: 3 beats make 1.2 seconds, where the last key
    /// of Show1 stands. Float lasts 2.4 and ends its keys at 1.8, leaving time to return to its
    /// start. Turns finish at 360, not 0, or the pet would spin back.
    /// </summary>
    public static Motion[] Hatched =>
    [
        Flying("Float", 6, (0, new()), (0.6f, Whole(up: 0.35f, tilt: 4)), (1.2f, new()), (1.3f, new Pose().Stretch("Eyes", -0.85f)), (1.4f, Whole(up: -0.1f)),
            (1.8f, Whole(up: -0.3f, tilt: -4))) with { Loops = true },
        Flying("Show1", 3, (0, new()), (0.2f, Whole(up: -0.4f)), (0.6f, Whole(up: 1.2f, twist: 180)), (1, Whole(twist: 360)), (1.2f, Whole(twist: 360))),
        Flying("Show2", 4, (0, new()), (0.3f, Sway(1)), (0.65f, Sway(-1)), (1, Sway(1)), (1.3f, Sway(-1)), (1.6f, new())),
        Flying("Roll", 2, (0, new()), (0.4f, Whole(up: 1.5f, tilt: 180)), (0.8f, Whole(tilt: 360))),
        Flying("Dive", 2, (0, new()), (0.25f, Whole(up: -2.5f, nod: 55)), (0.5f, Whole(up: -3, nod: -15)), (0.8f, new())),
    ];

    public static Motion[] Egg => Idling(new());

    public static Motion[] BrokenEgg
    {
        get
        {
            // The head is sunk and shrunk to stay within the closed shell.
            var inside = new Pose().Lift("Head", -0.6f).Grow("Head", -0.75f);
            // The rest pose of an opened egg. BreakEgg ends on it and JumpOut begins with it, so
            // idling can go between them without a jump.
            var peeking = new Pose().Lift("Head", -0.15f).Move("Cap", 0.2f, 2.1f, -0.25f).Tilt("Cap", 14).Nod("Cap", -12).Grow("Cap", -0.45f);
            var shake = inside.With(new Pose().Tilt("Egg", 12).Lift("Cap", 0.12f));
            return
            [
                .. Idling(peeking),
                new("BreakEgg", 1.3f, (0, inside), (0.15f, shake), (0.3f, shake.Mirrored()), (0.45f, shake),
                    (0.65f, inside.With(new Pose().Stretch("Egg", -0.15f))),
                    (0.9f, peeking.With(new Pose().Lift("Head", 0.5f).Lift("Cap", 1.4f).Stretch("Egg", 0.08f))), (1.3f, peeking)),
                new("JumpOut", 0.4f, (0, peeking), (0.4f, peeking.With(new Pose().Lift("Head", 2).Move("Cap", 2, 4, 0).Tilt("Cap", 120)))),
            ];
        }
    }

    /// <summary>An egg rocks a little, and now and then hops.</summary>
    static Motion[] Idling(Pose rest)
    {
        // Lays a movement over the rest pose. The hop is mirrored before it comes here, so the cap
        // of a broken egg stays off to its own side.
        Pose With(Pose pose) => rest.With(pose);
        var hop = new Pose().Lift("Egg", 0.8f).Stretch("Egg", 0.08f).Tilt("Egg", 10);
        var land = new Pose().Stretch("Egg", -0.12f).Stretch("Eyes", -0.8f);
        return
        [
            new("Idle1", 2.4f, (0, rest), (0.6f, With(new Pose().Tilt("Egg", 5).Twist("Head", 14))),
                (1.8f, With(new Pose().Tilt("Egg", -5).Twist("Head", -14)))) { Loops = true },
            new("Idle2", 1.1f, (0, rest), (0.15f, With(land)), (0.35f, With(hop)), (0.52f, With(land)), (0.72f, With(hop.Mirrored())), (0.9f, With(land)),
                (1.1f, rest)),
        ];
    }

    /// <summary>A clip of some wing beats.</summary>
    static Motion Flying(string name, int beats, params (float, Pose)[] keys)
    {
        Pose up = new Pose().Tilt("Wing", -24).Twist("Tail", 10), down = new Pose().Tilt("Wing", 22).Twist("Wing", -14).Twist("Tail", -10);
        var flapping = new Motion("", Beat, (0, up), (Beat / 2, down)) { Loops = true };
        // A whole turn in each beat, so the end of the loop looks like its beginning.
        var spinning = new Motion("", Beat, (0, new()), (0, new()), (Beat, new Pose().Twist("Rotor", 360)),
            (Beat, new Pose().Twist("Rotor", 360))) { Loops = true, Over = flapping };
        // A whole number of beats also lets a looping clip such as Float close without breaking
        // the wings' rhythm.
        return new(name, beats * Beat, keys) { Over = spinning, Sinks = true };
    }

    /// <summary>
    /// Side is 1 or -1 and turns tilt, twist and head round together: -1 gives -18, -25 and -8. The
    /// lift and the narrowed eyes stay as they are.
    /// </summary>
    static Pose Sway(float side) => Whole(up: 0.3f, tilt: 18 * side, twist: 25 * side).Tilt("Head", 8 * side).Stretch("Eyes", -0.7f);

    /// <summary>Moves the whole pet. Its grown form is a tree of its own, which has to come along.</summary>
    static Pose Whole(float up = 0, float tilt = 0, float twist = 0, float nod = 0) =>
        new[] { "Hover", "Grown" }.Aggregate(new Pose(), (pose, part) => pose.Lift(part, up).Tilt(part, tilt).Twist(part, twist).Nod(part, nod));
}
