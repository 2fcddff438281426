namespace Scamper.Game.Progression;

/// <summary>The parts that other roles play in a football match.</summary>
public enum SPORT_PROFESSION { Audience, Goalkeeper }

/// <summary>The role catalogue, and the role that the next run uses.</summary>
public sealed class RoleManager() : ItemCatalogue<RoleAttr>(ROLECONFIGNAME, ItemID.Role1)
{
    public const string ROLECONFIGNAME = "RoleAttrConfig";
    public const int FirstRole = (int)ItemID.Role1;

    const string CurrentKey = "CUR_ROLE_ID", BackupKey = "ROLEID_BACKUP";

    /// <summary>The role indexes of the two goalkeepers.</summary>
    const int KeeperAgainstLeads = 14, KeeperAgainstChaser = 12;

    public static RoleManager? instance;

    int? current;

    /// <summary>Set during a try-out, when the backup keeps the role to return to.</summary>
    public bool Is_OnTrial { get; set; }

    /// <summary>Set while the hub or a run depends on the current role. A purchase that is answered late then grants without selecting.</summary>
    public bool IsSelectionHeld { get; set; }

    public int RoleCount => Count;

    public RoleAttr? Current => Find(cur_RoleId);

    /// <summary>The hub writes this while the player browses, so it can name a role that is not owned.</summary>
    public int cur_RoleId
    {
        get => current ??= PlayerUtils.GetInt(CurrentKey, FirstRole);
        set
        {
            if (value == cur_RoleId) return;
            current = value;
            PlayerUtils.Save(CurrentKey, value);
            if (!Is_OnTrial) RoleIdBackup = value;
        }
    }

    /// <summary>The role to return to after a try-out. A stored value that names no role reads as the first one.</summary>
    public int RoleIdBackup
    {
        get => Find(PlayerUtils.GetInt(BackupKey, FirstRole))?.itemId ?? FirstRole;
        set => PlayerUtils.Save(BackupKey, value);
    }

    /// <summary>Turns a role index into an item id, and leaves an item id as it is.</summary>
    public static int IdOf(int indexOrId) => indexOrId < FirstRole ? indexOrId + FirstRole : indexOrId;

    /// <summary>Turns an item id into a role index, and leaves an index as it is.</summary>
    public static int IndexOf(int indexOrId) => IdOf(indexOrId) - FirstRole;

    protected override void OnCreated() => instance ??= this;

    /// <summary>Loads the table, and undoes a try-out that the end of the program cut off.</summary>
    public override void Initialize()
    {
        base.Initialize();
        if (Current?.isGet() != true) cur_RoleId = RoleIdBackup;
    }

    public RoleAttr? GetRoleAttrsByItemID(int itemId) => Find(IdOf(itemId));

    public List<RoleAttr> GetALLRoleIds() => [.. Rows];

    public int GetOwnRoleCount() => OwnedCount;

    /// <summary>The id of a random role that is not owned; -1 when all are.</summary>
    public int GetRandomUnLockRoleId()
    {
        var locked = Rows.Where(role => !role.isGet()).ToList();
        return locked.Count == 0 ? -1 : Dice.Pick(locked).itemId;
    }

    public bool IsAllRoleUnLock()
    {
        if (ItemManager.CountOf(ItemID.RoleGift) <= 0) return OwnedCount == Count;
        Log.d("人物礼包已购买");
        return true;
    }

    /// <summary>Whether the role of an index belongs to one of the two lead families.</summary>
    public bool isMobble(int roleIndex)
    {
        if (Find(roleIndex + FirstRole) is { } role) return role.roleTag.Contains("mobble");
        EngineLog.Error("roleId error !!!!!!");
        return false;
    }

    /// <summary>The current role's teammate as an item id, or the goalkeeper against him as a role index.</summary>
    public int GetProfession(SPORT_PROFESSION type)
    {
        var family = Current?.roleTag;
        if (type == SPORT_PROFESSION.Goalkeeper) return family is RoleAttr.FirstLead or RoleAttr.SecondLead ? KeeperAgainstLeads : KeeperAgainstChaser;
        var wanted = family == RoleAttr.SecondLead ? RoleAttr.FirstLead : RoleAttr.SecondLead;
        return Rows.FirstOrDefault(role => role.roleTag == wanted)?.itemId ?? FirstRole;
    }

    public void CreateRoleConfig() => WriteSample(Sample(1, "布兰"), Sample(2, "托宾"));

    static RoleAttr Sample(int number, string name) => new()
    {
        itemId = FirstRole + number - 1, name = name, describe = "描述" + number, upgradePayId = "1,2,3,4,5", starNum = 3,
        skillId = number, unlockPayconfigId = number, onekeyUpgradePayId = number,
    };
}
