namespace Scamper.Engine;

/// <summary>Goes through all canvases and what stands on them in the order of painting, from the back to the front.</summary>
internal abstract class WidgetTraversal
{
    readonly Stack<List<SceneObject>> spare = new();

    protected void WalkAll()
    {
        var canvases = Canvas.All;
        // Indexed, since arranging a widget may enable another canvas.
        for (var i = 0; i < canvases.Count; i++)
            if (!canvases[i].IsInner) WalkCanvas(canvases[i]);
    }

    protected virtual void WalkCanvas(Canvas canvas) => Walk(canvas.Owner);

    /// <summary>Looks at one object and goes on with <see cref="WalkBelow"/>, or not.</summary>
    protected abstract void Visit(SceneObject at);

    protected void WalkBelow(SceneObject at)
    {
        if (!HasOrder(at))
        {
            for (var i = 0; i < at.Children.Count; i++) Walk(at.Children[i]);
            return;
        }
        var sorted = spare.TryPop(out var list) ? list : [];
        sorted.AddRange(at.Children);
        sorted.PutInOrder(OrderOf);
        foreach (var child in sorted) Walk(child);
        sorted.Clear();
        spare.Push(sorted);
    }

    void Walk(SceneObject at)
    {
        if (!at.Active) return;
        for (var i = 0; i < at.Parts.Count; i++)
            if (at.Parts[i] is Widget widget) widget.Settle();
            else if (at.Parts[i] is Touchable touchable) touchable.Arrange();
        Visit(at);
    }

    static bool HasOrder(SceneObject at)
    {
        for (var i = 0; i < at.Children.Count; i++)
            if (OrderOf(at.Children[i]) != 0) return true;
        return false;
    }

    static int OrderOf(SceneObject at) => at.Get<Widget>()?.Order ?? 0;
}
