namespace Scamper.Engine;

/// <summary>Paints all canvases over the scene, from the back to the front. Models between widgets are drawn in their turn, each
/// over everything before it.</summary>
internal sealed class PanelPainter : WidgetTraversal
{
    /// <summary>How far a widget may paint above and below its extent, as a text and its outline do.</summary>
    const float Overhang = 60;

    static readonly PanelPainter Shared = new();

    Brush brush;

    // The part of the picture that the canvas fills.
    Vector4 viewport;

    // The clipping rectangle, from its lower left to its upper right corner.
    (Vector2 Low, Vector2 High) clip;

    // The occluder that the walk has yet to reach. All before it is hidden.
    SceneObject? occluder;

    public static void Paint()
    {
        Shared.occluder = Occluder.Front;
        Shared.WalkAll();
    }

    protected override void WalkCanvas(Canvas canvas)
    {
        brush = new(Matrix3x2.Identity, 1, 0);
        clip = (-Canvas.ScreenSize / 2, Canvas.ScreenSize / 2);
        viewport = canvas.OwnArea;
        CanvasProjection.Begin(viewport);
        QuadBatch.Begin();
        base.WalkCanvas(canvas);
        QuadBatch.End();
        CanvasProjection.End();
    }

    protected override void Visit(SceneObject at)
    {
        if (at == occluder) occluder = null;
        if (occluder is not null && !Contains(at, occluder)) return;
        if (IsModel(at))
        {
            QuadBatch.End();
            SceneDrawer.DrawOnCanvas(at);
            QuadBatch.Begin();
            return;
        }
        var (outerBrush, outerClip) = (brush, clip);
        foreach (var part in at.Parts)
            if (part is Touchable touchable) Prepare(touchable);
        foreach (var part in at.Parts)
            if (part is Widget { Enabled: true } widget)
            {
                brush = brush with { Alpha = brush.Alpha * Math.Clamp(widget.Alpha, 0, 1) };
                if (brush.Alpha > 0 && !IsClippedAway(widget)) Paint(widget);
                if (widget.Clips) ClipTo(widget);
            }
        if (brush.Alpha > 0) WalkBelow(at);
        brush = outerBrush;
        if (clip != outerClip) Clip(outerClip);
    }

    /// <summary>A shrunken canvas leaves a gap on both sides. Veils and backdrops, which span its width, are stretched over the gaps.</summary>
    void Paint(Widget widget)
    {
        var spans = viewport.Z < 1 && widget is Image && widget.Extent.X >= Canvas.ScreenSize.X && clip.High.X - clip.Low.X >= Canvas.ScreenSize.X;
        if (spans) Enter(viewport with { X = 0, Z = 1 });
        widget.Paint(brush with { Place = ToCanvas(widget.Owner) });
        if (spans) Enter(viewport);
    }

    /// <summary>Rows that are scrolled out of a list cost no draw calls.</summary>
    bool IsClippedAway(Widget widget)
    {
        var place = ToCanvas(widget.Owner);
        var reach = (MathF.Abs(place.M12) * widget.Extent.X + MathF.Abs(place.M22) * widget.Extent.Y) / 2 + MathF.Abs(place.M22) * Overhang;
        return place.M32 + reach < clip.Low.Y || place.M32 - reach > clip.High.Y;
    }

    void Enter(Vector4 part)
    {
        QuadBatch.Flush();
        Viewport.Enter(part);
        Viewport.Clip(clip.Low, clip.High);
    }

    void Prepare(Touchable touchable)
    {
        var at = touchable.Owner;
        if (touchable.Grey) brush = brush with { Grey = 1 };
        if (touchable.Squeeze is < 1 and var squeeze)
            brush = brush with { Place = Matrix3x2.CreateScale(squeeze, new Vector2(at.Position.X, at.Position.Y)) * brush.Place };
        if (touchable is ScrollArea && at.Get<Widget>() is { } widget) ClipTo(widget);
    }

    void ClipTo(Widget widget)
    {
        var (at, half) = (widget.Owner, widget.Extent / 2);
        Vector2 one = Vector2.Transform(-half, ToCanvas(at)), other = Vector2.Transform(half, ToCanvas(at));
        Clip((Vector2.Max(clip.Low, Vector2.Min(one, other)), Vector2.Min(clip.High, Vector2.Max(one, other))));
    }

    void Clip((Vector2 Low, Vector2 High) to)
    {
        clip = to;
        QuadBatch.Flush();
        Viewport.Clip(to.Low, to.High);
    }

    Matrix3x2 ToCanvas(SceneObject at) => Canvas.TransformOf(at) * brush.Place;

    static bool Contains(SceneObject tree, SceneObject part) => part.Parent is { } parent && (parent == tree || Contains(tree, parent));

    /// <summary>Meshes and particles without any widget among them are one model.</summary>
    static bool IsModel(SceneObject at) =>
        at.Get<Widget>() is null && (HasBelow<MeshView>(at) || HasBelow<Particles>(at)) && !HasBelow<Widget>(at);

    static bool HasBelow<T>(SceneObject at) where T : Component => at.GetBelow<T>(inactiveToo: true) is not null;
}
