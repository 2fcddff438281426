using Scamper.Game.Online;
using Scamper.Game.Platform;
using Scamper.Game.Store;
using Scamper.Game.UIKit;

namespace Scamper.Game.Activities;

/// <summary>The prize board: the server's ranking, with the time left until the draw.</summary>
public sealed class ToyRewardUI : IptvPanel
{
    const int RowsAtMost = 100;
    const float RowHeight = 100, FirstRow = 60;

    public static ToyRewardUI? instance;

    public Label textTimeCount = null!, textMyRank = null!, textMyScore = null!, textCurPlayer = null!;
    public Template objRankItemPrefab = null!;

    /// <summary>The scrolling content, and the point at its top edge from which the rows hang.</summary>
    public Widget content = null!;
    public SceneObject transItemFather = null!;

    /// <summary>Fills the board until it has entries.</summary>
    public SceneObject noRanking = null!;

    /// <summary>Opens the notice about the prizes first; its confirm button calls <see cref="ShowIT"/>.</summary>
    public static void Show() => Panels.Show(UIPanelNames.ISAGREEToyITEM);

    public static void ShowIT()
    {
        if (Panels.OpenAbove<ToyRewardUI>(UIPanelNames.TOYREWARDUI, 500) is { } board) VantoroManager.instance.vantoroSDK.ToGetGameRank(0, board.RefreshInfo);
    }

    protected override void OnCreated() => instance = this;

    /// <summary>Fills the board from a reply. One without entries leaves the countdown and the player count as they were.</summary>
    public void RefreshInfo(string? data)
    {
        if (string.IsNullOrEmpty(data) || !this.Alive()) return;
        transItemFather.DestroyChildren();
        var board = new PrizeBoard(data);
        textMyRank.Text = board.Own.ShownRank;
        textMyScore.Text = board.Own.score;
        noRanking.Active = board.Entries.Count == 0;
        if (noRanking.Active) return;
        content.Size = content.Size with { Y = Math.Min(board.Entries.Count, RowsAtMost) * RowHeight };
        foreach (var (place, entry) in board.Entries.Take(RowsAtMost).Index())
        {
            var row = objRankItemPrefab.Copy(transItemFather);
            row.Name = "item_" + (place + 1);
            row.LocalPosition = new(0, -RowHeight * place - FirstRow, 0);
            row.Get<RankItem>()!.Refresh(entry);
        }
        textTimeCount.Text = board.Countdown;
        textCurPlayer.Text = $"实时排行榜 共有{board.curUserCount}玩家在线";
    }

    public void OnClickCheck() => Panels.ClickAnd(ActivityIntroduceUI.Show);

    public void OnClose() => Panels.ClickAndClose(UIPanelNames.TOYREWARDUI);
}
