using Raylib_cs;

namespace Scamper.Bench;

/// <summary>Draws what a camera has in view with nothing but the window library: its own shader, one call for each mesh, no light, no air.</summary>
sealed unsafe class BareLibrary : IDisposable
{
    static readonly Matrix4x4 Mirror = Matrix4x4.CreateScale(1, 1, -1);

    readonly Dictionary<Scamper.Engine.Mesh, Raylib_cs.Mesh> meshes = [];
    readonly Raylib_cs.Material material = Raylib.LoadMaterialDefault();
    readonly List<(Raylib_cs.Mesh Mesh, Matrix4x4 Place)> things = [];
    readonly Camera3D camera;

    public BareLibrary(Scamper.Engine.Camera from)
    {
        camera = new(ToRight(from.Owner.Position), ToRight(from.Owner.Position + from.Owner.Forward), Vector3.UnitY, from.FieldOfView, CameraProjection.Perspective);
        foreach (var view in from.Views)
        {
            if (!meshes.TryGetValue(view.Mesh!, out var mesh)) meshes[view.Mesh!] = mesh = Upload(view.Mesh!);
            // The library takes matrices the other way round.
            things.Add((mesh, Matrix4x4.Transpose(Mirror * view.Owner.World * Mirror)));
        }
    }

    public void Draw()
    {
        Raylib.BeginDrawing();
        Raylib.ClearBackground(Color.SkyBlue);
        Raylib.BeginMode3D(camera);
        foreach (var (mesh, place) in things) Raylib.DrawMesh(mesh, material, place);
        Raylib.EndMode3D();
        Raylib.EndDrawing();
    }

    public void Dispose()
    {
        foreach (var mesh in meshes.Values) Raylib.UnloadMesh(mesh);
    }

    static Vector3 ToRight(Vector3 v) => v with { Z = -v.Z };

    static Raylib_cs.Mesh Upload(Scamper.Engine.Mesh from)
    {
        var mesh = new Raylib_cs.Mesh(from.Positions.Count, from.Triangles.Count / 3);
        mesh.AllocVertices();
        mesh.AllocNormals();
        mesh.AllocColors();
        mesh.AllocIndices();
        for (var i = 0; i < from.Positions.Count; i++)
        {
            mesh.VerticesAs<Vector3>()[i] = ToRight(from.Positions[i]);
            mesh.NormalsAs<Vector3>()[i] = ToRight(from.Normals[i]);
            var colour = from.Colours[i];
            mesh.ColorsAs<Color>()[i] = new(colour.R, colour.G, colour.B, colour.A);
        }
        var indices = mesh.IndicesAs<ushort>();
        for (var i = 0; i < from.Triangles.Count; i += 3)
            (indices[i], indices[i + 1], indices[i + 2]) = ((ushort)from.Triangles[i], (ushort)from.Triangles[i + 2], (ushort)from.Triangles[i + 1]);
        Raylib.UploadMesh(ref mesh, false);
        return mesh;
    }
}
