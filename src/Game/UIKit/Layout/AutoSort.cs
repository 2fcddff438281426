namespace Scamper.Game.UIKit;

public enum SortDirect { TopToBottm, BottomToTop, LeftToRight, RightToLeft }

/// <summary>A child of an <see cref="AutoSort"/>.</summary>
public sealed record SortItem(SceneObject obj, SortDirect dirct) : IComparable<SortItem>
{
    /// <summary>The way from one child to the next.</summary>
    public Vector3 Step => dirct switch
    {
        SortDirect.TopToBottm => -Maths.Up,
        SortDirect.BottomToTop => Maths.Up,
        SortDirect.LeftToRight => Maths.Right,
        _ => -Maths.Right,
    };

    public int CompareTo(SortItem? item) => item is null ? 1 : Vector3.Dot(obj.LocalPosition, Step).CompareTo(Vector3.Dot(item.obj.LocalPosition, Step));
}

/// <summary>Packs the active children into a row or column, in the order in which the template placed them, so that hidden ones leave no gap.</summary>
public sealed class AutoSort : Component
{
    public int itemSize = 160;
    public SortDirect direct = SortDirect.BottomToTop;

    /// <summary>The place of the first active child. It is taken from the child that leads the row at creation.</summary>
    public Vector3 anchorPos;

    List<SortItem> sorts = [];

    public void GOPositionAdaption()
    {
        var placed = 0;
        foreach (var item in sorts)
            if (item.obj.Alive() && item.obj.Active) item.obj.LocalPosition = anchorPos + item.Step * itemSize * placed++;
    }

    public void Sort() => GOPositionAdaption();

    protected override void OnCreated()
    {
        // This sort is stable: children at one place keep the order of the tree.
        sorts = [.. Owner.Children.Select(child => new SortItem(child, direct)).Order()];
        if (sorts is [var first, ..]) anchorPos = first.obj.LocalPosition;
    }

    protected override void OnEnabled() => GOPositionAdaption();
}
