namespace Scamper.Game.Tools;

/// <summary>A runner's samples along a path, one for each fixed step. Its searches skip the samples at which the answer cannot change.</summary>
sealed class Walk
{
    /// <summary>The step of a row that has no speed.</summary>
    const float PlainStep = 4;

    readonly float step;
    readonly Vector3[] positions, forwards;

    // How far the direction has turned up to each sample, summed over all changes.
    readonly float[] turned;

    public Walk(Polyline line, float speed)
    {
        step = speed > 0 ? speed * Clock.FixedStep : PlainStep;
        Count = (int)MathF.Ceiling(line.Length / step);
        positions = new Vector3[Count];
        forwards = new Vector3[Count];
        turned = new float[Count];
        for (var i = 0; i < Count; i++)
        {
            (positions[i], forwards[i]) = line.At((i + 1) * step);
            if (i > 0) turned[i] = turned[i - 1] + Vector3.Distance(forwards[i], forwards[i - 1]);
        }
    }

    public int Count { get; }

    /// <summary>The first sample that is nearer to a point than a distance; <see cref="Count"/> if there is none.</summary>
    public int FirstNear(Vector3 point, float distance)
    {
        var i = 0;
        while (i < Count && Vector3.Distance(point, positions[i]) - distance is >= 0 and var gap) i += StepsIn(gap);
        return Math.Min(i, Count);
    }

    /// <summary>The first sample, from a given one on, that has a point behind it and beyond a distance; <see cref="Count"/> if there is none.</summary>
    public int FirstPast(Vector3 point, float distance, int from)
    {
        for (var i = from; i < Count;)
        {
            var way = point - positions[i];
            var length = way.Length();
            var ahead = Vector3.Dot(way, forwards[i]);
            if (ahead < 0 && length > distance) return i;
            // The point stays ahead until the runner's steps and turns together have used up its lead.
            var skip = Math.Min(StepsIn(ahead), Count - 1 - i);
            while (skip > 1 && skip * step + length * (turned[i + skip] - turned[i]) > ahead) skip /= 2;
            i += Math.Max(skip, StepsIn(distance - length));
        }
        return Count;
    }

    int StepsIn(float distance) => Math.Max(1, (int)(distance / step));
}
