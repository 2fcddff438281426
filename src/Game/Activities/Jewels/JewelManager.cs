namespace Scamper.Game.Activities;

/// <summary>Says whether jewels lie on the road, and how far jewels and fruit are apart. It also knows how many jewels the player has.</summary>
public sealed class JewelManager : Component
{
    const string Table = "JewelCfg";

    public static JewelManager? instance;

    /// <summary>The activity that jewels are collected for; "0000" is none.</summary>
    public string ActivityID = "0000";

    public List<JewelItem> jewelItems = [];

    /// <summary>Places for coins that have been laid since the last one of each kind.</summary>
    public int CoinCount, PineappleCount, BananaCount, LollipopCount;

    /// <summary>After how many places the next one comes: a number from the first up to, not including, the second.</summary>
    public int MinCoinCount = 5, MaxCoinCount = 10;
    public int minPineapple = 300, maxPineapple = 320;
    public int minBanana = 450, maxBanana = 500;
    public int minLollipop = 700, maxLollipop = 720;

    /// <summary>The same for pickups that no road carries: their places are only counted.</summary>
    public int PineAppleCountNew, StrawBerryCountNew, orangeCountNew, RedEnvelopeCount;
    public int minPineAppleNew = 300, maxPineAppleNew = 320;
    public int minStrawBerryNew = 450, maxStrawBerryNew = 500;
    public int minOrangeNew = 700, maxOrangeNew = 720;
    public int minRedEnvelope = 100, maxRedEnvelope = 150;

    /// <summary>The roads of a run that carry no treasure box, and the chance in percent of one on each later road.</summary>
    public int roadsBeforePuzzle = 10, puzzleChance = 6;

    protected override void OnCreated()
    {
        instance = this;
        LoadCfg();
    }

    /// <summary>Reads the kinds of jewels. An empty table changes nothing.</summary>
    public void LoadCfg()
    {
        var rows = new List<JewelItemFromList>();
        FileUtil.loadConfig(Table, ref rows, OnCfgUpgradeResult);
        if (rows.Count == 0) return;
        jewelItems =
        [
            .. rows.Select(row => new JewelItem
            {
                mType = (JewelType)row.id, mRate = row.mRate, mLimit = row.mLimit, mTodayCount = GetTodaySelectCount(row.id),
            }),
        ];
    }

    void OnCfgUpgradeResult(string cfgName) => LoadCfg();

    /// <summary>Whether today still has jewels of any kind.</summary>
    public bool CheckJewelAvailable() => jewelItems.Exists(item => item.IsAvailable);

    /// <summary>Draws a kind of jewel; none where today has no more of them.</summary>
    public JewelType GetRandomItem()
    {
        // Only kinds that are still available take part, since redrawing until one comes might never end.
        var rates = 0f;
        foreach (var item in jewelItems)
            if (item.IsAvailable) rates += item.mRate;
        var draw = Dice.Range(0, rates);
        var last = JewelType.NONE;
        foreach (var item in jewelItems)
        {
            if (!item.IsAvailable) continue;
            last = item.mType;
            draw -= item.mRate;
            if (draw <= 0) break;
        }
        return last;
    }

    /// <summary>How many of a kind have been collected today.</summary>
    public static int GetTodaySelectCount(int kind) => EncodedCount.Read("TodayCount" + kind);

    /// <summary>How many of a kind the player has for a collection. Pearls belong to none. Everybody begins with a few of the others.</summary>
    public static int GetJewelValue(int kind, string activityId) => (JewelType)kind switch
    {
        JewelType.PEARL => EncodedCount.Read("Jewel" + kind),
        JewelType.REDJEWEL => EncodedCount.Read("Jewel" + kind + activityId, 1),
        _ => EncodedCount.Read("Jewel" + kind + activityId, 3),
    };

    /// <summary>The player's counts for the current collection, as the statistics take them.</summary>
    public string GetJewelStringData() =>
        ActivityID + string.Concat(Enumerable.Range(0, (int)JewelType.PEARL).Select(kind => "_" + GetJewelValue(kind, ActivityID)));
}
