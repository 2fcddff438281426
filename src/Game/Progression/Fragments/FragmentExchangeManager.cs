namespace Scamper.Game.Progression;

/// <summary>The catalogue of fragment exchanges, and how often each was made.</summary>
public sealed class FragmentExchangeManager() : Catalogue<FragmentExchangeData>(FRAGMENTCONFIGNAME)
{
    public const string FRAGMENTCONFIGNAME = "FragmentExchangeConfig";

    const string TimesKey = "FRAGMENT_EXCHANGE_TIMES";

    public static FragmentExchangeManager? instance;

    public readonly Dictionary<int, FragmentExchangeData> m_FragmentExchangeMap = [];

    public static int GetExchangeTimes(int id) => PlayerUtils.GetInt(TimesKey + id, 0);

    /// <summary>Counts one more exchange of a row.</summary>
    public static void SaveExchangeTimes(int id) => PlayerUtils.Save(TimesKey + id, GetExchangeTimes(id) + 1);

    protected override void OnCreated() => instance ??= this;

    protected override void Take(List<FragmentExchangeData> rows)
    {
        foreach (var row in rows) m_FragmentExchangeMap[row.id] = row;
    }

    public FragmentExchangeData? GetFragmenrExchangeData(int id) => m_FragmentExchangeMap.GetValueOrDefault(id);

    public void CreateXml()
    {
        var row = new FragmentExchangeData { itemID = (int)ItemID.Diamond, fragmentID = (int)ItemID.Coin, exchangePrice = 10 };
        WriteSample(row, row);
    }
}
