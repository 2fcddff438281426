using Scamper.Game.App;
using Scamper.Game.Bridge;
using Scamper.Game.Online;
using Scamper.Game.Platform;
using Scamper.Game.UIKit;

namespace Scamper.Game.Progression;

/// <summary>Checks the achievements after each run and each new role, pays the reward packs, and grants the pets whose goal is met.</summary>
public sealed class AchievementManager() : Catalogue<AchievementAttr>(ACHIEVEMENTCONFIGNAME)
{
    public const string ACHIEVEMENTCONFIGNAME = "AchievementConfig";

    /// <summary>The progress towards a goal that has no counter.</summary>
    const int Never = -10000000;

    const string CompleteKey = AchievementData.Prefix + "complete", RewardKey = AchievementData.Prefix + "gotReward";

    public static AchievementManager? instance;

    /// <summary>The lifetime points that each reward pack needs, and its contents, such as "2_3000,3_5".</summary>
    public int[] m_RewardNeedScore = [];
    public List<string> m_RewardStr = [];

    /// <summary>The seconds from a pet's goal being met until the player reads of it.</summary>
    public float petDelay = 1;

    List<AchievementAttr> m_AchievementAttrList = [];
    bool isReady;

    public AchievementData m_AchievementData { get; private set; } = new();

    public int AchievementCount => m_AchievementAttrList.Count;

    /// <summary>The number of packs that can be collected now.</summary>
    public int WaitingRewards => Enumerable.Range(0, m_RewardNeedScore.Length).Count(CanCollect);

    protected override void OnCreated()
    {
        instance ??= this;
        GameEventDispatcher.addListener(ItemCountChangeEvent.ITEM_COUNT_CHAGE_EVENT_TAG, OnItemCountChange);
    }

    protected override void OnDestroyed() => GameEventDispatcher.removeListener(ItemCountChangeEvent.ITEM_COUNT_CHAGE_EVENT_TAG, OnItemCountChange);

    public override void Initialize()
    {
        if (DataConvert.instance is { Is_NeedConvert: true } migration)
        {
            Log.d("do DataConvert");
            migration.AchievementDataConvert();
        }
        LoadConfig();
        InitAchievementData();
        isReady = true;
        CheckPetIsGet();
    }

    protected override void Take(List<AchievementAttr> rows)
    {
        m_AchievementAttrList = rows;
        for (var position = 0; position < rows.Count; position++) rows[position].isComplete = GetIsComplete(position);
    }

    public void useItem() => m_AchievementData.curUseItemCount++;

    public void defeatBoss() => m_AchievementData.curKillBossCount++;

    public void kickAnimal() => m_AchievementData.curKickCount++;

    /// <summary>Counts the run that has just ended, and starts the run counters again.</summary>
    public void onGameOver()
    {
        var data = m_AchievementData;
        data.curCollectCoin = AdditionManager.instance!.CoinTotalCalculation();
        data.curDistance = (int)MobbleUIManager.Run.GetGameDistance();
        data.curScore = AdditionManager.instance.ScoreTotalCalculation();
        if (ChallengeManager.instance?.IsSinglePK() == true) data.totalSinglePkCount++;
        data.freshAchieveData();
        checkAchievement();
        InitAchievementData();
    }

    public AchievementAttr GetAchievementAttr(int position) => m_AchievementAttrList[position];

    public bool GetIsComplete(int position) => PlayerUtils.GetInt(CompleteKey + position, 0) == 1;

    public void SaveComplete(int position) => PlayerUtils.Save(CompleteKey + position, 1);

    public bool IsGotReward(int pack) => PlayerUtils.GetInt(RewardKey + pack, 0) == 1;

    public void SaveGetReward(int pack) => PlayerUtils.Save(RewardKey + pack, 1);

    public bool IsScoreCanGetReward(int pack) => m_AchievementData.achievementScore >= m_RewardNeedScore[pack];

    public bool CanCollect(int pack) => IsScoreCanGetReward(pack) && !IsGotReward(pack);

