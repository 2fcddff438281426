using System.Text.Json.Nodes;
using Scamper.Game.Activities;
using Scamper.Game.Store;

namespace Scamper.Game.Tools;

/// <summary>The purchase prompts, and the screens behind the menu's chest.</summary>
sealed class RewardViews : IPanelViews
{
    static readonly string[] Names = ["追风的小狐狸", "一路向前", "金币收藏家", "象鼻子", "跑跑跳跳", "云端漫步", "雪地飞毛腿", "慢慢来"];

    public IEnumerable<PanelView> Views =>
    [
        new("NeedBuyTipUI", () => NeedBuyTipUI.Show(103, 203, null)),
        new("NeedBuyTipUI-money", () => NeedBuyTipUI.Show(109, 209, null)) { Phone = "carrier" },
        new("ChooseBuyTipUI", () => ChooseBuyTipUI.Show(new((int)ItemID.Hammer, "锤子用完了，再来几把吧！", 110, 1, 111, 5))),
        new("DialogUISpecial", () => new OnStartPayListenerImp().OnShowGift(17, "购买70钻石", "", _ => { })),
        new("DialogUI_NoCharge", () => DialogUI_NoCharge.Show(ItemID.Diamond, null)) { Phone = "ios" },
        new("TreasureChestUI", TreasureChestUI.Show),
        new("PuzzleUI", ShowToyCards),
        new("ItemTipUI", () => ItemTipUI.Show(BoxRewardType.PEACH)),
        new("ItemTipUI-cards", () => ItemTipUI.Show(BoxRewardType.PUZZLE)),
        new("ToyRewardUI", ShowPrizeBoard),
    ];

    static void ShowToyCards()
    {
        foreach (var (type, index) in ItemDropMgr.Cards) ItemDropMgr.SetCard(type, index, index >= type ? 1 : 0);
        PuzzleUI.Show();
    }

    static void ShowPrizeBoard()
    {
        var ranks = Names.Select((name, place) => Entry(name, place + 1));
        var data = new JsonObject { ["count"] = 2846, ["time"] = 277260, ["myrank"] = Entry("我", 12), ["rank"] = new JsonArray([.. ranks]) };
        ToyRewardUI.ShowIT();
        ToyRewardUI.instance!.RefreshInfo(new JsonObject { ["status"] = 1, ["data"] = data }.ToJsonString());

        static JsonNode Entry(string name, int rank) =>
            new JsonObject { ["uid"] = rank, ["nickname"] = name, ["score"] = 486200 / (rank + 1), ["rank"] = rank };
    }
}
