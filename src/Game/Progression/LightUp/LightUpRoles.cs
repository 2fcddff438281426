namespace Scamper.Game.Progression;

/// <summary>The roles that videos unlock, one after another.</summary>
public sealed class LightUpRoles : Component
{
    public static LightUpRoles? instance;

    /// <summary>Each as role id, name and number of videos, joined by "_".</summary>
    public List<string> iosLightMobble = [];

    protected override void OnCreated() => instance = this;

    /// <summary>The next role that videos unlock; -1 when the player owns them all.</summary>
    public int GetIOSVideoCurrentRoleID() => Next().Id;

    /// <summary>The videos that this role takes; -1 when the player owns them all.</summary>
    public int GetIOSVideoCurrentRoleCount() => Next().Videos;

    public bool IsIOSVideoGetRole() => Next().Id >= 0;

    (int Id, int Videos) Next()
    {
        foreach (var entry in iosLightMobble)
            if (NumberText.ReadFields(entry) is [{ } id, _, { } videos] && ItemManager.CountOf(id) <= 0) return (id, videos);
        return (-1, -1);
    }
}
