using System.Security;
using System.Text;
using System.Text.RegularExpressions;
using System.Xml;
using System.Xml.Linq;

namespace Scamper.Studio.Editing;

/// <summary>Edits the text of an XML file in place, so that comments, placeholders and layout stay as they were written.</summary>
sealed partial class XmlPatch
{
    readonly string text;
    readonly List<int> lineStarts = [0];
    readonly List<(int Start, int End, string Text)> edits = [];

    public XmlPatch(string text)
    {
        this.text = text;
        for (var i = 0; i < text.Length; i++)
            if (text[i] == '\n') lineStarts.Add(i + 1);
    }

    public bool IsEmpty => edits.Count == 0;

    public void SetAttribute(XElement element, string name, string value)
    {
        var written = $"{name}=\"{SecurityElement.Escape(value)}\"";
        if (element.Attribute(name) is { } old) edits.Add((OffsetOf(old), OffsetOf(old) + Attribute().Match(text, OffsetOf(old)).Length, written));
        else Insert(OffsetOf(element) + element.Name.LocalName.Length, " " + written);
    }

    /// <summary>Replaces the text between the tags of an element.</summary>
    public void SetValue(XElement element, string value)
    {
        var (open, close) = TagsOf(element);
        edits.Add((open.Index + open.Length, close.Index, SecurityElement.Escape(value)));
    }

    /// <summary>Removes an element, with its line if nothing else stands there.</summary>
    public void Remove(XElement element)
    {
        var (open, close) = TagsOf(element);
        int start = open.Index, end = close.Index + close.Length, lineStart = LineStartOf(element);
        var lineEnd = text.IndexOf('\n', end) + 1;
        var isAlone = lineEnd > 0 && text.AsSpan(lineStart..start).IsWhiteSpace() && text.AsSpan(end..lineEnd).IsWhiteSpace();
        edits.Add(isAlone ? (lineStart, lineEnd, "") : (start, end, ""));
    }

    /// <summary>Adds elements as the last children of another, each on lines of its own.</summary>
    public void Append(XElement parent, IEnumerable<XElement> children)
    {
        var (open, close) = TagsOf(parent);
        var indent = string.Concat(text.Skip(LineStartOf(parent)).TakeWhile(letter => letter == ' '));
        var lines = string.Concat(children.SelectMany(child => child.ToString().Replace(" />", "/>").Split('\n'))
            .Select(line => $"\n{indent}  {line.TrimEnd()}"));
        var end = open.Index + open.Length;
        if (open == close) edits.Add((text.AsSpan(0, end - "/>".Length).TrimEnd().Length, end, $">{lines}\n{indent}</{parent.Name}>"));
        else if (text.AsSpan(0, close.Index).TrimEnd().Length is var last && last < close.Index) Insert(last, lines);
        else Insert(close.Index, $"{lines}\n{indent}");
    }

    /// <summary>The text with all edits. An edit inside a removed element is dropped.</summary>
    public override string ToString()
    {
        var (result, done) = (new StringBuilder(), 0);
        foreach (var (start, end, inserted) in edits.OrderBy(edit => edit.Start))
            if (start >= done)
            {
                result.Append(text, done, start - done).Append(inserted);
                done = end;
            }
            // What is appended behind a removed last child goes where that stood: on a line that ends, and does not begin, with a line break.
            else if (start == end && text.AsSpan(start..done).IsWhiteSpace()) result.Append(inserted.AsSpan(1)).Append('\n');
        return result.Append(text, done, text.Length - done).ToString();
    }

    void Insert(int at, string inserted) => edits.Add((at, at, inserted));

    int LineStartOf(IXmlLineInfo node) => lineStarts[node.LineNumber - 1];

    /// <summary>The offset of an element's or attribute's name.</summary>
    int OffsetOf(IXmlLineInfo node) => LineStartOf(node) + node.LinePosition - 1;

    /// <summary>The opening and the closing tag of an element; twice the same for an empty one.</summary>
    (Match Open, Match Close) TagsOf(XElement element)
    {
        var open = Tag().Match(text, OffsetOf(element) - 1);
        var depth = 0;
        for (var tag = open; ; tag = tag.NextMatch())
        {
            if (!tag.Value.StartsWith("<!--", StringComparison.Ordinal) && !tag.Value.EndsWith("/>", StringComparison.Ordinal))
                depth += tag.Value[1] == '/' ? -1 : 1;
            if (depth == 0) return (open, tag);
        }
    }

    [GeneratedRegex("""<!--.*?-->|<(?:"[^"]*"|'[^']*'|[^>"'])*>""", RegexOptions.Singleline)]
    private static partial Regex Tag();

    [GeneratedRegex("""\G[^=]*=\s*(?:"[^"]*"|'[^']*')""")]
    private static partial Regex Attribute();
}
