namespace Scamper.Game.Runner;

/// <summary>He runs between the camera and the runner, and must not hide the road from the player.</summary>
public sealed partial class HunterControl
{
    /// <summary>How tall he is, and how far his head rises into the line of sight until he is as faint as he gets.</summary>
    const float Tall = 12, MostInSight = 2, Faintest = 0.15f;

    ModelView? view;

    void LetSeeThrough()
    {
        if (!view.Alive() || Camera.Main is not { } camera) return;
        var (eye, feet, here) = (camera.Owner.Position, Runner.Owner.Position, Owner.Position);
        var sight = (feet - eye) with { Y = 0 };
        var share = Vector3.Dot(here - eye, sight) / sight.LengthSquared();
        var inSight = hunterState != HunterState.Taunt && share is > 0 and < 1 ? here.Y + Tall - Maths.Lerp(eye.Y, feet.Y, share) : 0;
        view.Tint = Colour.White with { A = Math.Clamp(1 - inSight / MostInSight, Faintest, 1) };
    }
}
