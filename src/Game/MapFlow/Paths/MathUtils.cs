namespace Scamper.Game.MapFlow;

/// <summary>Blends several rotations into one smooth turn, for paths, obstacles and coin rows (where it is also called GoldMathUtils).</summary>
public static class MathUtils
{
    const float Quarter = MathF.PI / 2;

    public static float GetQuatLength(Quaternion q) => q.Length();

    public static Quaternion GetQuatConjugate(Quaternion q) => Quaternion.Conjugate(q);

    public static Quaternion GetQuatLog(Quaternion q)
    {
        var scale = 1f;
        if (MathF.Abs(q.W) < 1)
        {
            var angle = MathF.Acos(q.W);
            var sine = MathF.Sin(angle);
            if (MathF.Abs(sine) > 0.0001f) scale = angle / sine;
        }
        return new(q.X * scale, q.Y * scale, q.Z * scale, 0);
    }

    public static Quaternion GetQuatExp(Quaternion q)
    {
        var angle = new Vector3(q.X, q.Y, q.Z).Length();
        var sine = MathF.Sin(angle);
        var scale = MathF.Abs(sine) > 0.0001f ? sine / angle : 1;
        return new(q.X * scale, q.Y * scale, q.Z * scale, MathF.Cos(angle));
    }

    /// <summary>The squad control point beside <paramref name="q1"/>.</summary>
    public static Quaternion GetSquadIntermediate(Quaternion q0, Quaternion q1, Quaternion q2)
    {
        var back = GetQuatConjugate(q1);
        return q1 * GetQuatExp((GetQuatLog(back * q2) + GetQuatLog(back * q0)) * -0.25f);
    }

    public static Quaternion GetQuatSquad(float t, Quaternion q0, Quaternion q1, Quaternion a0, Quaternion a1) =>
        Slerp(Slerp(q0, q1, t), Slerp(a0, a1, t), 2 * t * (1 - t));

    /// <summary>Slerp without choosing the shorter arc; paths have aligned their rotations before.</summary>
    public static Quaternion Slerp(Quaternion p, Quaternion q, float t)
    {
        var cos = Quaternion.Dot(p, q);
        // Nearly opposite rotations have no unique arc, so the blend passes through a perpendicular one.
        if (1 + cos <= 0.00001f) return p * MathF.Sin((1 - t) * Quarter) + new Quaternion(-p.Y, p.X, -p.W, p.Z) * MathF.Sin(t * Quarter);
        if (1 - cos <= 0.00001f) return p * (1 - t) + q * t;
        var angle = MathF.Acos(cos);
        return p * (MathF.Sin((1 - t) * angle) / MathF.Sin(angle)) + q * (MathF.Sin(t * angle) / MathF.Sin(angle));
    }

    /// <summary>Speeds up until <paramref name="k1"/> and slows down from <paramref name="k2"/>; 0 and 1 leave the time as it is.</summary>
    public static float Ease(float t, float k1, float k2)
    {
        var whole = k1 / Quarter + k2 - k1 + (1 - k2) / Quarter;
        float way;
        if (t < k1) way = k1 / Quarter * (MathF.Sin(t / k1 * Quarter - Quarter) + 1);
        else if (t < k2) way = k1 / Quarter + t - k1;
        else way = k1 / Quarter + k2 - k1 + (k2 < 1 ? (1 - k2) / Quarter * MathF.Sin((t - k2) / (1 - k2) * Quarter) : 0);
        return way / whole;
    }
}
