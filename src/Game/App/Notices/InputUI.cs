using Scamper.Game.Platform;
using Scamper.Game.UIKit;

namespace Scamper.Game.App;

/// <summary>Takes redeem codes until one is accepted. The SDK layer grants what a code brings.</summary>
public sealed class InputUI : IptvPanel
{
    public InputField textInput = null!;

    public static void Show() => Panels.Show(UIPanelNames.INPUTUI);

    public void OnSure()
    {
        GameHelper.PlayClick();
        if (textInput.Text.Length == 0) Panels.Tip("请输入兑换码！");
        else if (VantoroManager.instance.vantoroSDK.getCDKeyData(textInput.Text, OnReply)) LoadWaitUI.Show();
    }

    public void OnClose() => Panels.ClickAndClose(UIPanelNames.INPUTUI);

    /// <summary>The player can have cancelled the wait and left before the reply comes.</summary>
    void OnReply(string data)
    {
        if (!Running) return;
        Panels.Hide(UIPanelNames.LOADWAITUI);
        if (Rewards.IsGranted(data)) Panels.Close(UIPanelNames.INPUTUI);
    }
}
