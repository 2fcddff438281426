/*
 * Lays out text in a Label and checks where lines break, how far the font shrinks, and the
 * colours, boxes and size that result. The tests set the label's properties and then read Layout,
 * Extent or BoxesOf, with no call in between to refresh them. The widths are chosen by the Chinese
 * letters, which are as wide as the font size, while a line is 1.3 times as high.
 */
namespace Scamper.Tests;

public sealed class LabelTests : IDisposable
{
    readonly TestGame game = new(("templates/None.xml", "<Object/>"));
    readonly Label label = new SceneObject("Label").Add<Label>();

    public void Dispose() => game.Dispose();

    /// <summary>The text as it is shown, a bar between its lines.</summary>
    string Lines()
    {
        // Sorted by line number, so the joined text follows the order of the lines.
        var lines = new SortedDictionary<int, string>();
        foreach (var letter in label.Layout.Letters)
            lines[letter.Line] = lines.GetValueOrDefault(letter.Line, "") + char.ConvertFromUtf32(letter.Code);
        // A line feed is kept among the letters of the layout, so it is taken out here.
        return string.Join('|', lines.Values).Replace("\n", "");
    }

    /// <summary>
    /// Five Chinese letters of 20 fill a width of 100. A full stop may not begin a line, so it
    /// takes the letter before it along, and a digit stays with the letter after it. An unknown tag
    /// is shown as text, and a line holds at least one letter however narrow it is.
    /// </summary>
    [Theory]
    [InlineData("一二三四五六七八", 100, "一二三四五|六七八")]
    [InlineData("一二三四五。六七", 100, "一二三四|五。六七")]
    [InlineData("跑 hello world", 100, "跑 hello |world")]
    [InlineData("一二三四5六七", 100, "一二三四|5六七")]
    [InlineData("一二\n三", 100, "一二|三")]
    [InlineData("<color=#FF0000>一二</color>三四<b>", 400, "一二三四<b>")]
    [InlineData("", 100, "")]
    [InlineData("whole", 1, "w|h|o|l|e")]
    public void LinesBreakWhereChineseAndLatinTextMay(string text, float width, string lines)
    {
        (label.Text, label.FontSize, label.Wrap, label.Size) = (text, 20, true, new(width, 0));
        Assert.Equal(lines, Lines());
    }

    [Theory]
    [InlineData("一二，三四五六七八", "一二，|三四五六七八")]
    [InlineData("一，二三四五六七八九十", "一，二三四五|六七八九十")]
    [InlineData("一二三四五六七八", "一二三四|五六七八")]
    public void ACentredTextBreaksBetweenClausesOrElseEvenly(string text, string lines)
    {
        (label.Text, label.FontSize, label.Wrap, label.Middle, label.Size) = (text, 20, true, true, new(140, 0));
        label.Align = Align.Left;
        // Seven letters fit into 140, and text aligned left fills the line. Centred, it breaks
        // after a comma if both parts fit; in the second case nine letters would follow the comma,
        // so it is split 6 and 5 instead.
        Assert.NotEqual(lines, Lines());
        label.Align = Align.Centre;
        Assert.Equal(lines, Lines());
    }

    /// <summary>
    /// Four letters at 40 are 160 wide, so a width of 100 allows 25, and a height of 26 allows 20.
    /// A size of 0 sets no limit, and 12 is the smallest font. Wrapped into 80 by 110, two lines of
    /// 52 fit unshrunk.
    /// </summary>
    [Theory]
    [InlineData(0, 0, false, 40)]
    [InlineData(400, 60, false, 40)]
    [InlineData(100, 60, false, 25)]
    [InlineData(400, 26, false, 20)]
    [InlineData(1, 1, false, 12)]
    [InlineData(0, 0, true, 40)]
    [InlineData(80, 110, true, 40)]
    [InlineData(80, 60, true, 22.7f)]
    public void ATextShrinksUntilItFits(float width, float height, bool wrap, float fontSize)
    {
        (label.Text, label.FontSize, label.Wrap, label.Size) = ("一二三四", 40, wrap, new(width, height));
        // The font may end up a little smaller than the ideal, but hardly larger, or it would not
        // fit.
        Assert.InRange(label.Layout.FontSize, fontSize * 0.94f, fontSize * 1.01f);
    }

    [Fact]
    public void PartsOfATextAreColouredAndFound()
    {
        (label.Text, label.FontSize, label.Wrap, label.Size, label.Align) = ("看<color=#00FF00>协议内容</color>吧", 20, true, new(60, 52), Align.Left);
        Assert.Equal("看协议|内容吧", Lines());
        var colours = label.Layout.Letters.ToArray().Select(letter => letter.Colour?.G);
        // Letters outside the tag have no colour of their own, hence null.
        Assert.Equal([null, 1, 1, 1, 1, null], colours);
        // The linked words stand on two lines, so they have two boxes.
        Assert.Equal([(new(-10, 0), new(30, 26)), (new(-30, -26), new(10, 0))], label.BoxesOf(1, 4).Select(box => (Round(box.Low), Round(box.High))));

        // Places are measured from the middle of the label, so its 60 by 52 reach from (-30, -26)
        // to (30, 26); rounding removes small differences in letter widths.
        static Vector2 Round(Vector2 place) => new(MathF.Round(place.X), MathF.Round(place.Y));
    }

    [Fact]
    public void AWidgetWithoutASizeTakesThatOfItsText()
    {
        (label.Text, label.FontSize) = ("一二三", 20);
        // Three letters of 20 wide and one line of 26 high; the next change of text must alter the
        // width at once.
        Assert.Equal(new Vector2(60, 26), label.Extent);
        label.Text = "一";
        Assert.Equal(new Vector2(20, 26), label.Extent);
    }
}
