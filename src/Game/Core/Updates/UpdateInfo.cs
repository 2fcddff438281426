namespace Scamper.Game.Core;

/// <summary>The list of all files that can be replaced after release, as the server gives it and as the game keeps it.</summary>
public sealed class UpdateInfo
{
    public string url = "";
    public int version;
    public List<UpdateItem> items = [];
    public List<UpdeteGroup> groups = [];
}

/// <summary>One file that can be replaced.</summary>
public sealed class UpdateItem
{
    /// <summary>The name by which the game loads it.</summary>
    public string fileName = "fileName";

    /// <summary>The id under which groups list the file.</summary>
    public int id;

    /// <summary>The file's download address.</summary>
    public string url = "url";

    /// <summary>The version that the server offers.</summary>
    public int version = 1;

    /// <summary>The version in use: 0 for the packaged file, below 0 for one that is to be removed.</summary>
    public int localVer;

    /// <summary>The version that was downloaded last.</summary>
    public int downloadVer;

    public ConfigType type = ConfigType.XML;
}

/// <summary>Files that only make sense together: none is used before all are there.</summary>
public sealed class UpdeteGroup
{
    public int groupId;
    public List<int> groupIds = [];
}
