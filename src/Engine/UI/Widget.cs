namespace Scamper.Engine;

/// <summary>The anchors of a widget: the sides of its parent that it keeps its distance to. Two opposite ones stretch it.</summary>
[Flags]
public enum Sides { None = 0, Left = 1, Right = 2, Top = 4, Bottom = 8, Wide = Left | Right, High = Top | Bottom, All = Wide | High }

/// <summary>A rectangle of a panel, around its object's position and in canvas units. By itself it is not seen: it groups,
/// places and fades what is below it.</summary>
public class Widget : Component
{
    /// <summary>A size of 0 takes the natural one of the picture or text. Where the widget is stretched, this is the difference to the parent's size.</summary>
    public Vector2 Size;

    /// <summary>The object's position counts from these sides of its parent, and from the centre where it has none.</summary>
    public Sides Stick;

    /// <summary>Acts on everything below, too.</summary>
    public float Alpha = 1;

    /// <summary>The tint of a picture, the ink of a text.</summary>
    public Colour Colour = Colour.White;

    /// <summary>Lifts the widget in front of siblings with a lower one; equal ones follow the tree.</summary>
    public int Order;

    /// <summary>Whether a picture or text keeps touches from what is behind it.</summary>
    public bool Solid = true;

    /// <summary>Whether all below it is cut off at its edges.</summary>
    public bool Clips;

    /// <summary>The size of the parent that position and size were last settled for. Kept by the engine; copies need it.</summary>
    public Vector2 SettledFor;

    /// <summary>The size that the widget really has.</summary>
    public Vector2 Extent
    {
        get
        {
            if (Size.X != 0 && Size.Y != 0) return Size;
            var natural = Natural;
            return new(Size.X != 0 ? Size.X : natural.X, Size.Y != 0 ? Size.Y : natural.Y);
        }
    }

    /// <summary>The size of what the widget shows.</summary>
    protected virtual Vector2 Natural => default;

    /// <summary>Whether there is something to see, and so to touch.</summary>
    internal virtual bool Shows => false;

    internal virtual void Paint(in Brush brush) { }

    protected internal override void OnCreated() => Settle();

    /// <summary>Applies the anchors. This also happens before each drawing and each hit test.</summary>
    public void Settle()
    {
        if (Stick == Sides.None) return;
        var around = SizeAround(Owner);
        var grown = around - SettledFor;
        if (grown == Vector2.Zero) return;
        SettledFor = around;
        var (moveX, stretchX) = Follow(Stick.HasFlag(Sides.Left), Stick.HasFlag(Sides.Right), grown.X);
        var (moveY, stretchY) = Follow(Stick.HasFlag(Sides.Bottom), Stick.HasFlag(Sides.Top), grown.Y);
        Size += new Vector2(stretchX, stretchY);
        Owner.LocalPosition += new Vector3(moveX, moveY, 0);
    }

    static (float Move, float Stretch) Follow(bool low, bool high, float grown) =>
        low && high ? (0, grown) : ((high ? grown / 2 : 0) - (low ? grown / 2 : 0), 0);

    /// <summary>An object without a widget counts as large as the canvas.</summary>
    static Vector2 SizeAround(SceneObject child) => child.Parent?.Get<Widget>()?.Extent ?? Canvas.ScreenSize;
}
