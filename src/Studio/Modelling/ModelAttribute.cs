using System.Reflection;

namespace Scamper.Studio;

/// <summary>Marks a static method that returns a <see cref="Figure"/>, a <see cref="Shape"/>, <see cref="Facets"/> or a finished
/// <see cref="MeshData"/>: it becomes models/NAME.glb, called as the method unless another name is given.</summary>
public sealed class ModelAttribute(string? name = null) : BakedAttribute
{
    public const int None = -1;

    /// <summary>How many triangles it may have at most. A thing that stands by the road needs few.</summary>
    public int Triangles { get; init; } = 1400;

    /// <summary>When not 0, a second model of that many triangles, NAME_fine.glb, for panels and close views.</summary>
    public int Fine { get; init; }

    /// <summary>How many triangles the third model has, NAME_far.glb, for the distance. When 0, what has no fine model gets a quarter of its own;
    /// what is never seen from afar says <see cref="None"/>.</summary>
    public int Far { get; init; }

    public override IEnumerable<Baked> Files(MethodInfo description)
    {
        var path = $"models/{name ?? description.Name}";
        yield return new($"{path}.glb", () => Make(Triangles));
        if (Fine > 0) yield return new($"{path}_fine.glb", () => Make(Fine));
        var far = Far == 0 && Fine == 0 && description.ReturnType != typeof(Facets) && description.ReturnType != typeof(MeshData) ? Triangles / 4 : Far;
        if (far > 0) yield return new($"{path}_far.glb", () => Make(far));

        byte[] Make(int triangles)
        {
            var described = description.Invoke(null, null);
            if (((described as Facets)?.Mesh ?? described as MeshData) is { } mesh) return Glb.Write(mesh);
            var figure = described as Figure ?? (Shape)described!;
            return Glb.Write(figure, Sculptor.Mesh(figure, triangles));
        }
    }
}
