using System.Text;

namespace Scamper.Engine;

/// <summary>A line of text that the player types after tapping it.</summary>
public sealed class InputField : Touchable
{
    const float Blink = 0.5f;

    public string Text = "";

    /// <summary>The number of letters that it takes; 0 is no bound.</summary>
    public int MaxLength;

    /// <summary>Shows the text.</summary>
    public Label? Line;

    /// <summary>Shown while there is no text, also behind the caret.</summary>
    public SceneObject? Hint;

    /// <summary>The operation that each change by the player calls, and the one that the Enter key calls.</summary>
    public Handler? Change, Submit;

    /// <summary>The one field to which the keys belong now.</summary>
    static InputField? focused;

    /// <summary>The frame in which it got the keys. The key of a remote that has chosen the field is neither typed nor submits it.</summary>
    int focusedInFrame;

    (string Text, bool Caret) shown = ("", false);

    public event Action<string>? Changed, Submitted;

    /// <summary>Whether what is typed goes here.</summary>
    public bool Focused => focused == this;

    /// <summary>Whether the keys belong to some field now.</summary>
    public static bool AnyFocused => focused is not null;

    /// <summary>Whether a key belongs to the field that has the focus. One that submits nothing has no use for Enter.</summary>
    public static bool Takes(Key key) => focused is { } field && (key != Key.Enter || field.Submit is not null);

    internal override bool IsForTaps => true;

    public void Focus()
    {
        if (!Running || Focused) return;
        focused = this;
        focusedInFrame = Clock.Frame;
    }

    /// <summary>Gives the keys back, if they belong to this field.</summary>
    public void Blur()
    {
        if (Focused) focused = null;
    }

    internal override void OnTapped(Touch touch) => Focus();

    protected internal override void OnDisabled() => Blur();

    protected internal override void OnUpdate()
    {
        if (!Focused || focusedInFrame == Clock.Frame) return;
        if (Pointer.Down && !Pointer.IsOn(Owner)) Blur();
        if (Keys.Typed.Length > 0) Take(Keys.Typed);
        if (!Keys.Down(Key.Enter)) return;
        Blur();
        Submit?.Call(Owner);
        Tell(Submitted, Text);
    }

    void Take(string typed)
    {
        var runes = Text.EnumerateRunes().ToList();
        foreach (var letter in typed.EnumerateRunes())
            if (letter.Value == '\b' && runes.Count > 0) runes.RemoveAt(runes.Count - 1);
            else if (!Rune.IsControl(letter) && (MaxLength == 0 || runes.Count < MaxLength)) runes.Add(letter);
        var text = string.Concat(runes);
        if (text == Text) return;
        Text = text;
        Change?.Call(Owner);
        Tell(Changed, text);
    }

    internal override void Arrange()
    {
        if (Hint.Alive()) Hint.Active = Text.Length == 0;
        var wanted = (Text, Focused && Clock.Real % (2 * Blink) < Blink);
        if (!Line.Alive() || wanted == shown) return;
        shown = wanted;
        Line.Text = shown.Caret ? Text + "|" : Text;
        Line.Tags = false;
    }

    [GameStart]
    internal static void Reset() => focused = null;
}
