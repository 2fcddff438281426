/*
 * Builds the looping clip for standing still by laying small turns of head and hips over two
 * breathing poses, one with the chest full and one with it empty.
 */
namespace Scamper.Studio.Cast;

static class Resting
{
    /// <summary>Breathes, looks about, and blinks.</summary>
    public static Motion Idle
    {
        get
        {
            var stand = new Pose().Arms(0, 12, -18);
            // Both grow from the same stand, so that between breaths little but the chest, head
            // and arms moves.
            var (full, empty) = (stand.With(new Pose().Stretch("Body", 0.025f).Nod("Head", -3).Arms(0, 0, 4)), stand.With(new Pose().Stretch("Body", -0.015f)));
            var curious = empty.With(new Pose().Tilt("Hips", -2).Tilt("Head", 7).Twist("Head", 12));
            // The blink takes 0.2 seconds, held in by the same curious pose on either side. The
            // last key is at 2.5, which leaves 0.7 seconds to come back to the first.
            return new("Idle", 3.2f,
                (0, empty.With(new Pose().Tilt("Hips", 2).Twist("Head", -5))),
                (0.8f, full.With(new Pose().Twist("Head", 4))),
                (1.6f, curious), (1.7f, curious.With(new Pose().Stretch("Eyes", -0.85f))), (1.8f, curious),
                (2.5f, full.With(new Pose().Twist("Head", -4))))
            { Loops = true };
        }
    }
}
