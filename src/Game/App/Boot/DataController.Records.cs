using Scamper.Game.Bridge;
using Scamper.Game.Platform;

namespace Scamper.Game.App;

/// <summary>The stored progress of the football tournament, and the names under which screens reach the small rules.</summary>
public sealed partial class DataController
{
    const string PromotionKey = "WORLD_PROMOTION_LEVEL", GroupKey = "Player_List_Name", SemiFinalKey = "Semi_Player_List_Name";
    const string FinalKey = "Final_Player_List_Name", InTournamentKey = "IS_ON_WORLD_CUP_GAME", RefundKey = "IS_GET_THE_WORLD_CUP_MAKE_UP";
    const string FailureKey = "IS_FAILURE_TEAM", CountDownKey = "Time_Count_Down";

    /// <summary>The roles that videos unlock, each as role id, name and number of videos, joined by "_".</summary>
    public List<string> iosLightMobble = ["102_圣诞布兰_9", "104_功夫布兰_9"];

    /// <summary>The stage that the player's team has reached.</summary>
    public int WorldCupPromotionLevel
    {
        get => PlayerUtils.GetInt(PromotionKey, 0);
        set
        {
            if (value != WorldCupPromotionLevel) PlayerUtils.Save(PromotionKey, value);
        }
    }

    public string PlayerList { get => PlayerUtils.GetString(GroupKey, ""); set => PlayerUtils.Save(GroupKey, value); }
    public string SemiPlayerList { get => PlayerUtils.GetString(SemiFinalKey, ""); set => PlayerUtils.Save(SemiFinalKey, value); }
    public string FinalPlayerList { get => PlayerUtils.GetString(FinalKey, ""); set => PlayerUtils.Save(FinalKey, value); }
    public int IsOnWorldCupGame { get => PlayerUtils.GetInt(InTournamentKey, 0); set => PlayerUtils.Save(InTournamentKey, value); }

    /// <summary>Not 0 once the refund at the end of the event has been paid.</summary>
    public int IsGetTheWorldCupMakeUp { get => PlayerUtils.GetInt(RefundKey, 0); set => PlayerUtils.Save(RefundKey, value); }

    /// <summary>Not 0 while the player's team has lost and may be revived.</summary>
    public int IsFailureTeam { get => PlayerUtils.GetInt(FailureKey, 0); set => PlayerUtils.Save(FailureKey, value); }

    /// <summary>Seconds left to revive the team.</summary>
    public float TimeCountDown { get => PlayerUtils.GetFloat(CountDownKey, 0); set => PlayerUtils.Save(CountDownKey, value); }

    public bool IsShowDeadGiftBox(int showTimes) => DeadGiftBox.FromServer().IsOffered(showTimes);

    public int ShowDeadGiftBoxClickTimes() => DeadGiftBox.FromServer().Clicks;

    public string GetAnnotateText(PayConfigItem? payItem, bool simple) => PriceTexts.Annotate(payItem, simple);

    public string GetChinesePrice(float price) => PriceTexts.InChinese(price);

    /// <summary>The next role that videos unlock; -1 when the player owns them all.</summary>
    public int GetIOSVideoCurrentRoleID() => NextVideoRole().Id;

    /// <summary>The videos that this role takes; -1 when the player owns them all.</summary>
    public int GetIOSVideoCurrentRoleCount() => NextVideoRole().Videos;

    public bool IsIOSVideoGetRole() => NextVideoRole().Id >= 0;

    public void SaveUpgradeItemId(DealReason reason, int itemId, int toLevel)
    {
        if (!SDKManager.IsIos && UpgradeRecord.KeyOf(reason, itemId, toLevel) is { } key) DealUpgradeItemIdData(key, itemId);
    }

    public void DealUpgradeItemIdData(string key, int value) => UpgradeRecord.Add(key, value);

    /// <inheritdoc cref="UpgradeRecord.Newest"/>
    public List<int>? GetUpgradeItemId(string key, int count, ItemType itemType, DealReason reason, int toLevel) =>
        UpgradeRecord.Newest(key, count, itemType, reason, toLevel);

    (int Id, int Videos) NextVideoRole()
    {
        foreach (var entry in iosLightMobble)
            if (NumberText.ReadFields(entry) is [{ } id, _, { } videos] && ItemManager.CountOf(id) <= 0) return (id, videos);
        return (-1, -1);
    }
}
