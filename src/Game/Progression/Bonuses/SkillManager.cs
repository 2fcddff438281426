namespace Scamper.Game.Progression;

/// <summary>The descriptions of the skills of roles and pets.</summary>
public sealed class SkillManager() : Catalogue<SkillAttr>(SKILLCONFIGNAME)
{
    public const string SKILLCONFIGNAME = "SkillConfig";

    public static SkillManager? instance;

    public float m_StartFlyTime = 6;

    List<SkillAttr> m_SkillAttrList = [];

    protected override void OnCreated() => instance ??= this;

    protected override void Take(List<SkillAttr> rows) => m_SkillAttrList = rows;

    public SkillAttr? GetSkillAttr(int id) => m_SkillAttrList.ElementAtOrDefault(id) ?? Missing(id);

    /// <summary>The flight time by shoes and VIP alone. A run takes its own from <see cref="PropManager.GetPropTime"/>.</summary>
    public float GetStartFlyTime()
    {
        const AdditionType flight = AdditionType.开场飞行时间;
        var bonuses = AdditionManager.instance!;
        return m_StartFlyTime * (1 + bonuses.GetShoesADD(ShoesManager.instance!.cur_ShoesId, flight) + bonuses.GetVIPAddition(flight));
    }

    public void CreateXml() => WriteSample(new SkillAttr { id = 1, type = 1, describe = "10开放开场飞行" }, new SkillAttr());
}
