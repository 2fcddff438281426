namespace Scamper.Engine;

/// <summary>A picture in a panel. A picture with borders is drawn as a nine-slice; without a picture the widget is filled with its colour.</summary>
public sealed class Image : Widget
{
    public Picture? Picture;

    /// <summary>Shows the picture as large as fits into the widget, rather than stretched to fill it.</summary>
    public bool KeepShape;

    /// <summary>The part that is shown, from 0 to 1.</summary>
    public float Fill = 1;

    /// <summary>The side from which <see cref="Fill"/> counts.</summary>
    public Sides FillFrom = Sides.Left;

    protected override Vector2 Natural => Picture is { } picture ? new(picture.Width, picture.Height) : default;

    internal override bool Shows => true;

    /// <summary>Takes the size of the picture.</summary>
    public void SetNativeSize() => Size = Natural;

    internal override void Paint(in Brush brush) => ImagePainter.Paint(this, brush);
}
