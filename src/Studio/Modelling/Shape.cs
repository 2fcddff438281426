namespace Scamper.Studio;

/// <summary>What a distance field says of a point: how far its surface is (less than 0 inside), and the colour there.</summary>
public readonly record struct Sample(float Distance, Vector3 Colour);

/// <summary>A solid described by its distance field, and a box that holds it all.</summary>
public sealed class Shape
{
    readonly Func<Vector3, Sample> field;

    public Shape(Bounds bounds, Func<Vector3, Sample> field)
    {
        Bounds = bounds;
        this.field = field;
        Pieces = [this];
    }

    /// <summary>Shapes that keep a sharp seam between them, since each gets a surface of its own.</summary>
    public Shape(IEnumerable<Shape> pieces)
    {
        Pieces = [.. pieces.SelectMany(piece => piece.Pieces)];
        Bounds = Pieces.Aggregate(Bounds.Empty, (box, piece) => box.With(piece.Bounds));
        field = Nearest;
    }

    public Bounds Bounds { get; }

    public Shape[] Pieces { get; }

    public Sample At(Vector3 point) => field(point);

    /// <summary>No surface of this shape is nearer than its box.</summary>
    public float AtLeast(Vector3 point) => Vector3.Max(Vector3.Max(Bounds.Min - point, point - Bounds.Max), Vector3.Zero).Length();

    /// <summary>The same change made to each piece.</summary>
    public Shape Each(Func<Shape, Shape> change) => Pieces.Length == 1 ? change(this) : new(Pieces.Select(change));

    Sample Nearest(Vector3 point)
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
