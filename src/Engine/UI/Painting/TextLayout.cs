using System.Runtime.InteropServices;
using System.Text;

namespace Scamper.Engine;

public enum Align { Left, Centre, Right }

/// <summary>Where each letter of a text stands. A change of the text reuses what is there.</summary>
internal sealed class TextLayout
{
    /// <summary>From one line to the next, in sizes of the text.</summary>
    public const float LineHeight = 1.3f;

    /// <summary>From the lower edge of a line up to where its letters stand, in sizes of the text.</summary>
    public const float Baseline = 0.28f;

    const float SmallestShare = 0.3f;

    // These never begin a line.
    const string Closing = "，。！？；：、）》】」』”’,.!?;:)]}%…";

    readonly List<Letter> letters = [];
    readonly List<float> lineWidths = [];
    readonly Stack<Colour> colours = new();

    /// <summary>A letter of the text without its tags; X is the left edge from the start of the line.</summary>
    public record struct Letter(int Code, int Place, int Line, float X, float Width, Colour? Colour);

    public ReadOnlySpan<Letter> Letters => CollectionsMarshal.AsSpan(letters);

    /// <summary>The size of the letters after the text has shrunk to fit.</summary>
    public float FontSize { get; private set; }

    /// <summary>The room that the text takes.</summary>
    public Vector2 Size { get; private set; }

    public float WidthOfLine(int line) => lineWidths[line];

    /// <param name="text">May hold <c>&lt;color=#RRGGBB&gt;</c> and <c>&lt;/color&gt;</c>; further tags stand as they are.</param>
    /// <param name="room">What the text has to fit into; 0 is no bound.</param>
    public void Set(ReadOnlySpan<char> text, float fontSize, Vector2 room, bool wrap, bool tags = true)
    {
        Read(text, tags);
        var share = 1f;
        Arrange(fontSize, wrap ? room.X : 0);
        if (!wrap)
        {
            if (room.X > 0 && Size.X > room.X) share = room.X / Size.X;
            if (room.Y > 0 && Size.Y * share > room.Y) share = room.Y / Size.Y;
            share = Math.Max(share, SmallestShare);
            if (share < 1) Arrange(fontSize * share, 0);
            return;
        }
        while (share > SmallestShare && (room.X > 0 && Size.X > room.X || room.Y > 0 && Size.Y > room.Y))
        {
            share *= 0.95f;
            Arrange(fontSize * share, room.X);
        }
    }

    /// <summary>Breaks a wrapped text between its clauses where that takes no more lines, and otherwise into lines of about equal length.</summary>
    public void Balance()
    {
        var (lines, width, step) = (lineWidths.Count, Size.X, FontSize / 2);
        if (lines < 2) return;
        Arrange(FontSize, width, betweenClauses: true);
        if (lineWidths.Count == lines && Size.X <= width) return;
        do
        {
            width -= step;
            Arrange(FontSize, width);
        } while (lineWidths.Count == lines && width > FontSize);
        Arrange(FontSize, width + step);
    }

    void Read(ReadOnlySpan<char> text, bool tags)
    {
        letters.Clear();
        colours.Clear();
        var place = 0;
        for (var i = 0; i < text.Length;)
        {
            if (tags && text[i] == '<' && TagAt(text[i..]) is > 0 and var length)
            {
                i += length;
                continue;
            }
            Rune.DecodeFromUtf16(text[i..], out var rune, out var taken);
            letters.Add(new(rune.Value, place, 0, 0, rune.Value == '\n' ? 0 : Typeface.WidthOf(rune.Value), colours.Count > 0 ? colours.Peek() : null));
            place += taken;
            i += taken;
        }
    }

    /// <summary>The length of the tag with which the text begins, or 0.</summary>
    int TagAt(ReadOnlySpan<char> text)
    {
        const string open = "<color=", close = "</color>";
        if (text.StartsWith(close))
        {
            colours.TryPop(out _);
            return close.Length;
        }
        var end = text.IndexOf('>');
        if (!text.StartsWith(open) || end < 0 || !Colour.TryParse(text[open.Length..end], out var colour)) return 0;
        colours.Push(colour);
        return end + 1;
    }

    void Arrange(float fontSize, float width, bool betweenClauses = false)
    {
        FontSize = fontSize;
        lineWidths.Clear();
        var all = CollectionsMarshal.AsSpan(letters);
        var start = 0;
        var widest = 0f;
        while (start < all.Length || lineWidths.Count == 0)
        {
            var end = EndOfLine(all, start, width > 0 ? width / fontSize + 1e-4f : float.MaxValue, betweenClauses);
            var x = 0f;
            foreach (ref var letter in all[start..end])
            {
                letter.Line = lineWidths.Count;
                letter.X = x * fontSize;
                x += letter.Width;
            }
            // A space at the end of a line takes no room.
            if (end < all.Length && end > start && all[end - 1].Code == ' ') x -= all[end - 1].Width;
            lineWidths.Add(x * fontSize);
            widest = Math.Max(widest, x * fontSize);
            start = end;
        }
        Size = new(widest, lineWidths.Count * LineHeight * fontSize);
    }

    /// <param name="betweenClauses">Breaks only after a punctuation mark; a clause that is too long overflows.</param>
    static int EndOfLine(ReadOnlySpan<Letter> all, int start, float room, bool betweenClauses)
    {
        var used = 0f;
        var lastBreak = -1;
        for (var i = start; i < all.Length; i++)
        {
            if (all[i].Code == '\n') return i + 1;
            if (i > start && CanBreak(all[i - 1].Code, all[i].Code) && (!betweenClauses || IsClosing(all[i - 1].Code))) lastBreak = i;
            used += all[i].Width;
            if (used <= room || i == start || all[i].Code == ' ') continue;
            if (lastBreak > start) return lastBreak;
            if (!betweenClauses) return i;
        }
        return all.Length;
    }

    /// <summary>Between Chinese characters anywhere; Latin words stay whole, and so does a number with the character that it counts.</summary>
    static bool CanBreak(int before, int after) =>
        before == ' ' || ((before >= 0x2E80 || after >= 0x2E80 && before is not (>= '0' and <= '9')) && !IsClosing(after));

    static bool IsClosing(int code) => code < 0xFFFF && Closing.Contains((char)code);
}
