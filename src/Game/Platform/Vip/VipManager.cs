namespace Scamper.Game.Platform;

/// <summary>The VIP levels, their bonuses and the daily reward. Membership itself is the inventory's VIP item.</summary>
public sealed class VipManager : Component
{
    public const string VIPXMLFILENAME = "VipConfig", VIP_MESSAGE_PREFIX = "VIP_Prefix";

    /// <summary>The key under which older versions stored the level.</summary>
    public const string VIP_LEVEL = "VIP_LEVEL";

    public static VipManager instance = null!;

    public readonly Dictionary<int, VipData> m_DicVipData = [];

    /// <summary>A member's bonuses, as fractions.</summary>
    public float m_CoinAdd = 0.15f, m_ScoreAdd = 0.15f, m_PropTimeAdd = 0.15f, m_BoxNumAdd = 0.15f;

    /// <summary>0 for a player who is no member. Whoever has the item is one, also where a reward gave it without a level.</summary>
    public int m_VipLevel => ItemManager.CountOf(ItemID.VIP) > 0 ? Math.Max(1, Inventory.LevelOf(ItemID.VIP)) : 0;

    static string TodaysClaimKey => VIP_MESSAGE_PREFIX + Clock.Now.Date.Ticks;

    /// <summary>Writes a sample table for authors.</summary>
    public static void CreateVipXml() =>
        FileUtil.writeConfigToFile<List<VipData>>(VIPXMLFILENAME, [new() { name = "111", dailyReward = "1_,3_4,5_6", showAttribute = "111" }], false);

    public void Initialize() => LoadConfig();

    public void LoadConfig()
    {
        List<VipData> rows = [];
        FileUtil.loadConfig(VIPXMLFILENAME, ref rows, OnLoadConfig);
        foreach (var row in rows) (m_DicVipData[row.level] = row).Init();
    }

    public void OnLoadConfig(string name)
    {
        if (name == VIPXMLFILENAME) LoadConfig();
    }

    public bool IsVip() => m_VipLevel > 0;

    public VipData? GetVipDataByLevel(int level)
    {
        if (!m_DicVipData.TryGetValue(level, out var row)) EngineLog.Error($"wrong VIP level {level}");
        return row;
    }

    public string? GetVipNameByLevel(int level) => m_DicVipData.GetValueOrDefault(level)?.name;

    public bool IsTodayCanGetDailyReward() => PlayerUtils.GetInt(TodaysClaimKey, 0) == 0;

    /// <summary>Grants the reward of the player's level and marks the day. The caller checks that it was not claimed yet.</summary>
    public void GetDailyReward()
    {
        if (!m_DicVipData.TryGetValue(m_VipLevel, out var row)) return;
        row.GetDailyReward();
        PlayerUtils.Save(TodaysClaimKey, 1);
    }

    protected override void OnCreated()
    {
        Owner.Survives = true;
        instance ??= this;
    }
}
