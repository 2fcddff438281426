/*
 * Turns widgets and lines of text into world-space rectangles that the layout rules can compare.
 * Of and LinesOf hand local corners to Around, which converts them. Slack works in favour of the
 * panel both ways: Holds forgives 2 units outside, and Overlaps needs more than 2 on both axes.
 */
namespace Scamper.Game.Tools;

/// <summary>An upright rectangle of the canvas.</summary>
readonly record struct Box(Vector2 Low, Vector2 High)
{
    /// <summary>How far things may cross a line before that counts.</summary>
    const float Slack = 2;

    public static readonly Box Screen = new(-Canvas.ScreenSize / 2, Canvas.ScreenSize / 2);

    public Vector2 Centre => (Low + High) / 2;
    public Vector2 Size => High - Low;

    public static Box Of(Widget widget) => Around(widget.Owner, -widget.Extent / 2, widget.Extent / 2);

    /// <summary>The boxes around the ink of each line of a text.</summary>
    public static List<Box> LinesOf(Label label) => label.BoxesOf(0, int.MaxValue).ConvertAll(line =>
    {
        var leading = new Vector2(0, (line.High.Y - line.Low.Y - label.ShownFontSize) / 2);
        return Around(label.Owner, line.Low + leading, line.High - leading);
    });

    public bool Holds(Vector2 point) => point == Vector2.Clamp(point, Low - new Vector2(Slack), High + new Vector2(Slack));

    public bool Holds(Box other) => Holds(other.Low) && Holds(other.High);

    public bool Overlaps(Box other) => Vector2.Min(High, other.High) - Vector2.Max(Low, other.Low) is { X: > Slack, Y: > Slack };

    static Box Around(SceneObject space, Vector2 low, Vector2 high)
    {
        // Two corners would not do: a square turned by 45 degrees would shrink to a line.
        var corners = new[] { low, high, new(low.X, high.Y), new(high.X, low.Y) }.Select(corner => space.ToWorld(new(corner, 0)).AsVector2()).ToList();
        return new(corners.Aggregate(Vector2.Min), corners.Aggregate(Vector2.Max));
    }
}
