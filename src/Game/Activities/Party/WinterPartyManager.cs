using Scamper.Game.App;
using Scamper.Game.Online;
using Scamper.Game.UIKit;

namespace Scamper.Game.Activities;

/// <summary>Decides which road pieces carry a token, a can or fertiliser during the party, and counts those that a run picks up.</summary>
public sealed class WinterPartyManager : Component
{
    public static WinterPartyManager? instance;

    /// <summary>Whether tokens are laid at all.</summary>
    public bool showSnowMan;

    /// <summary>A token's chance in percent for each road piece, and the one for a player who owns more than
    /// <see cref="m_SnowManCountToSecondRate"/>.</summary>
    public int m_ShowSnowManRate = 50, m_ShowSnowManSecondRate = 10;

    public int m_SnowManCountToSecondRate;
    public int m_ShowWaterRate = 50, m_ShowFertilizeRate = 50;

    /// <summary>The most tokens of a run, and the most cans and bags between two result screens.</summary>
    public int m_MaxSnowManInGame = 10, m_MaxWaterCountInGame = 10, m_MaxFertilizeCountInGame = 10;

    /// <summary>Cans and fertiliser are laid only while today's runs have brought no more than this.</summary>
    public int maxPlantingItemOneDay = 25;

    public int m_GetSnowManCountInGame { get; set; }
    public int m_GetWaterCountInGame { get; set; }
    public int m_GetFertilizeCountInGame { get; set; }

    /// <summary>The token's chance in this run.</summary>
    public int cur_ShowSnowManRate { get; private set; }

    /// <summary>Whether the next or present run belongs to the party.</summary>
    public static bool IsPartyRun => DataController.instance is { isOpenWinterParty: true } && !ChallengeManager.IsOn && !CompetitionUI.Is_JoinCompetition;

    static bool IsLaying => IsPartyRun && GameUI.instnce.Alive();

    static ItemManager Inventory => ItemManager.instance!;

    bool IsLayingSupplies => IsLaying && CommonDefine.MaxPlantingTreeItemOneDay <= maxPlantingItemOneDay;

    protected override void OnCreated() => instance ??= this;

    public void InitStartGame()
    {
        m_GetSnowManCountInGame = 0;
        cur_ShowSnowManRate = ItemManager.CountOf(ItemID.SnowMan) > m_SnowManCountToSecondRate ? m_ShowSnowManSecondRate : m_ShowSnowManRate;
    }

    public bool IsShowSnowMan() => IsLaying && showSnowMan && m_GetSnowManCountInGame < m_MaxSnowManInGame && Dice.Chance(cur_ShowSnowManRate);

    public bool IsShowWater() => IsLayingSupplies && m_GetWaterCountInGame < m_MaxWaterCountInGame && Dice.Chance(m_ShowWaterRate);

    public bool IsShowFertilize() => IsLayingSupplies && m_GetFertilizeCountInGame < m_MaxFertilizeCountInGame && Dice.Chance(m_ShowFertilizeRate);

    /// <summary>Credits the tokens of the run that has ended.</summary>
    public void AddSnowMan()
    {
        if (DataController.instance!.isOpenWinterParty) Inventory.AddItem(ItemID.SnowMan, m_GetSnowManCountInGame);
    }

    /// <summary>Credits and shows the cans and bags picked up since the last result screen.</summary>
    public void AddWaterAndFertilize()
    {
        List<(ItemID Item, int Count)> found = [(ItemID.Water, m_GetWaterCountInGame), (ItemID.Fertilize, m_GetFertilizeCountInGame)];
        found.RemoveAll(each => each.Count <= 0);
        m_GetWaterCountInGame = m_GetFertilizeCountInGame = 0;
        if (!DataController.instance!.isOpenWinterParty || found.Count == 0) return;
        foreach (var (item, count) in found) Inventory.AddItem(item, count);
        CommonDefine.MaxPlantingTreeItemOneDay += found.Sum(each => each.Count);
        UIManager.instance!.ShowAlertPicTip(string.Join(',', found.Select(each => $"{(int)each.Item}_{each.Count}")), 0);
    }

    /// <summary>For testers; no button calls it.</summary>
    public void ADDSnowMan() => Inventory.AddItem(ItemID.SnowMan, 100);
}
