namespace Scamper.Game.UIKit;

/// <summary>Keeps the visible children in a row or a column without gaps for hidden ones, each as large as its widget. A row in a row takes the room of its own children.</summary>
public sealed class LineUp : Component
{
    public float Gap;

    /// <summary>A column runs from the top down, a row from left to right.</summary>
    public bool Vertical;

    /// <summary>The point of the line that stands on this object's position: 0 is its start, 0.5 its middle, 1 its end.</summary>
    public float Anchor = 0.5f;

    float Length
    {
        get
        {
            var children = Owner.Children;
            var length = -Gap;
            for (var i = 0; i < children.Count; i++) length += RoomFor(children[i]);
            return length;
        }
    }

    protected override void OnLateUpdate()
    {
        var children = Owner.Children;
        var along = -Length * Anchor;
        for (var i = 0; i < children.Count; i++)
        {
            var room = RoomFor(children[i]);
            var place = children[i].LocalPosition;
            var centre = along + (room - Gap) / 2;
            children[i].LocalPosition = Vertical ? place with { Y = -centre } : place with { X = centre };
            along += room;
        }
    }

    float RoomFor(SceneObject child) => child.Active && SizeOf(child) is > 0 and var size ? size + Gap : 0;

    float SizeOf(SceneObject child)
    {
        if (child.Get<Widget>() is { } widget) return widget.Enabled ? widget.Extent[Vertical ? 1 : 0] : 0;
        return child.Get<LineUp>() is { } line && line.Vertical == Vertical ? line.Length : 0;
    }
}
