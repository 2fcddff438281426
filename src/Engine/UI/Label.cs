using System.Runtime.CompilerServices;

namespace Scamper.Engine;

/// <summary>A text in a panel. Where it has a size it shrinks until it fits. <c>&lt;color=#RRGGBB&gt;…&lt;/color&gt;</c> colours a part of it.</summary>
public sealed class Label : Widget
{
    readonly TextLayout layout = new();
    char[] letters = [];
    int length;
    string? text = "";
    (float FontSize, Vector2 Size, bool Wrap, bool Tags, bool IsBalanced)? laidOut;

    public float FontSize = 32;
    public Align Align = Align.Centre;

    /// <summary>Breaks lines that are longer than the widget is wide, and begins at its top.</summary>
    public bool Wrap;

    /// <summary>Whether colour tags are read. Off, the text stands as it is, as one that a player has typed must.</summary>
    public bool Tags = true;

    /// <summary>Sets a wrapped text in the middle of the widget's height instead; centred lines also get about equal lengths.</summary>
    public bool Middle;

    /// <summary>The edge around the letters, thicker below; none where it is clear.</summary>
    public Colour Outline = Colour.Clear;

    [Authored]
    public string Text
    {
        get => text ??= new(letters, 0, length);
        set => Set(value);
    }

    /// <summary>Whether it has been written with <see cref="Write"/>, as figures are that keep changing.</summary>
    internal bool IsCounter { get; private set; }

    /// <summary>Sets a text without allocating, as in <c>distance.Write($"{metres} 米")</c>.</summary>
    public void Write(ref DefaultInterpolatedStringHandler text)
    {
        IsCounter = true;
        Set(text.Text);
        text.Clear();
    }

    void Set(ReadOnlySpan<char> value)
    {
        if (value.SequenceEqual(letters.AsSpan(0, length))) return;
        if (letters.Length < value.Length) letters = new char[value.Length + 8];
        value.CopyTo(letters);
        length = value.Length;
        text = null;
        laidOut = null;
    }

    /// <summary>The room that the letters take.</summary>
    public Vector2 TextSize => Layout.Size;

    /// <summary>The size of the letters after the text has shrunk to fit.</summary>
    public float ShownFontSize => Layout.FontSize;

    /// <summary>The letters of the text that the game's font lacks. Another machine may have no font for them at all.</summary>
    public string MissingLetters => string.Concat(Text.EnumerateRunes().Where(letter => letter.Value > ' ' && !Typeface.Has(letter.Value)).Distinct());

    protected override Vector2 Natural => Layout.Size;

    internal override bool Shows => length > 0;

    internal TextLayout Layout
    {
        get
        {
            var isBalanced = Wrap && Middle && Align == Align.Centre;
            var wanted = (FontSize, Size, Wrap, Tags, isBalanced);
            if (laidOut == wanted) return layout;
            laidOut = wanted;
            layout.Set(letters.AsSpan(0, length), FontSize, Size, Wrap, Tags);
            if (isBalanced) layout.Balance();
            return layout;
        }
    }

    /// <summary>Where some letters stand, around the label's centre: one box for each line that they touch. Places count without the tags.</summary>
    public List<(Vector2 Low, Vector2 High)> BoxesOf(int first, int count)
    {
        var boxes = new List<(Vector2 Low, Vector2 High)>();
        var line = -1;
        foreach (var letter in Layout.Letters)
        {
            if (letter.Place < first || letter.Place >= first + count) continue;
            var corner = CornerOf(letter);
            var high = corner + new Vector2(letter.Width * Layout.FontSize, TextLayout.LineHeight * Layout.FontSize);
            if (letter.Line != line) boxes.Add((corner, high));
            else boxes[^1] = (boxes[^1].Low, high);
            line = letter.Line;
        }
        return boxes;
    }

    /// <summary>The lower left corner of a letter's room.</summary>
    internal Vector2 CornerOf(in TextLayout.Letter letter)
    {
        var extent = Extent;
        var spare = extent.X - Layout.WidthOfLine(letter.Line);
        var left = -extent.X / 2 + Align switch { Align.Left => 0, Align.Centre => spare / 2, _ => spare };
        var top = Wrap && !Middle ? extent.Y / 2 : Layout.Size.Y / 2;
        return new(left + letter.X, top - (letter.Line + 1) * TextLayout.LineHeight * Layout.FontSize);
    }

    internal override void Paint(in Brush brush) => LabelPainter.Paint(this, brush);
}
