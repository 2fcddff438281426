using System.Runtime.InteropServices;
using Raylib_cs;

namespace Scamper.Engine;

/// <summary>Draws what the cameras have in view into the open window.</summary>
internal static class SceneDrawer
{
    /// <summary>The eye for a model on the canvas, relative to the model's own depth. It is far enough to see and light it from straight ahead.</summary>
    static readonly Place BeforeCanvas = new(0, 0, -5000);

    /// <summary>The canvas without perspective. What stands 5,000 units before or behind it still shows.</summary>
    static readonly Matrix4x4 Flat = new(
        2 / Canvas.ScreenSize.X, 0, 0, 0,
        0, 2 / Canvas.ScreenSize.Y, 0, 0,
        0, 0, 1 / 5000f, 0,
        0, 0, -1, 1);

    static int views;
    static bool isDepthClear;

    /// <summary>Draws the scene into the cleared window, camera after camera.</summary>
    public static void Draw()
    {
        isDepthClear = true;
        foreach (var camera in CollectionsMarshal.AsSpan(Camera.All))
            if (!camera.ForPanels && (camera.Target is not null || Occluder.Front is null)) Draw(camera);
    }

    /// <summary>Draws the meshes of an object and of all below it over what has been painted so far, as they stand on the canvas: one unit of the world is
    /// one of the canvas. Call it within <see cref="CanvasProjection"/>; its clipping holds here too.</summary>
    public static void DrawOnCanvas(SceneObject tree)
    {
        if (!tree.ActiveInTree) return;
        AddTree(tree, BeforeCanvas + new Vector3(0, 0, tree.Position.Z));
        Rlgl.DrawRenderBatchActive();
        ClearDepth();
        DrawList.Draw(new(++views, Flat, Atmosphere.Current, HasFog: false));
        Rlgl.DisableBackfaceCulling();
    }

    static void Draw(Camera camera)
    {
        if (camera.Target is { } texture) texture.Enter();
        else
        {
            Viewport.Enter(camera.Area);
            ClearDepth();
        }
        var eye = camera.Owner.Place;
        var sight = new SightLine(camera);
        foreach (var view in CollectionsMarshal.AsSpan(camera.Views))
            if (view.Running) Add(view, eye, camera.FadeMask.Has(view.Owner.Layer) ? sight : default);
        ModelField.DrawAll(camera);
        Vector3 right = camera.Owner.Right, up = camera.Owner.Up;
        foreach (var particles in Particles.All)
            if (camera.Shows(particles.Owner)) particles.Draw(right, up, eye);
        ContactShadow.DrawAll(camera, eye);
        if (camera.Target is null) Projector.DrawAll(camera, eye);
        if (camera.Sky) Backdrop.Add(camera);
        DrawList.Draw(new(++views, ToScreen(camera), Atmosphere.Current, HasFog: true) { SunHeading = Atmosphere.Current.Heading });
        if (camera.Target is not null) RenderTexture.Leave();
        Viewport.Leave();
    }

    static void AddTree(SceneObject tree, in Place eye)
    {
        foreach (var part in CollectionsMarshal.AsSpan(tree.Parts))
            if (part is MeshView { Running: true, Mesh: { } mesh, Material: { } material })
            {
                // The eye's distance says nothing about how large a model is on the canvas: it keeps its full detail.
                var place = tree.Place - eye;
                DrawList.Add(mesh, material, new(tree.World, place, Vector4.One), place.Length());
            }
            else if (part is Particles { Running: true } particles) particles.Draw(Maths.Right, Maths.Up, eye);
        for (var i = 0; i < tree.Children.Count; i++)
            if (tree.Children[i].Active) AddTree(tree.Children[i], eye);
    }

    static void Add(MeshView view, in Place eye, in SightLine sight)
    {
        if (view.Mesh is not { } mesh || view.Material is not { } material) return;
        DrawList.Add(mesh, material, view.Owner.World, view.Owner.Place - eye, sight);
    }

    public static Matrix4x4 ToScreen(Camera camera)
    {
        var turn = Matrix4x4.CreateFromQuaternion(Quaternion.Conjugate(camera.Owner.Rotation));
        // The picture's axes are right-handed: forward becomes -z.
        var mirror = Matrix4x4.CreateScale(1, 1, -1);
        // Meshes beyond the far plane are culled whole, so the projection needs no far clipping.
        return turn * mirror * Perspective(camera.HalfSize, camera.Near, camera.Far * 2);
    }

    static Matrix4x4 Perspective(Vector2 half, float near, float far) => new(
        1 / half.X, 0, 0, 0,
        0, 1 / half.Y, 0, 0,
        0, 0, -(far + near) / (far - near), -1,
        0, 0, -2 * far * near / (far - near), 0);

    /// <summary>Clears the window's depth buffer for a pass, unless it is the frame's first.</summary>
    static void ClearDepth()
    {
        if (!isDepthClear)
        {
            Rlgl.ColorMask(false, false, false, false);
            Rlgl.ClearScreenBuffers();
            Rlgl.ColorMask(true, true, true, true);
        }
        isDepthClear = false;
    }
}
