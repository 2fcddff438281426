using Scamper.Game.UIKit;

namespace Scamper.Game.Activities;

/// <summary>What an item tip explains.</summary>
public enum BoxRewardType { TICKET, PEACH, MELON, PUZZLE, ACTIVITY, EGG, APPLE, SWEAT, COMPETITION, GETINGPETTIPS }

/// <summary>Explains a kind of reward.</summary>
public sealed class ItemTipUI : IptvPanel
{
    const int FirstActivity = 100;

    public static ItemTipUI? instance;

    public Label itemTipLabel = null!;
    public Image picture = null!;

    /// <summary>The text and the picture of each kind, in the order of the kinds. The activities' texts are joined by "_".</summary>
    public List<string> tipsStr = [];
    public Picture[] pictures = [];

    public static void Show(BoxRewardType type) => Panels.Open<ItemTipUI>(UIPanelNames.ITEMTIPUI)?.Refresh(type);

    protected override void OnCreated() => instance = this;

    public void Refresh(BoxRewardType type)
    {
        var kind = (int)(Enum.IsDefined(type) ? type : BoxRewardType.ACTIVITY);
        var texts = tipsStr[kind].Split('_');
        itemTipLabel.Text = texts.ElementAtOrDefault(type == BoxRewardType.ACTIVITY ? ItemDropMgr.curActId - FirstActivity : 0) ?? texts[0];
        picture.Picture = pictures[kind];
    }

    public void OnCancel() => OnClose();

    public void OnClose() => Panels.Close(UIPanelNames.ITEMTIPUI);
}
