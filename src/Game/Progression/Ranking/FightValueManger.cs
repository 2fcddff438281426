namespace Scamper.Game.Progression;

/// <summary>The player's power rating, from the current role and the summoned pet.</summary>
public sealed class FightValueManger() : Catalogue<FightValueData>(FIGHTCONFIGNAME)
{
    public const string FIGHTCONFIGNAME = "FightValueConfig";

    public static FightValueManger? instance;

    readonly Dictionary<int, FightValueData> m_DicFightValue = [];

    protected override void OnCreated() => instance ??= this;

    protected override void Take(List<FightValueData> rows)
    {
        foreach (var row in rows) m_DicFightValue[row.itemid] = row;
    }

    public FightValueData? GetFightValueData(int itemId) => m_DicFightValue.GetValueOrDefault(itemId) ?? Missing(itemId);

    public int GetTotalFightValue()
    {
        var pet = PetManager.instance!.cur_PetId;
        return RatingOf(RoleManager.instance!.cur_RoleId) + (pet > 0 ? RatingOf(pet) : 0);
    }

    public void CreateFihgtXml()
    {
        var row = new FightValueData { itemid = RoleManager.FirstRole, baseCombatValue = 100, addLevelValue = 10 };
        WriteSample(row, row);
    }

    int RatingOf(int itemId)
    {
        var item = ItemManager.instance!.GetItem(itemId);
        var row = GetFightValueData(itemId);
        Log.d($"_item :{item.name} _data :{row?.name}");
        return row is null ? 0 : row.baseCombatValue + item.Level * row.addLevelValue;
    }
}
