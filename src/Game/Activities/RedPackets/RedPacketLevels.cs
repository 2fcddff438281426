using System.Globalization;
using Scamper.Game.UIKit;

namespace Scamper.Game.Activities;

/// <summary>The rules of the red packets: which level is on show, the daily limit, and what a packet costs and gives.</summary>
public sealed class RedPacketLevels : Component
{
    public const string LevelTable = "RedPacketConfig", RewardTable = "RedPacketRewardConfig";

    const string GuidedKey = "Is_Red_Packet_Guided_", StepKey = "Red_Packet_Guided_Step";

    public int dailyLimit = 20;

    readonly Dictionary<int, RedPacketItem> guideItems = [], configs = [];
    readonly Dictionary<int, RedPacketRewardItem> rewardCfg = [];
    int RedLevel;

    /// <summary>The level on show; none where the table lacks it.</summary>
    public RedPacketItem? myItem => GuidedStep < guideItems.Count ? guideItems.GetValueOrDefault(GuidedStep) : configs.GetValueOrDefault(RedLevel);

    public int OpeningsLeft => Math.Max(0, dailyLimit - Settings.GetInt(DayKey));

    static string DayKey => "EveryDay_RedPacket_Open_Count_" + Clock.Now.ToString("yyyy-MM-dd", CultureInfo.InvariantCulture);

    static int GuidedStep { get => Math.Max(0, Settings.GetInt(StepKey)); set => Settings.SetInt(StepKey, value); }

    protected override void OnCreated() => LoadCfg();

    /// <summary>Goes to the lowest level. The guided ones are shown only the first time.</summary>
    public void Begin()
    {
        RedLevel = 0;
        if (Settings.GetInt(GuidedKey) == 1) GuidedStep = guideItems.Count;
        Settings.SetInt(GuidedKey, 1);
    }

    /// <summary>Goes up one level, through the guided ones to the normal ones, and stays at the highest.</summary>
    public void Advance()
    {
        if (GuidedStep < guideItems.Count) GuidedStep++;
        else if (configs.ContainsKey(RedLevel + 1)) RedLevel++;
    }

    /// <summary>Whether opening a packet is sure to give something.</summary>
    public bool CanGive(RedPacket packet) =>
        packet.Count > 0 && RedPacketItem.ReadPool(packet.Pool, packet.Count) is [_, ..] pool && pool.TrueForAll(entry => rewardCfg.ContainsKey(entry.Id));

    /// <summary>Takes the cards, counts the opening and gives the player what the packet holds, unseen. Null if he has too few cards.</summary>
    public List<(int Id, int Count)>? Buy(RedPacket packet)
    {
        if (packet.Card is not (ItemID.whiteCard or ItemID.RedCard) || !ItemManager.instance!.UseItem(packet.Card, packet.Price)) return null;
        Settings.SetInt(DayKey, Settings.GetInt(DayKey) + 1);
        var rewards = RedPacketItem.GetItemId(packet.Pool, packet.Count).ConvertAll(id => rewardCfg[id].Goods);
        foreach (var (id, count) in rewards) ItemManager.instance.AddUnseen(id, count);
        return rewards;
    }

    /// <summary>Gives the player the shoes that the level on show gives away with its packet. Null if there are none, or he has them.</summary>
    public Item? GiveShoes()
    {
        var offer = ItemManager.instance!.GetItem(myItem!.pushId);
        if (offer.tag != TagString.Shoes || offer.Count > 0) return null;
        ItemManager.instance.Own(offer.itemId);
        return offer;
    }

    void LoadCfg()
    {
        var levels = new List<RedPacketItem>();
        var rewards = new List<RedPacketRewardItem>();
        FileUtil.loadConfig(LevelTable, ref levels);
        FileUtil.loadConfig(RewardTable, ref rewards);
        foreach (var level in levels) (level.isGuide != 0 ? guideItems : configs)[level.lv] = level;
        foreach (var reward in rewards) rewardCfg[reward.id] = reward;
    }
}
