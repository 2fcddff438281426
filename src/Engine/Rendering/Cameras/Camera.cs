namespace Scamper.Engine;

/// <summary>Shows the scene as seen from its object, looking forward. Several can work at once, each over what the ones before it have drawn.</summary>
public sealed class Camera : Component
{
    /// <summary>The cameras that are switched on, the lowest <see cref="Depth"/> first.</summary>
    internal static readonly List<Camera> All = [];

    /// <summary>Cameras with a higher number draw later, over the others.</summary>
    public int Depth;

    public LayerMask Mask = LayerMask.All;

    /// <summary>Degrees from the bottom to the top of the view.</summary>
    public float FieldOfView = 55;

    /// <summary>The near and far clipping planes.</summary>
    public float Near = 1, Far = 1000;

    /// <summary>The part of the picture that it fills: left, bottom, width and height, each from 0 to 1. What lies outside is cut off.</summary>
    public Vector4 Viewport = new(0, 0, 1, 1);

    /// <summary>Fills the background with the sky. Without it, what other cameras have drawn stays.</summary>
    public bool Sky = true;

    /// <summary>The point that has to stay visible: a mesh that comes between it and the camera fades out as a whole.
    /// Ground, which has a picture, stays.</summary>
    public Vector3? Subject;

    /// <summary>How much around the <see cref="Subject"/> has to stay visible with it.</summary>
    public float SubjectRadius;

    /// <summary>Meshes of a larger radius are terrain, and never fade.</summary>
    public float LargestFaded = 80;

    /// <summary>The layers that may fade for the <see cref="Subject"/>.</summary>
    public LayerMask FadeMask = LayerMask.All;

    /// <summary>Makes the camera orthographic, in canvas units. The panels paint what stands there, in their order.</summary>
    public bool ForPanels;

    /// <summary>Where set, the camera draws into this texture instead of the window. Give it a lower depth than those that show the texture.</summary>
    public RenderTexture? Target { get; set; }

    internal readonly List<MeshView> Views = [];

    /// <summary>The first camera at work whose object bears the tag "MainCamera".</summary>
    public static Camera? Main => All.Find(static camera => camera.Owner.Tag == "MainCamera");

    /// <summary>The camera that looks at the panels, where there is one: they keep to its viewport.</summary>
    internal static Camera? OfPanels => All.Find(static camera => camera.ForPanels);

    /// <summary>The viewport, cut to the picture.</summary>
    internal Vector4 Area
    {
        get
        {
            var low = Vector2.Clamp(new(Viewport.X, Viewport.Y), Vector2.Zero, Vector2.One);
            var high = Vector2.Clamp(new(Viewport.X + Viewport.Z, Viewport.Y + Viewport.W), low, Vector2.One);
            return new(low, high.X - low.X, high.Y - low.Y);
        }
    }

    /// <summary>Where a point of the world is in the view: x and y from 0, left and bottom, to 1, and z as its distance
    /// along the line of sight, negative behind the camera.</summary>
    public Vector3 ToViewport(Vector3 point)
    {
        var way = Quaternion.Conjugate(Owner.Rotation).Turn(point - Owner.Position);
        var half = HalfSize;
        if (!ForPanels) half *= MathF.Max(MathF.Abs(way.Z), 1e-5f);
        return new(0.5f + way.X / half.X * 0.5f, 0.5f + way.Y / half.Y * 0.5f, way.Z);
    }

    /// <summary>The matrix that takes a point, given relative to an origin, to this camera's clip space.</summary>
    public Matrix4x4 ViewProjection(Vector3 origin) => Matrix4x4.CreateTranslation(origin - Owner.Position) * SceneDrawer.ToScreen(this);

    /// <summary>The line of sight through a point of the view.</summary>
    public (Vector3 From, Vector3 Direction) RayThrough(Vector2 viewportPoint)
    {
        var aside = (viewportPoint * 2 - Vector2.One) * HalfSize;
        return ForPanels
            ? (Owner.Position + Owner.Rotation.Turn(new(aside, 0)), Owner.Forward)
            : (Owner.Position, Owner.Rotation.Turn(new(aside, 1)).Normalized());
    }

    /// <summary>Half the width and height of what is seen at a distance of 1, or at any distance by a camera for panels.</summary>
    internal Vector2 HalfSize
    {
        get
        {
            if (ForPanels) return Canvas.ScreenSize / 2;
            var (area, high) = (Area, MathF.Tan(FieldOfView * Maths.Radians / 2));
            if (Target is { } texture) return new(high * texture.Width / texture.Height, high);
            return new(high * (Canvas.ScreenSize.X * area.Z) / MathF.Max(Canvas.ScreenSize.Y * area.W, 1e-5f), high);
        }
    }

    /// <summary>Whether it shows an object that is in view.</summary>
    internal bool Shows(SceneObject target) => Mask.Has(target.Layer) && (ForPanels || !target.OnCanvas);

    /// <summary>Frustum culling: collects the mesh views whose bounds are in view.</summary>
    /// <param name="everything">Whether to cull all objects, or only those with visibility callbacks.</param>
    internal void Cull(bool everything)
    {
        Views.Clear();
        var frustum = new Frustum(this);
        foreach (var view in MeshView.All)
        {
            var owner = view.Owner;
            if (view.Mesh is not { } mesh || mesh.Radius <= 0 || !Shows(owner) || !(everything || owner.WatchesVisibility)) continue;
            ref readonly var world = ref owner.World;
            var way = owner.Place - frustum.Eye + Vector3.TransformNormal(mesh.Bounds.Centre, world);
            if (!frustum.Reaches(way, mesh.Radius * Frustum.LongestAxis(world))) continue;
            view.SeenInFrame = Clock.Frame;
            Views.Add(view);
        }
    }

    protected internal override void OnEnabled() => All.Add(this);

    protected internal override void OnDisabled()
    {
        All.Remove(this);
        Views.Clear();
    }

    [GameStart]
    internal static void Clear() => All.Clear();
}
