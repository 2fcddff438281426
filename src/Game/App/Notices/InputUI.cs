using Scamper.Game.Platform;
using Scamper.Game.UIKit;

namespace Scamper.Game.App;

/// <summary>Takes a redeem code. The SDK layer handles the reply.</summary>
public sealed class InputUI : IptvPanel
{
    public InputField textInput = null!;

    public static void Show() => Panels.Show(UIPanelNames.INPUTUI);

    public void OnSure()
    {
        GameHelper.PlayClick();
        if (textInput.Text.Length == 0) Panels.Tip("请输入兑换码！");
        else if (VantoroManager.instance.vantoroSDK.getCDKeyData(textInput.Text)) OnClose();
    }

    public void OnClose() => Panels.ClickAndClose(UIPanelNames.INPUTUI);
}
