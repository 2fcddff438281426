namespace Scamper.Phone;

/// <summary>Shows the phone's pages over the game, one at a time and in the order in which they were asked for.</summary>
public sealed class PhoneScreen(VirtualPhone phone)
{
    static readonly Address DialogShown = Address.Of("SDKDialogShow");

    readonly Queue<Action> waiting = new();

    /// <summary>The page that is open, if any.</summary>
    public PhonePage? Page { get; private set; }

    /// <summary>Shows a page of the profile. If there is none of that name, it counts as closed at once and false is returned.</summary>
    /// <param name="closed">Is told whether the blue button was pressed.</param>
    internal bool Show(string name, Action<bool>? closed = null, params (string Name, object? Value)[] values)
    {
        if (phone.Profile.Pages.GetValueOrDefault(name) is not { } text)
        {
            closed?.Invoke(false);
            return false;
        }
        Open<Sheet>("Phone/Sheet", sheet => sheet.Show(text.Filled(values)), confirmed =>
        {
            if (confirmed && text.Button is { Message.Length: > 0 } button) phone.Outbox.Send(Address.Of(button.Message), button.Data);
            closed?.Invoke(confirmed);
        });
        return true;
    }

    /// <summary>Shows a template with a page at its root, as soon as the screen is free.</summary>
    internal void Open<T>(string template, Action<T> prepare, Action<bool> closed) where T : PhonePage
    {
        waiting.Enqueue(() =>
        {
            if (Content.Load<Template>(template)?.Copy().Get<T>() is not { } page)
            {
                closed(false);
                return;
            }
            Page = page;
            phone.Outbox.Send(DialogShown, "1");
            page.Closed += result =>
            {
                // What the page brings reaches the game before the news that it has closed.
                closed(result);
                Page = null;
                phone.Outbox.Send(DialogShown, "0");
                OpenNext();
            };
            prepare(page);
        });
        OpenNext();
    }

    void OpenNext()
    {
        while (Page is null && waiting.TryDequeue(out var open)) open();
    }
}
