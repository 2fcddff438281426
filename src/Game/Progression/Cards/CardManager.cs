namespace Scamper.Game.Progression;

/// <summary>The catalogue of flip-card prizes and its draws.</summary>
public static class CardManager
{
    public const string CFG_NAME = "cardCfg";

    public static List<CardItem> items { get; private set; } = [];

    public static void Initilize()
    {
        if (items.Count == 0) LoadCfg(CFG_NAME);
    }

    /// <summary>A row by weight; none where the rates do not reach the draw.</summary>
    public static CardItem? GetRandomCard()
    {
        var draw = Dice.Range(0f, 100f);
        return items.Find(row => (draw -= row.rate) <= 0);
    }

    /// <summary>Distinct rows, each as likely as any other; fewer than asked for where the catalogue has no more.</summary>
    public static List<CardItem> GetRandomCard_2(int nums, List<int> exceptIds) =>
        [.. items.Where(row => !exceptIds.Contains(row.id)).DistinctBy(row => row.id).OrderBy(_ => Dice.Value).Take(nums)];

    public static void CreateDefaultCfg() => FileUtil.writeConfigToFile<List<CardItem>>(CFG_NAME, [new(), new(), new()], false);

    static void LoadCfg(string name) => items = FileUtil.LoadRows<CardItem>(name, LoadCfg) ?? items;

    [GameStart]
    internal static void Forget() => items = [];
}
