namespace Scamper.Studio;

/// <summary>What a distance field says of a point: how far its surface is (less than 0 inside), and the colour there.</summary>
public readonly record struct Sample(float Distance, Vector3 Colour);

/// <summary>A solid described by its distance field, and a box that holds it all.</summary>
public sealed class Shape
{
    readonly Func<Vector3, Sample> field;

    /// <param name="paints">Areas that colour what they hold of the surface, with a sharp edge.</param>
    public Shape(Bounds bounds, Func<Vector3, Sample> field, params Shape[] paints)
    {
        Bounds = bounds;
        this.field = field;
        Paints = paints;
        Pieces = [this];
    }

    /// <summary>Shapes that keep a sharp seam between them, since each gets a surface of its own.</summary>
    public Shape(IEnumerable<Shape> pieces)
    {
        Pieces = [.. pieces.SelectMany(piece => piece.Pieces)];
        Paints = [.. Pieces.SelectMany(piece => piece.Paints)];
        Bounds = Pieces.Aggregate(Bounds.Empty, (box, piece) => box.With(piece.Bounds));
        field = Closest;
    }

    public Bounds Bounds { get; }
    public Shape[] Pieces { get; }
    public Shape[] Paints { get; }

    public Sample At(Vector3 point) => field(point);

    /// <summary>No surface of this shape is nearer than its box.</summary>
    public float AtLeast(Vector3 point) => Vector3.Max(Vector3.Max(Bounds.Min - point, point - Bounds.Max), Vector3.Zero).Length();

    /// <summary>The gradient of the distance field: on the surface, its normal.</summary>
    public Vector3 Slope(Vector3 p, float step)
    {
        float Along(Vector3 d) => At(p + d).Distance - At(p - d).Distance;
        return Maths.Normalized(new(Along(new(step, 0, 0)), Along(new(0, step, 0)), Along(new(0, 0, step))));
    }

    /// <summary>The colour that the surface has at a point, with its paint.</summary>
    public Vector3 ColourAt(Vector3 point)
    {
        var colour = At(point).Colour;
        foreach (var paint in Paints)
            if (paint.AtLeast(point) <= 0 && paint.At(point) is { Distance: < 0 } sample) colour = sample.Colour;
        return colour;
    }

    /// <summary>The point of the surface that is nearest to one close by.</summary>
    public Vector3 Nearest(Vector3 point, float step)
    {
        // An ellipsoid's field is not an exact distance, so the projection is repeated.
        for (var i = 0; i < 3; i++) point -= Slope(point, step) * At(point).Distance;
        return point;
    }

    /// <summary>The same move or turn made with each piece and its paint.</summary>
    internal Shape Each(Func<Shape, Bounds> bounds, Func<Shape, Vector3, Sample> change)
    {
        return Pieces.Length == 1 ? Change(this) : new(Pieces.Select(Change));

        Shape Change(Shape one) => new(bounds(one), p => change(one, p), [.. one.Paints.Select(paint => paint.Each(bounds, change))]);
    }

    Sample Closest(Vector3 point)
    {
        var nearest = new Sample(float.MaxValue, default);
        foreach (var piece in Pieces)
        {
            if (piece.AtLeast(point) >= nearest.Distance) continue;
            var sample = piece.At(point);
            if (sample.Distance < nearest.Distance) nearest = sample;
        }
        return nearest;
    }
}
