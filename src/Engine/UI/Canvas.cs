namespace Scamper.Engine;

/// <summary>The root of what is painted over the scene: widgets and models below it, later siblings in front. A canvas with a higher
/// order stands in front of the others. Its origin is the centre of the screen, y up.</summary>
public sealed class Canvas : Widget
{
    /// <summary>The portrait screen that all panels are made for; a window shows it as large as fits.</summary>
    public static readonly Vector2 ScreenSize = new(720, 1280);

    static readonly List<Canvas> Shown = [];
    static readonly Vector4 Whole = new(0, 0, 1, 1);

    /// <summary>Fills the whole picture, also while the other canvases keep to the viewport of their camera.</summary>
    public bool FullScreen;

    /// <summary>The canvases that are switched on, the ones at the back first.</summary>
    internal static List<Canvas> All
    {
        get
        {
            // Their orders can change at any time.
            Shown.PutInOrder(static canvas => canvas.Order);
            return Shown;
        }
    }

    /// <summary>Whether it stands below another one, and is painted with that.</summary>
    internal bool IsInner => Owner.Parent?.GetAbove<Canvas>() is not null;

    /// <summary>The part of the picture that this canvas fills.</summary>
    internal Vector4 OwnArea => FullScreen ? Whole : Area;

    protected override Vector2 Natural => ScreenSize;

    protected internal override void OnEnabled()
    {
        Owner.BecomeCanvas();
        Shown.Add(this);
    }

    protected internal override void OnDisabled() => Shown.Remove(this);

    /// <summary>The part of the picture that the panels fill: left, bottom, width and height, each from 0 to 1. It is as large as
    /// the viewport of a camera for panels allows, and keeps its shape.</summary>
    internal static Vector4 Area
    {
        get
        {
            var room = Camera.OfPanels?.Area ?? Whole;
            var size = MathF.Max(MathF.Min(room.Z, room.W), 0.01f);
            return new(room.X + (room.Z - size) / 2, room.Y + (room.W - size) / 2, size, size);
        }
    }

    /// <summary>From a pointer's position, which counts from the lower left corner, to a place on the canvas.</summary>
    /// <param name="on">An object on that canvas, where it may be a full-screen one.</param>
    public static Vector3 FromPointer(Vector2 position, SceneObject? on = null)
    {
        var area = AreaOf(on);
        return new((position - new Vector2(area.X, area.Y) * ScreenSize) / area.Z - ScreenSize / 2, 0);
    }

    /// <summary>From a place on the canvas to where a pointer would touch it.</summary>
    public static Vector2 ToPointer(Vector3 place, SceneObject? on = null)
    {
        var area = AreaOf(on);
        return (new Vector2(place.X, place.Y) + ScreenSize / 2) * area.Z + new Vector2(area.X, area.Y) * ScreenSize;
    }

    /// <summary>Where a pointer would touch the middle of an object.</summary>
    public static Vector2 PointerOn(SceneObject target) => ToPointer(target.Position, target);

    /// <summary>The pointer's position at which a camera shows a point of the world.</summary>
    public static Vector2 FromWorld(Vector3 point, Camera camera)
    {
        var (area, seen) = (camera.Area, camera.ToViewport(point));
        return new Vector2(area.X + seen.X * area.Z, area.Y + seen.Y * area.W) * ScreenSize;
    }

    /// <summary>The line of sight of a camera through a pointer's position.</summary>
    public static (Vector3 From, Vector3 Direction) ToWorld(Vector2 pointer, Camera camera)
    {
        var (area, place) = (camera.Area, pointer / ScreenSize);
        return camera.RayThrough(new((place.X - area.X) / area.Z, (place.Y - area.Y) / area.W));
    }

    /// <summary>From an object's own space to the canvas. Depth plays no part there.</summary>
    internal static Matrix3x2 TransformOf(SceneObject at)
    {
        ref readonly var world = ref at.World;
        return new(world.M11, world.M12, world.M21, world.M22, world.M41, world.M42);
    }

    static Vector4 AreaOf(SceneObject? on) => on?.GetAbove<Canvas>()?.OwnArea ?? Area;

    [GameStart]
    internal static void Clear() => Shown.Clear();
}
