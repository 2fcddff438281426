namespace Scamper.Studio.Maps;

/// <summary>A second road that is drawn to the right of the first one.
/// It begins in the right lane of that, goes its own way over the verge, and comes back.</summary>
public sealed record SideRoad : RoadMap
{
    /// <summary>From the middle of one road to that of the other. Verges are as wide as that.</summary>
    public const float Aside = 60;

    /// <summary>How long it takes to get there, and back.</summary>
    const float Lead = 12 * MapRow.Length;

    /// <summary>How far it lies above the verge.</summary>
    const float Lift = 0.12f;

    /// <summary>Near the first road it leans towards that, in degrees, and dips below it at a line along both: the upper one is seen and run on.</summary>
    const float Lean = 1.2f;

    readonly RoadMap main;
    readonly float start;

    SideRoad(RoadMap main, float start, Stretch stretch)
        : base(main.Name, main.Speed, main.Origin, main.Legend, [stretch]) => (this.main, this.start) = (main, start);

    /// <summary>None for a map without one.</summary>
    public static SideRoad? Of(RoadMap main)
    {
        var rows = main.Rows.Where(each => each.Row.Beside.Length > 0).ToList();
        if (rows.Count == 0) return null;
        var beside = rows.Select(each => each.Row with { Left = "", Lanes = each.Row.Beside, Right = "" });
        return new(main, rows[0].Start, main.Stretches[0] with { Turn = 0, Rise = 0, Rows = [.. beside] });
    }

    public override RoadPose PoseAt(float distance)
    {
        var (beside, ahead) = (main.PoseAt(start + distance), AsideAt(distance + 1) - AsideAt(distance));
        // It leaves with the right lane, midway between both roads, and comes back below the edge of the first one.
        var dip = Leaves(distance) ? AsideAt(distance) / 2 : RoadShape.HalfWidth;
        var height = Maths.Lerp(Lift, MathF.Tan(Lean * Maths.Radians) * (AsideAt(distance) - dip), LeanAt(distance) / Lean);
        return new(beside.Beside(AsideAt(distance)) + Maths.Up * height, beside.Yaw + MathF.Atan(ahead) / Maths.Radians);
    }

    /// <summary>By how many degrees its right side lies higher.</summary>
    public float LeanAt(float distance) => Lean * Math.Clamp((Aside - AsideAt(distance)) / (Aside - 2 * RoadShape.HalfWidth), 0, 1);

    /// <summary>Where its cross-sections are drawn.</summary>
    public IEnumerable<float> Places()
    {
        for (var place = 0f; place < Length; place += MapRow.Length / 2) yield return place;
        yield return Length;
    }

    bool Leaves(float distance) => distance < Length / 2;

    float AsideAt(float distance) => Maths.Lerp(Leaves(distance) ? ObstaclePlans.LaneWidth : 0, Aside, Share(distance));

    /// <summary>How much of the way to its own place it has made, or has still to make back.</summary>
    float Share(float distance)
    {
        var way = Math.Clamp(MathF.Min(distance, Length - distance) / Lead, 0, 1);
        return way * way * (3 - 2 * way);
    }
}
