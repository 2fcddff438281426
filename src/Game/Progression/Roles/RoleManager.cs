namespace Scamper.Game.Progression;

/// <summary>The parts that other roles play in a football match.</summary>
public enum SPORT_PROFESSION { Audience, Goalkeeper }

/// <summary>The role catalogue, and the one owner of who runs: the role that is lent for a try-out, or else the chosen one.</summary>
public sealed class RoleManager() : ItemCatalogue<RoleAttr>(ROLECONFIGNAME, ItemID.Role1)
{
    public const string ROLECONFIGNAME = "RoleAttrConfig";
    public const int FirstRole = (int)ItemID.Role1;

    const string CurrentKey = "CUR_ROLE_ID", BackupKey = "ROLEID_BACKUP";

    /// <summary>The role indexes of the two goalkeepers.</summary>
    const int KeeperAgainstLeads = 14, KeeperAgainstChaser = 12;

    public static RoleManager? instance;

    /// <summary>The chosen role, as stored, and the one on loan, which never is.</summary>
    int? chosen, lent;

    public bool Is_OnTrial => lent is not null;

    public int RoleCount => Count;

    public RoleAttr? Current => Find(cur_RoleId);

    /// <summary>Who runs. Setting it chooses a role, also one that is not owned, since the hub does so while the player browses.
    /// During a try-out the choice stands.</summary>
    public int cur_RoleId
    {
        get => lent ?? (chosen ??= PlayerUtils.GetInt(CurrentKey, FirstRole));
        set
        {
            if (Is_OnTrial || value == cur_RoleId) return;
            chosen = value;
            PlayerUtils.Save(CurrentKey, value);
            PlayerUtils.Save(BackupKey, value);
        }
    }

    /// <summary>The second record of the chosen role. It differs in a save whose try-out was cut off before loans were kept out of the first.
    /// A value that names no role reads as the first one.</summary>
    public int RoleIdBackup => Find(PlayerUtils.GetInt(BackupKey, FirstRole))?.itemId ?? FirstRole;

    /// <summary>Turns a role index into an item id, and leaves an item id as it is.</summary>
    public static int IdOf(int indexOrId) => indexOrId < FirstRole ? indexOrId + FirstRole : indexOrId;

    /// <summary>Turns an item id into a role index, and leaves an index as it is.</summary>
    public static int IndexOf(int indexOrId) => IdOf(indexOrId) - FirstRole;

    protected override void OnCreated() => instance ??= this;

    /// <summary>Loads the table, and repairs a stored choice that cannot run.</summary>
    public override void Initialize()
    {
        base.Initialize();
        if (Current?.isGet() != true) cur_RoleId = RoleIdBackup;
    }

    /// <summary>Lets a role run once without being owned.</summary>
    public void Lend(int roleId) => lent = roleId;

    /// <summary>Makes the chosen role the current one again.</summary>
    public void TakeBack() => lent = null;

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
