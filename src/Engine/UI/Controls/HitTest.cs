namespace Scamper.Engine;

/// <summary>Finds the widgets under a point.</summary>
internal sealed class HitTest : WidgetTraversal
{
    static readonly HitTest Shared = new();

    readonly List<SceneObject> found = [];
    Vector2 pointer;
    Vector3 place;

    /// <summary>Everything there that can be touched, from the back to the front. The list holds until the next call.</summary>
    public static List<SceneObject> At(Vector2 pointer)
    {
        Shared.found.Clear();
        Shared.pointer = pointer;
        Shared.WalkAll();
        return Shared.found;
    }

    public static SceneObject? FrontAt(Vector2 pointer) => At(pointer) is [.., var front] ? front : null;

    protected override void WalkCanvas(Canvas canvas)
    {
        place = Canvas.FromPointer(pointer, canvas.Owner);
        base.WalkCanvas(canvas);
    }

    protected override void Visit(SceneObject at)
    {
        if (at.Get<ScrollArea>() is { } area && !area.Holds(place)) return;
        if (IsHit(at)) found.Add(at);
        WalkBelow(at);
    }

    /// <summary>A visible solid widget blocks touches; a touchable one does so even where it is invisible.</summary>
    bool IsHit(SceneObject at)
    {
        var answers = at.Get<Touchable>() is { Catches: true };
        foreach (var part in at.Parts)
            if (part is Widget { Enabled: true } widget && (answers || widget.Shows && widget.Solid) && Holds(widget)) return true;
        return false;
    }

    bool Holds(Widget widget)
    {
        // A widget that is scaled to nothing takes no touch.
        if (!Matrix3x2.Invert(Canvas.TransformOf(widget.Owner), out var toLocal)) return false;
        var local = Vector2.Transform(place.AsVector2(), toLocal);
        var half = widget.Extent / 2;
        return MathF.Abs(local.X) <= half.X && MathF.Abs(local.Y) <= half.Y;
    }
}
