namespace Scamper.Engine;

public enum ScrollKind
{
    /// <summary>The content starts at the upper left edge and springs back to its ends.</summary>
    Elastic,

    /// <summary>The content goes wherever it is dragged.</summary>
    Free,
}

/// <summary>A scroll view. Content outside it is clipped, and takes no touches.</summary>
public sealed class ScrollArea : Touchable
{
    // The rates, per second, at which a fling slows down and overscroll springs back; and the units for a notch of the wheel.
    const float Friction = 4, Spring = 12, WheelStep = 90;

    /// <summary>A finger that has rested for more seconds than this before it lets go does not fling the content.</summary>
    const float LongestRest = 0.15f;

    /// <summary>The scrolled object; its widget's size can change at any time.</summary>
    public SceneObject? Content;

    public bool Horizontal, Vertical = true;
    public ScrollKind Kind;

    /// <summary>The content's size that its position was last settled for. Kept by the engine; copies need it.</summary>
    public Vector2 SettledFor;

    Vector2 velocity;
    bool isDragged;
    double lastDragTime;

    /// <summary>The content has moved, with its new place.</summary>
    public event Action<Vector2>? Moved;

    public event Action? DragEnded;

    /// <summary>Where the content is, around the centre of the area.</summary>
    public Vector2 Place => Content.Alive() ? new(Content.LocalPosition.X, Content.LocalPosition.Y) : default;

    Vector2 Room => Owner.Get<Widget>()?.Extent ?? default;

    Vector2 ContentSize => Content?.Get<Widget>()?.Extent ?? default;

    /// <summary>Puts the content at its start.</summary>
    public void ScrollToStart() => JumpTo(Ends().Start);

    /// <summary>Brings a part of the content as near to the middle of the area as the content's ends allow.</summary>
    public void Reveal(SceneObject part) =>
        JumpTo(Clamped(Place - Owner.ToLocal(part.Position).AsVector2() * new Vector2(Horizontal ? 1 : 0, Vertical ? 1 : 0)));

    void JumpTo(Vector2 place)
    {
        Arrange();
        Halt();
        MoveTo(place);
    }

    /// <summary>Whether a point of the canvas is inside.</summary>
    internal bool Holds(Vector3 place)
    {
        Vector3 local = Owner.ToLocal(place);
        var half = Room / 2;
        return MathF.Abs(local.X) <= half.X && MathF.Abs(local.Y) <= half.Y;
    }

    /// <summary>Scrolls by notches of the mouse wheel; positive ones lead towards the start.</summary>
    public void Turn(float notches) => MoveTo(Clamped(Place + new Vector2(Vertical ? 0 : notches, Vertical ? -notches : 0) * WheelStep));

    internal override bool TakesDrag(Vector2 way) => Horizontal && Vertical || (MathF.Abs(way.X) > MathF.Abs(way.Y) ? Horizontal : Vertical);

    internal void Halt() => velocity = default;

    internal override void OnDragged(Touch touch)
    {
        isDragged = true;
        lastDragTime = Clock.Real;
        var way = Owner.ToLocal(Canvas.FromPointer(touch.Position, Owner)) - Owner.ToLocal(Canvas.FromPointer(touch.Position - touch.Step, Owner));
        var step = new Vector2(Horizontal ? way.X : 0, Vertical ? way.Y : 0);
        // Beyond its ends the content follows the finger only half the way.
        if (Kind == ScrollKind.Elastic && Clamped(Place) != Place) step /= 2;
        velocity = Clock.RealDelta > 0 ? (velocity + step / Clock.RealDelta) / 2 : default;
        MoveTo(Place + step);
    }

    internal override void OnReleased(Touch touch)
    {
        if (!isDragged) return;
        isDragged = false;
        if (Clock.Real - lastDragTime > LongestRest) Halt();
        Tell(DragEnded);
    }

    protected internal override void OnDisabled()
    {
        velocity = default;
        isDragged = false;
    }

    protected internal override void OnUpdate()
    {
        if (isDragged || !Content.Alive()) return;
        // Content that has grown in this frame is not overscrolled.
        Arrange();
        var place = Place;
        var back = Kind == ScrollKind.Elastic ? Clamped(place) - place : default;
        if (velocity == default && back == default) return;
        velocity *= MathF.Exp(-Friction * Clock.RealDelta);
        if (back != default) velocity = default;
        if (velocity.LengthSquared() < 25) velocity = default;
        var next = place + velocity * Clock.RealDelta + back * Math.Min(1, Spring * Clock.RealDelta);
        MoveTo(back.LengthSquared() < 0.25f && velocity == default ? place + back : next);
    }

    internal override void Arrange()
    {
        if (Kind == ScrollKind.Free || !Content.Alive()) return;
        if (SettledFor == default) SettledFor = Room;
        var grown = ContentSize - SettledFor;
        if (grown == default) return;
        SettledFor += grown;
        Content.LocalPosition += new Vector3(grown.X, -grown.Y, 0) / 2;
    }

    void MoveTo(Vector2 place)
    {
        if (!Content.Alive() || place == Place) return;
        Content.LocalPosition = new(place, Content.LocalPosition.Z);
        Tell(Moved, place);
    }

    /// <summary>The nearest place at which the content fills the area, or begins at its edge where it is smaller.</summary>
    Vector2 Clamped(Vector2 place)
    {
        if (Kind == ScrollKind.Free) return place;
        var (start, end) = Ends();
        return Vector2.Clamp(place, Vector2.Min(start, end), Vector2.Max(start, end));
    }

    (Vector2 Start, Vector2 End) Ends()
    {
        var spare = (ContentSize - Room) / 2;
        var start = spare * new Vector2(1, -1);
        return (start, start - Vector2.Max(spare, default) * new Vector2(2, -2));
    }
}
