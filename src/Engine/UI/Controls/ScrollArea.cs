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

    /// <summary>The scrolled object; its widget's size can change at any time.</summary>
    public SceneObject? Content;

    public bool Horizontal, Vertical = true;
    public ScrollKind Kind;

    /// <summary>The content's size that its position was last settled for. Kept by the engine; copies need it.</summary>
    public Vector2 SettledFor;

    Vector2 speed;
    bool drawn;

    /// <summary>The content has moved, with its new place.</summary>
    public event Action<Vector2>? Moved;

    public event Action? DragEnded;

    /// <summary>Where the content is, around the centre of the area.</summary>
    public Vector2 Place => Content.Alive() ? new(Content.LocalPosition.X, Content.LocalPosition.Y) : default;

    Vector2 Room => Owner.Get<Widget>()?.Extent ?? default;

    Vector2 ContentSize => Content?.Get<Widget>()?.Extent ?? default;

    /// <summary>Puts the content at its start.</summary>
    public void ScrollToStart() => Stop(Ends().Start);

    public void ScrollToEnd() => Stop(Ends().End);

    /// <summary>Brings a part of the content as near to the middle of the area as the content's ends allow.</summary>
    public void Reveal(SceneObject part) =>
        Stop(Held(Place - Owner.ToLocal(part.Position).AsVector2() * new Vector2(Horizontal ? 1 : 0, Vertical ? 1 : 0)));

    void Stop(Vector2 place)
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
    public void Turn(float notches) => MoveTo(Held(Place + new Vector2(Vertical ? 0 : notches, Vertical ? -notches : 0) * WheelStep));

    internal override bool TakesDrag(Vector2 way) => Horizontal && Vertical || (MathF.Abs(way.X) > MathF.Abs(way.Y) ? Horizontal : Vertical);

    internal void Halt() => speed = default;

    internal override void OnDragged(Touch touch)
    {
        drawn = true;
        var way = Owner.ToLocal(Canvas.FromPointer(touch.Position, Owner)) - Owner.ToLocal(Canvas.FromPointer(touch.Position - touch.Step, Owner));
        var step = new Vector2(Horizontal ? way.X : 0, Vertical ? way.Y : 0);
        // Beyond its ends the content follows the finger only half the way.
        if (Kind == ScrollKind.Elastic && Held(Place) != Place) step /= 2;
        speed = Clock.RealDelta > 0 ? (speed + step / Clock.RealDelta) / 2 : default;
        MoveTo(Place + step);
    }

    internal override void OnReleased(Touch touch)
    {
        if (!drawn) return;
        drawn = false;
        Tell(DragEnded);
    }

    protected internal override void OnDisabled() => (speed, drawn) = (default, false);

    protected internal override void OnUpdate()
    {
        if (drawn || !Content.Alive()) return;
        // Content that has grown in this frame is not overscrolled.
        Arrange();
        var place = Place;
        var back = Kind == ScrollKind.Elastic ? Held(place) - place : default;
        if (speed == default && back == default) return;
        speed *= MathF.Exp(-Friction * Clock.RealDelta);
        if (back != default) speed = default;
        if (speed.LengthSquared() < 25) speed = default;
        var next = place + speed * Clock.RealDelta + back * Math.Min(1, Spring * Clock.RealDelta);
        MoveTo(back.LengthSquared() < 0.25f && speed == default ? place + back : next);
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
    Vector2 Held(Vector2 place)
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
