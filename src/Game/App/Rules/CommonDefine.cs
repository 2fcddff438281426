namespace Scamper.Game.App;

/// <summary>Small counters and flags that several screens share. All but <see cref="CurrentOpenPetUICount"/> are plain stored settings.</summary>
public static class CommonDefine
{
    const string UnlockRoleCountKey = "_currentUnlockRoleCount", ResurrectionGiftCountKey = "_currentResurrectionGiftCount";
    const string LotteryCountKey = "_lotteryCount", EnterRoleUICountKey = "_enterRoleUICount", ThirtyDiamondsKey = "_clickThirtyDiamondsCount";
    const string TreeLevelKey = "_plantingTreeLevel", TreeEnergyKey = "_plantingTreeEnergyPot", TreeStageKey = "_treeAnimationStage";
    const string TreeGuideKey = "_plantingTreeGuide", TreeItemsKey = "_maxPlantingTreeItemOneDay";
    const string VisitCountKey = "_visitFriendTime", LastVisitKey = "_lastVisitFriendTime", IsVisitingKey = "_isVisitFriend";

    /// <summary>Roles unlocked through the light-up puzzle.</summary>
    public static int CurrentUnlockRoleCount { get => Settings.GetInt(UnlockRoleCountKey); set => Settings.SetInt(UnlockRoleCountKey, value); }

    /// <summary>How often the pet screen has opened since the game started.</summary>
    public static int CurrentOpenPetUICount { get; set; }

    /// <summary>Revive gifts taken today.</summary>
    public static int CurrentResurrectionGiftCount
    {
        get => Settings.GetInt(ResurrectionGiftCountKey);
        set => Settings.SetInt(ResurrectionGiftCountKey, value);
    }

    public static int LotteryCount { get => Settings.GetInt(LotteryCountKey); set => Settings.SetInt(LotteryCountKey, value); }
    public static int EnterRoleUICount { get => Settings.GetInt(EnterRoleUICountKey); set => Settings.SetInt(EnterRoleUICountKey, value); }
    public static bool ClickThirtyDiamondsCount { get => GetFlag(ThirtyDiamondsKey); set => SetFlag(ThirtyDiamondsKey, value); }

    public static int PlantingTreeLevel { get => Settings.GetInt(TreeLevelKey); set => Settings.SetInt(TreeLevelKey, value); }

    /// <summary>Energy collected towards the next level of the tree.</summary>
    public static float PlantingTreeEnergyPot { get => Settings.GetFloat(TreeEnergyKey); set => Settings.SetFloat(TreeEnergyKey, value); }

    public static int TreeAnimationStage { get => Settings.GetInt(TreeStageKey); set => Settings.SetInt(TreeStageKey, value); }

    /// <summary>Whether the planting tutorial is done.</summary>
    public static bool PlantingTreeGuide { get => GetFlag(TreeGuideKey); set => SetFlag(TreeGuideKey, value); }

    /// <summary>Visits to friends made today.</summary>
    public static int VisitFriendTime { get => Settings.GetInt(VisitCountKey); set => Settings.SetInt(VisitCountKey, value); }

    public static string LastVisitFriendTime { get => Settings.GetText(LastVisitKey, "0"); set => Settings.SetText(LastVisitKey, value); }

    /// <summary>Whether the player has ever pressed the button in a friend's home.</summary>
    public static bool IsVisitFriend { get => GetFlag(IsVisitingKey); set => SetFlag(IsVisitingKey, value); }

    /// <summary>Water and fertiliser picked up in today's runs.</summary>
    public static int MaxPlantingTreeItemOneDay { get => Settings.GetInt(TreeItemsKey); set => Settings.SetInt(TreeItemsKey, value); }

    static bool GetFlag(string key) => Settings.GetInt(key) == 1;

    static void SetFlag(string key, bool value) => Settings.SetInt(key, value ? 1 : 0);

    [GameStart]
    internal static void Reset() => CurrentOpenPetUICount = 0;
}
