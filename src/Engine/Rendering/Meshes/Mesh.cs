using System.Buffers;

namespace Scamper.Engine;

/// <summary>A list of triangles that can be read, changed and refilled at any time. Seen from its visible side a triangle
/// runs clockwise. What draws it or collides with it takes in a change after <see cref="Changed"/> has been called.</summary>
public sealed class Mesh : Resource, IStored<Mesh>
{
    public static string Folder => Model.Folder;
    public static string[] Endings => Model.Endings;

    /// <summary>The distance, in radii and in units, from which the far level of detail is drawn.</summary>
    const float Small = 13, Close = 140;

    /// <summary>Index buffers have 16 bits.</summary>
    public const int MostVertices = 65535;

    public readonly List<Vector3> Positions = [];
    public readonly List<PackedNormal> Normals = [];

    /// <summary>Texture coordinates: (0, 0) is the lower left corner, (1, 1) the upper right one.</summary>
    public readonly List<Vector2> Uvs = [];

    public readonly List<Colour32> Colours = [];
    public readonly List<ushort> Triangles = [];

    /// <summary>The box around all positions, as of the last <see cref="Changed"/>.</summary>
    public Bounds Bounds { get; private set; } = Bounds.Empty;

    /// <summary>Half the diagonal of the bounds; 0 for an empty mesh.</summary>
    internal float Radius { get; private set; }

    /// <summary>The mesh's GPU buffers.</summary>
    internal MeshBuffer? Buffer;

    internal readonly int Number = Interlocked.Increment(ref made);
    static int made;

    /// <summary>Counts the changes.</summary>
    public int Version { get; private set; }

    /// <summary>Counts the changes of all meshes, so that one comparison tells whether there was any.</summary>
    internal static int Changes => changes;

    static int changes;

    public bool HasUvs => Uvs.Count > 0;

    /// <summary>The level of detail for the distance, if there is one.</summary>
    public Mesh? Far { get; set; }

    /// <summary>The mesh to draw for an eye so far away.</summary>
    internal Mesh SeenFrom(float distance) => Far is not null && distance > MathF.Max(Radius * Small, Close) ? Far : this;

    /// <summary>The mesh of a model that is nothing but one mesh, as a stretch of ground is.</summary>
    public static Mesh Read(string file) => Model.Read(file).Parts[0].Meshes[0].Mesh;

    /// <summary>Adds triangles, each as the indices of its three vertices.</summary>
    public void AddTriangles(ReadOnlySpan<int> corners)
    {
        foreach (var corner in corners) Triangles.Add((ushort)corner);
    }

    public void Clear()
    {
        Positions.Clear();
        Normals.Clear();
        Uvs.Clear();
        Colours.Clear();
        Triangles.Clear();
    }

    /// <summary>Call it after changing the lists.</summary>
    public void Changed()
    {
        if (Positions.Count > MostVertices) throw new InvalidOperationException($"{Name}: {Positions.Count} vertices are more than {MostVertices}");
        var bounds = Bounds.Empty;
        foreach (var position in Positions) bounds = bounds.With(position);
        Bounds = bounds;
        Radius = bounds.IsEmpty ? 0 : bounds.Half.Length();
        Version++;
        Interlocked.Increment(ref changes);
    }

    /// <summary>Computes smooth, area-weighted vertex normals.</summary>
    public void RecalculateNormals()
    {
        var sums = ArrayPool<Vector3>.Shared.Rent(Positions.Count);
        Array.Clear(sums);
        for (var i = 0; i + 2 < Triangles.Count; i += 3)
        {
            int a = Triangles[i], b = Triangles[i + 1], c = Triangles[i + 2];
            var normal = Vector3.Cross(Positions[b] - Positions[a], Positions[c] - Positions[a]);
            sums[a] += normal;
            sums[b] += normal;
            sums[c] += normal;
        }
        Normals.Clear();
        for (var i = 0; i < Positions.Count; i++) Normals.Add(sums[i].Normalized());
        ArrayPool<Vector3>.Shared.Return(sums);
    }

    /// <summary>A copy of its own, for an object that changes its mesh.</summary>
    public Mesh Clone()
    {
        var copy = new Mesh { Name = Name };
        copy.Positions.AddRange(Positions);
        copy.Normals.AddRange(Normals);
        copy.Uvs.AddRange(Uvs);
        copy.Colours.AddRange(Colours);
        copy.Triangles.AddRange(Triangles);
        copy.Changed();
        return copy;
    }
}
