namespace Scamper.Game.Progression;

/// <summary>A row of "PetAttrConfig": a companion that hatches from an egg and gives a bonus and skills in a run.</summary>
public sealed class PetAttr : Upgradable
{
    /// <summary>The length of the first hatching stage, in minutes.</summary>
    public int hatchTime;

    /// <summary>The price row with the diamonds that end the first stage at once.</summary>
    public int onekeyHatchPayId;

    /// <summary>Skills with the level from which each works: "2_3,4_5" is skill 2 from level 3 and skill 4 from level 5.</summary>
    public string skillId = "";

    /// <summary>The price rows whose fragment price is the apples of one level, and the honey of the second stage.</summary>
    public int upgradePayId, hatchUpgradePayId;

    /// <summary>The goal that earns the pet for free: an <see cref="AchievementType"/>, or -1 for none, and the value to reach.</summary>
    public int achievementType, achievementValue;

    public string achievementDescribe = "";

    readonly List<int> m_CanUseSkillIdList = [];

    public IReadOnlyList<(int Skill, int Level)> m_SkillIDList { get; private set; } = [];

    public bool HasGoal => achievementType != -1;

    public override void Init() => m_SkillIDList = NumberText.Pairs(skillId, fallback: -1);

    /// <summary>The skills that work at the pet's level. The list is reused by the next call.</summary>
    public List<int> GetPetCanUseSkillIdList()
    {
        m_CanUseSkillIdList.Clear();
        foreach (var (skill, level) in m_SkillIDList)
            if (Level >= level) m_CanUseSkillIdList.Add(skill);
        return m_CanUseSkillIdList;
    }

    /// <summary>Levels are paid in apples before the purchase flow is asked, so it gets the row without a price.</summary>
    public override int getPayConfigIDUpgradeByLevel(int level) => 0;

    protected override void Unlock(int toLevel)
    {
        if (!isGet()) PetManager.instance!.SavePetHatchState(itemId, HatchState.BoughtNotHatching);
        Own();
        RaiseTo(toLevel);
    }
}
