using Scamper.Game.Store;
using Scamper.Game.UIKit;

namespace Scamper.Game.Activities;

/// <summary>The collection of toy cards: how many of each type's four the player owns.</summary>
public sealed class PuzzleUI : IptvPanel
{
    public static PuzzleUI? instance;

    /// <summary>For each type, its count and its row of marks.</summary>
    public List<Label> puzzleNumLabels = [];
    public List<UINodeHelper> marks = [];

    public static void Show() => Panels.Open<PuzzleUI>(UIPanelNames.PUZZLEUI)?.Refresh();

    protected override void OnCreated() => instance = this;

    public void Refresh()
    {
        foreach (var (type, label) in puzzleNumLabels.Index())
        {
            var count = ItemDropMgr.GetCardCount(type);
            label.Text = count + "张";
            marks[type].RefreshNode(count);
        }
    }

    public void OnClickCheckBtn() => Panels.ClickAnd(ActivityIntroduceUI.Show);

    public void OnClose() => Panels.ClickAndHide(UIPanelNames.PUZZLEUI);
}
