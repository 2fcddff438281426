namespace Scamper.Engine;

/// <summary>Starts the usual tweens, as in <c>coin.MoveTo(target, 0.5f).Ease(Ease.InBack).Then(Count)</c>.
/// Where a start value is given it counts at once, also during a delay.</summary>
public static class Tweens
{
    /// <summary>Moves the local position.</summary>
    public static Tween MoveTo(this SceneObject target, Vector3 to, float seconds, Vector3? from = null) =>
        Start(target, "position", seconds, from, () => target.LocalPosition, place => target.LocalPosition = place, (start, t) => start + (to - start) * t);

    public static Tween ScaleTo(this SceneObject target, Vector3 to, float seconds, Vector3? from = null) =>
        Start(target, "scale", seconds, from, () => target.LocalScale, scale => target.LocalScale = scale, (start, t) => start + (to - start) * t);

    public static Tween ScaleTo(this SceneObject target, float to, float seconds, float? from = null) =>
        target.ScaleTo(new Vector3(to), seconds, from is { } start ? new Vector3(start) : null);

    /// <summary>Turns to local angles in degrees, the short way round.</summary>
    public static Tween TurnTo(this SceneObject target, Vector3 degrees, float seconds)
    {
        var to = Maths.Euler(degrees);
        return Start(
            target, "rotation", seconds, null, () => target.LocalRotation, turn => target.LocalRotation = turn, (start, t) => Maths.Slerp(start, to, t));
    }

    /// <summary>Shakes the rotation by up to some degrees, less and less.</summary>
    public static Tween Shake(this SceneObject target, float seconds, float degrees = 3, int times = 10)
    {
        return Start(target, "rotation", seconds, null, () => target.LocalRotation, turn => target.LocalRotation = turn, Shaken).Ease(Ease.Linear);

        Quaternion Shaken(Quaternion rest, float t)
        {
            var angle = t * times * MathF.Tau;
            return rest * Maths.Euler(new Vector3(MathF.Sin(angle * 0.7f), MathF.Sin(angle * 0.9f), MathF.Sin(angle)) * (degrees * (1 - t)));
        }
    }

    /// <summary>Moves in the world along a curve through some points, at an even speed, from where the target is.</summary>
    public static Tween MoveAlong(this SceneObject target, IReadOnlyList<Vector3> points, float seconds)
    {
        var path = new CurvedPath([target.Position, .. points]);
        return new Tween(target, "position", seconds, null, t => target.Position = path.At(t * path.Length)).Ease(Ease.Linear);
    }

    /// <summary>The same, at a speed in units a second.</summary>
    public static Tween MoveAlongAt(this SceneObject target, IReadOnlyList<Vector3> points, float speed) =>
        target.MoveAlong(points, new CurvedPath([target.Position, .. points]).Length / speed);

    /// <summary>Fades a widget with all below it.</summary>
    public static Tween FadeTo(this Widget widget, float alpha, float seconds, float? from = null) =>
        Start(widget, "alpha", seconds, from, () => widget.Alpha, value => widget.Alpha = value, (start, t) => start + (alpha - start) * t);

    public static Tween ValueTo(this Slider slider, float to, float seconds, float? from = null) =>
        Start(slider, "value", seconds, from, () => slider.Value, value => slider.Value = value, (start, t) => start + (to - start) * t);

    /// <summary>Ends all tweens of this target where they are.</summary>
    public static void StopTweens(this Living target) => Tween.EndAll(target);

    static Tween Start<T>(Living target, string property, float seconds, T? from, Func<T> read, Action<T> write, Func<T, float, T> at) where T : struct
    {
        var start = from ?? read();
        write(start);
        return new(target, property, seconds, () => start = from ?? read(), t => write(at(start, t)));
    }
}
