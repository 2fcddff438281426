/*
 * Captures one frame of the game and draws it again through bare Raylib calls. The constructor
 * listens to DrawList.Added during a single step of the host, while Add uploads each new mesh and
 * records where every instance stands; then it fixes the camera. Draw replays that list unchanged,
 * and Dispose unloads the meshes. Raylib needs an open window for the material and the uploads, so
 * the host must exist first.
 */
using Raylib_cs;

namespace Scamper.Bench;

/// <summary>Draws the meshes of a frame with nothing but the window library: its own shader, one call for each mesh, no light, no air.</summary>
sealed unsafe class BareLibrary : IDisposable
{
    static readonly Matrix4x4 Mirror = Matrix4x4.CreateScale(1, 1, -1);

    readonly Dictionary<Scamper.Engine.Mesh, Raylib_cs.Mesh> meshes = [];
    readonly Raylib_cs.Material material = Raylib.LoadMaterialDefault();
    readonly List<(Raylib_cs.Mesh Mesh, Matrix4x4 Place)> things = [];
    readonly Camera3D camera;

    /// <summary>Takes the meshes of the game's next frame.</summary>
    public BareLibrary(WindowHost host)
    {
        DrawList.Added += Add;
        host.Step(HeadlessHost.FrameTime);
        DrawList.Added -= Add;
        var eye = Scamper.Engine.Camera.Main!;
        camera = new(Vector3.Zero, ToRight(eye.Owner.Forward), ToRight(eye.Owner.Up), eye.FieldOfView, CameraProjection.Perspective);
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

    void Add(Scamper.Engine.Mesh from, Instance instance)
    {
        // A mesh that many instances share is uploaded once and found here again.
        if (!meshes.TryGetValue(from, out var mesh)) meshes[from] = mesh = Upload(from);
        // The vertices are already mirrored, so the first flip undoes that, the instance places
        // them in the game's space, and the last flip mirrors the result. A vertex at z = 2 is
        // stored as -2, turns back to 2, moves by 5 to 7 and ends at -7.
        things.Add((mesh, Mirror * Matrix4x4.Create(instance.X, instance.Y, instance.Z, Vector4.UnitW) * Mirror));
    }

    static Vector3 ToRight(Vector3 v) => v with { Z = -v.Z };

    static Raylib_cs.Mesh Upload(Scamper.Engine.Mesh from)
    {
        var mesh = new Raylib_cs.Mesh(from.Positions.Count, from.Triangles.Count / 3);
        mesh.AllocVertices();
        mesh.AllocColors();
        mesh.AllocIndices();
        for (var i = 0; i < from.Positions.Count; i++)
        {
            mesh.VerticesAs<Vector3>()[i] = ToRight(from.Positions[i]);
            var colour = i < from.Colours.Count ? from.Colours[i] : Colour32.White;
            mesh.ColorsAs<Color>()[i] = new(colour.R, colour.G, colour.B, colour.A);
        }
        // Mirroring one axis reverses the winding, so the last two corners swap: 0, 1, 2 becomes
        // 0, 2, 1. Without this the faces would point away from the viewer.
        var indices = mesh.IndicesAs<ushort>();
        for (var i = 0; i < from.Triangles.Count; i += 3)
            (indices[i], indices[i + 1], indices[i + 2]) = (from.Triangles[i], from.Triangles[i + 2], from.Triangles[i + 1]);
        Raylib.UploadMesh(ref mesh, false);
        return mesh;
    }
}
