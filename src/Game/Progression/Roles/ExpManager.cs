namespace Scamper.Game.Progression;

/// <summary>Each role's experience, which is the distance that it has run. It has nothing to do with the role's upgrade level.</summary>
public sealed class ExpManager : Component
{
    public const int LastLevel = 69;

    public static ExpManager? instance;

    /// <summary>The experience needed to leave each level.</summary>
    public int[] expConfig = [];

    public int curExp
    {
        get => GetRoleExp(CurrentRole);
        set => SaveRoleExp(CurrentRole, value);
    }

    public int curLevel
    {
        get => GetRoleExpLevel(CurrentRole);
        set => SaveRoleExpLevel(CurrentRole, value);
    }

    static int CurrentRole => RoleManager.instance!.cur_RoleId;

    protected override void OnCreated() => instance = this;

    /// <summary>Adds to the current role. At the last level experience goes on rising.</summary>
    public void AddExp(float exp)
    {
        var level = curLevel;
        var total = curExp + (long)exp;
        for (; level < LastLevel && total >= expConfig[level]; level++) total -= expConfig[level];
        curLevel = level;
        curExp = (int)Math.Min(total, int.MaxValue);
    }

    /// <summary>The role's progress inside its level, from 0 to 1.</summary>
    public float GetCurLevelPercent(int roleId)
    {
        var share = (float)GetRoleExp(roleId) / expConfig[GetRoleExpLevel(roleId)];
        return float.IsNaN(share) ? 0 : Math.Min(1, share);
    }

    public int GetRoleExp(int roleId) => Math.Max(0, PlayerUtils.GetInt(Key("roleExp", roleId), 0));

    public int GetRoleExpLevel(int roleId) => Math.Clamp(PlayerUtils.GetInt(Key("roleLevel", roleId), 0), 0, LastLevel);

    public void SaveRoleExp(int roleId, int value) => PlayerUtils.Save(Key("roleExp", roleId), value);

    public void SaveRoleExpLevel(int roleId, int value) => PlayerUtils.Save(Key("roleLevel", roleId), value);

    static string Key(string prefix, int roleId) => prefix + RoleManager.IndexOf(roleId);
}
