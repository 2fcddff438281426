namespace Scamper.Game;

/// <summary>Says whether jewels lie on the road, and how far jewels and fruit are apart.</summary>
public sealed class JewelManager : Component
{
    public static JewelManager? instance;

    public List<JewelItem> jewelItems = [];

    /// <summary>Places for coins that have been laid since the last one of each kind.</summary>
    public int CoinCount, PineappleCount, BananaCount, LollipopCount;

    /// <summary>After how many places the next one comes: a number from the first up to, not including, the second.</summary>
    public int MinCoinCount = 5, MaxCoinCount = 10;
    public int minPineapple = 300, maxPineapple = 320;
    public int minBanana = 450, maxBanana = 500;
    public int minLollipop = 700, maxLollipop = 720;

    protected override void OnCreated() => instance = this;

    /// <summary>Draws a kind of jewel; none where today has no more of them.</summary>
    public JewelType GetRandomItem()
    {
        // Only what can still come takes part: drawing again until it does might never end.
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
}
