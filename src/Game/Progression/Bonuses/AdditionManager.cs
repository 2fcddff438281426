using Scamper.Game.Bridge;
using Scamper.Game.Platform;

namespace Scamper.Game.Progression;

/// <summary>Turns the current role, its level and shoes, the summoned pet and VIP into the bonuses of a run.</summary>
public sealed class AdditionManager() : Catalogue<AdditionAttr>(ADDITIONCONFIGNAME)
{
    public const string ADDITIONCONFIGNAME = "AdditionConfig";

    public static AdditionManager? instance;

    /// <summary>The share that a role's level adds to coins and to power-up times, from level 1 on.</summary>
    public float[] levelBonus = [];

    /// <summary>The seconds of a start flight without any bonus.</summary>
    public float startFlySeconds = 5;

    List<AdditionAttr> m_AdditionAttrList = [];

    protected override void OnCreated() => instance = this;

    public void Initailize() => LoadConfig();

    protected override void Take(List<AdditionAttr> rows) => m_AdditionAttrList = rows;

    public AdditionAttr? GetAdditionAttr(int id) => m_AdditionAttrList.ElementAtOrDefault(id) ?? Missing(id);

    public float GetRoleADD(int roleId, AdditionType type) => BonusOf(RoleManager.instance!.GetRoleAttrsByItemID(roleId), type);

    public float GetPetADD(int petId, AdditionType type) => petId < PetManager.FirstPet ? 0 : BonusOf(PetManager.instance!.GetPetAttribute(petId), type);

    public float GetShoesADD(int shoesId, AdditionType type) =>
        shoesId < ShoesManager.FirstPair ? 0 : BonusOf(ShoesManager.instance!.GetShoesAttr(shoesId), type);

    public float GetVIPAddition(AdditionType type) => VipManager.instance is not { } vip || !vip.IsVip() ? 0 : type switch
    {
        AdditionType.积分 => vip.m_ScoreAdd,
        AdditionType.金币 => vip.m_CoinAdd,
        >= AdditionType.吸铁石时间 and <= AdditionType.护盾时间 => vip.m_PropTimeAdd,
        _ => 0,
    };

    /// <summary>The bonus of the current role's level. It does not count for the score.</summary>
    public float GetCoinAndPropByRoleLevel() => LevelBonus(RoleManager.instance!.Current?.Level ?? 1);

    public float LevelBonus(int level) => level >= 1 && level <= levelBonus.Length ? levelBonus[level - 1] : 0;

    public int CoinTotalCalculation() => Share(1 + CoinBonus, MobbleUIManager.Run.GetPlayCoin());

    public int CoinAddCalculation() => Share(CoinBonus, MobbleUIManager.Run.GetPlayCoin());

    public int ScoreTotalCalculation() => Share(1 + ScoreBonus, (int)MobbleUIManager.Run.GetGameScore());

    public int ScoreAddCalculation() => Share(ScoreBonus, (int)MobbleUIManager.Run.GetGameScore());

    /// <summary>The share that is added to the base time of a magnet, a double coin or a shield.</summary>
    public float GetPropTimeAddition(AdditionType type) => GetCoinAndPropByRoleLevel() + OwnersBonus(type) + GetVIPAddition(type);

    /// <summary>The whole length of the start flight, in seconds.</summary>
    public float GetStartFlyTimeAddition(AdditionType type) =>
        ((1 + GetCoinAndPropByRoleLevel()) * startFlySeconds + OwnersBonus(type)) * (1 + GetVIPAddition(type));

    public void CreateXml() => WriteSample(
        new AdditionAttr { type = (int)AdditionType.积分, additionValue = 0.01f }, new AdditionAttr { id = 1, type = (int)AdditionType.金币 });

    float CoinBonus => GetCoinAndPropByRoleLevel() + OwnersBonus(AdditionType.金币) + GetVIPAddition(AdditionType.金币);

    float ScoreBonus => OwnersBonus(AdditionType.积分) + GetVIPAddition(AdditionType.积分);

    float OwnersBonus(AdditionType type) =>
        GetRoleADD(RoleManager.instance!.cur_RoleId, type) + GetPetADD(PetManager.instance!.cur_PetId, type)
        + GetShoesADD(ShoesManager.instance!.cur_ShoesId, type);

    float BonusOf(Upgradable? owner, AdditionType type) =>
        owner is not null && GetAdditionAttr(owner.additionId) is { } rule && rule.AppliesTo(type) ? rule.GetAdditionValue(owner.Level) : 0;

    // A decimal drops the float's error, so 1.65 of 200 is 330, and what is shown as the bonus is exactly what the total adds.
    static int Share(float share, int amount) => (int)Math.Min(Math.Round((decimal)share, 5) * amount, int.MaxValue);
}
