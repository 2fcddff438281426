namespace Scamper.Game.Progression;

/// <summary>The kinds of thing that can be tried out. The member's name is part of a stored key.</summary>
public enum OnTrialType { 人物 = 1 }

/// <summary>Lends a role that is not owned for one run, once a day for each role.</summary>
public sealed class OnTrialManager() : Catalogue<OnTrialData>(ONTRIALCONFIGNAME)
{
    public const string ONTRIALCONFIGNAME = "OnTrialConfig";

    /// <summary>What is stored of a role that has run today, and of one whose video has been watched and whose run has yet to begin.</summary>
    const int Tried = 1, Watched = 2;

    public static OnTrialManager? instance;

    readonly Dictionary<OnTrialType, int[]> m_DicOnTrialConfig = [];

    protected override void OnCreated() => instance ??= this;

    protected override void Take(List<OnTrialData> rows)
    {
        foreach (var row in rows) m_DicOnTrialConfig[(OnTrialType)row.onTrialType] = row.GetOnTrialIdList();
    }

    /// <summary>Whether the item is on offer and has not been tried today.</summary>
    public bool CheckIsOnTrial(OnTrialType type, int id) => m_DicOnTrialConfig.GetValueOrDefault(type, []).Contains(id) && GetTrailTime(type, id) != Tried;

    public int GetTrailTime(OnTrialType type, int id) => PlayerUtils.GetInt(Key(type, id), 0);

    public void SaveTrialTime(OnTrialType type, int id, int value) => PlayerUtils.Save(Key(type, id), value);

    /// <summary>The daily reset: every role can be tried again.</summary>
    public void InitTrialTime()
    {
        foreach (var id in m_DicOnTrialConfig.GetValueOrDefault(OnTrialType.人物, [])) SaveTrialTime(OnTrialType.人物, id, 0);
    }

    public bool IsWatched(OnTrialType type, int id) => GetTrailTime(type, id) == Watched;

    public void SaveWatched(OnTrialType type, int id) => SaveTrialTime(type, id, Watched);

    public void SetOnTrial(OnTrialType type, int id)
    {
        if (type == OnTrialType.人物) RoleManager.instance!.Lend(id);
    }

    /// <summary>Uses up the day's try of the role on loan, if there is one. It is called as a run begins: closing the game on the way to it costs
    /// neither the try nor its video.</summary>
    public void OnRunBegun()
    {
        if (RoleManager.instance!.Is_OnTrial) SaveTrialTime(OnTrialType.人物, RoleManager.instance.cur_RoleId, Tried);
    }

    /// <summary>Called whenever a run is left for the menus, after a try-out or not.</summary>
    public void OnTrialEnd(OnTrialType type)
    {
        if (type == OnTrialType.人物) RoleManager.instance!.TakeBack();
    }

    public void CreateXml() => WriteSample(new OnTrialData { onTrialIds = "100,101,102,103,104,105,106,107,108,109,110,111" });

    static string Key(OnTrialType type, int id) => $"ONTRIAL_{type}_{id}";
}
