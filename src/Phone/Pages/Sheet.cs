namespace Scamper.Phone;

/// <summary>The plain page: a title, a scrolling text and one or two buttons. Left and right choose a button, up and down scroll.</summary>
public sealed class Sheet : PhonePage
{
    public Widget paper = null!, window = null!;
    public Label title = null!, headline = null!, text = null!;
    public ScrollArea scroll = null!;

    /// <summary>The main button, and the closing one beside it.</summary>
    public Button blue = null!, grey = null!;

    /// <summary>Marks the button that Enter presses.</summary>
    public Widget focus = null!;

    /// <summary>A longer text scrolls.</summary>
    public float tallestText = 700;

    bool hasAction;
    Button focused = null!;

    /// <summary>The title, headline and text as one string.</summary>
    public string Words => $"{title.Text}\n{headline.Text}\n{text.Text}";

    public void Confirm() => Close(hasAction);

    internal void Show(PageText page)
    {
        title.Text = page.Title;
        headline.Text = page.Headline;
        text.Text = string.Join('\n', page.Text);
        hasAction = page.Button is not null;
        blue.Owner.GetBelow<Label>()!.Text = page.Button?.Text ?? page.Close;
        grey.Owner.GetBelow<Label>()!.Text = page.Close;
        grey.Owner.Active = hasAction;
        if (!hasAction) blue.Owner.LocalPosition *= new Vector3(0, 1, 1);
        if (page.Headline.Length > 0) text.Align = Align.Centre;
        FitText(page.Headline.Length > 0 ? headline.Size.Y : 0);
        Focus(blue);
    }

    protected override void ReadKeys(bool isConfirmed)
    {
        if (InputCapture.KeyDown(Key.Left) && hasAction) Focus(grey);
        if (InputCapture.KeyDown(Key.Right)) Focus(blue);
        if (InputCapture.KeyDown(Key.Up)) scroll.Turn(2);
        if (InputCapture.KeyDown(Key.Down)) scroll.Turn(-2);
        if (isConfirmed) focused.Press();
    }

    /// <summary>Makes the paper as tall as its text. Everything else sticks to the paper's top or bottom.</summary>
    void FitText(float headlineHeight)
    {
        var height = Math.Min(text.Extent.Y, tallestText);
        paper.Size += new Vector2(0, height + headlineHeight - window.Size.Y);
        window.Size = window.Size with { Y = height };
        window.Owner.LocalPosition -= new Vector3(0, headlineHeight / 2, 0);
        foreach (var widget in Owner.GetAllBelow<Widget>()) widget.Settle();
        scroll.ScrollToStart();
    }

    void Focus(Button button)
    {
        focused = button;
        focus.Owner.SetParent(button.Owner, keepWorldPose: false);
    }
}
