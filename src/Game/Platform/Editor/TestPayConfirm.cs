namespace Scamper.Game.Platform;

/// <summary>The editor's confirmation of a charge.</summary>
public sealed class TestPayConfirm : Component
{
    public Label title = null!;

    CallBack_Void_B? OnChooseResult;
    bool inited;

    public static void Show(string text, CallBack_Void_B onCallback)
    {
        if (Content.Load<Template>("Platform/TestPayConfirm")?.Copy(Scenes.Find("Canvas")) is not { } page) return;
        page.Name = "计费确认框";
        // Results close the oldest order first, so the oldest page stays in front.
        page.Get<Widget>()!.Order -= Scenes.FindAll<TestPayConfirm>().Count;
        page.Get<TestPayConfirm>()!.ShowPage(text, onCallback);
    }

    public void ShowPage(string text, CallBack_Void_B onCallback)
    {
        title.Text = text;
        OnChooseResult = onCallback;
        inited = true;
    }

    public void Choose(bool confirmed)
    {
        if (!inited) return;
        inited = false;
        Owner.Destroy();
        OnChooseResult?.Invoke(confirmed);
    }
}
