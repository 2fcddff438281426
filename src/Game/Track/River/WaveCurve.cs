namespace Scamper.Game.Track;

/// <summary>The waves of all rivers in the scene: a long swell and a ripple across it. A curve should end on the value that it begins with.</summary>
public sealed class WaveCurve : Component
{
    /// <summary>How fast the swell runs, and how much of it there is along the river.</summary>
    public float speed_H = 1.5f, L = 1;

    public Curve? Curve1;

    /// <summary>How fast the ripple runs, and how much of it there is.</summary>
    public float speed_W = 0.2f, W = 2;

    public Curve? Curve_H;

    /// <summary>The height of both.</summary>
    public float Height = 1;

    /// <summary>How far the water stands above its rest at a place of its texture.</summary>
    public float At(Vector2 uv, float time) =>
        Height * (Repeat(Curve1, time * speed_H + uv.Y * L) + Repeat(Curve_H, (uv.X + uv.Y) * W + time * speed_W));

    static float Repeat(Curve? curve, float time) => curve is null ? 0 : curve.At(curve.End > 0 ? time % curve.End : 0);
}