    /// <summary>How far the points have come from the threshold before a pack to its own, from 0 to 1.</summary>
    public float RewardProgress(int pack)
    {
        var from = pack == 0 ? 0 : m_RewardNeedScore[pack - 1];
        return Math.Clamp((float)(m_AchievementData.achievementScore - from) / (m_RewardNeedScore[pack] - from), 0, 1);
    }

    /// <summary>Pays a pack that is reached and not yet collected. A pack that ends with a role gets no picture alert.</summary>
    public void GetReward(int pack)
    {
        if (!CanCollect(pack)) return;
        SaveGetReward(pack);
        var roles = RoleManager.instance!;
        var entries = NumberText.Pairs(m_RewardStr[pack], fallback: -1);
        foreach (var (id, count) in entries)
            if (roles.Find(id) is { } role) role.Own();
            else ItemManager.instance!.AddItem(id, count);
        if (roles.Find(entries.LastOrDefault().Id) is null) UIManager.instance!.ShowAlertPicTip(m_RewardStr[pack], 0);
    }

    /// <summary>The lifetime counter that the list shows; 0 for what is asked of one run.</summary>
    public int GetAchievementProgress(AchievementType type) => AchievementKind.Of(type) is { IsTotal: true } kind ? kind.InAll(m_AchievementData) : 0;

    public int GetPetProgress(AchievementType type) => type switch
    {
        AchievementType.单局奔跑距离 => m_AchievementData.curDistance,
        AchievementType.进行游戏次数 => m_AchievementData.totalPlayGameCount,
        AchievementType.累计登陆天数 => LoginManager.instance!.m_LogInDay + 1,
        AchievementType.拥有宠物个数 => PetManager.instance!.GetOwnPetCount(),
        AchievementType.累计奔跑距离 => m_AchievementData.totalDistance,
        AchievementType.累计参加单挑赛 => m_AchievementData.totalSinglePkCount,
        AchievementType.累计完成每日挑战 => 0,
        _ => Never,
    };

    public void CheckPetIsGet()
    {
        foreach (var pet in PetManager.instance!.Rows)
            if (!pet.isGet() && GetPetProgress((AchievementType)pet.achievementType) >= pet.achievementValue) GivePet(pet);
    }

    public void CreateXml() => WriteSample(
        new AchievementAttr { type = 1, requireCount = 1000, achievementScore = 10 },
        new AchievementAttr { id = 1, type = 2, requireCount = 20, achievementScore = 10 });

    void InitAchievementData()
    {
        m_AchievementData = AchievementData.Load();
        m_AchievementData.totalOwnRoleCount = RoleManager.instance!.GetOwnRoleCount();
    }

    void OnItemCountChange(object? sender, GameEvent evt)
    {
        // A check before the counters are loaded would store zeros over them.
        if (!isReady) return;
        var tag = ItemManager.instance!.GetItem(((ItemCountChangeEvent)evt).itemId).tag;
        if (tag == TagString.Role) unlockRole();
        else if (tag == TagString.Pet) CheckPetIsGet();
    }

    void unlockRole()
    {
        m_AchievementData.totalOwnRoleCount = RoleManager.instance!.GetOwnRoleCount();
        checkAchievement();
    }

    void checkAchievement()
    {
        var completed = new List<AchievementAttr>();
        foreach (var (position, row) in m_AchievementAttrList.Index())
        {
            var type = (AchievementType)row.type;
            if (row.isComplete || (m_AchievementData.Counter(type, row.isTotal == 1) ?? GetPetProgress(type)) < row.requireCount) continue;
            row.isComplete = true;
            m_AchievementData.achievementScore += row.achievementScore;
            SaveComplete(position);
            completed.Add(row);
        }
        CheckPetIsGet();
        m_AchievementData.Save();
        if (completed.Count > 0) AchievementTipsUI.instance?.ShowTips(completed);
    }

    /// <summary>The pet is saved together with the run that has earned it.</summary>
    void GivePet(PetAttr pet)
    {
        pet.dealSuccess(DealReason.Unlock, 1);
        this.StartRoutine(GameHelper.showAlertTip(null, "成就达成，恭喜获得宠物" + pet.Iitem.name, petDelay));
    }
}
