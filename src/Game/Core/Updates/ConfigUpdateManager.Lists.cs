using System.Globalization;

namespace Scamper.Game.Core;

/// <summary>The lists of files: the packaged one, and the one that is kept for each configuration version.</summary>
public sealed partial class ConfigUpdateManager
{
    const string defaultFileName = "updateConfig", KEY_CONFIG_VERSION = "_c_v_k_", KEY_VERSION = "_key_v_";

    readonly Dictionary<(ConfigType, string), UpdateItem> mDefaultItemsMap = [];
    UpdateInfo? mLastUpdateInfo;

    string ListName => defaultFileName + newVer;

    /// <summary>The key includes the type, since a table and a picture can share a name.</summary>
    static (ConfigType, string) KeyOf(UpdateItem item) => (item.type, item.fileName);

    void SaveList() => FileUtil.writeConfigToFile(ListName, mLastUpdateInfo, true);

    void loadDefaultConfig()
    {
        var packaged = new UpdateInfo();
        FileUtil.loadConfig(ListName, ref packaged, null, true);
        Log.d("on new old load result: " + packaged.version);
        mDefaultItemsMap.Clear();
        foreach (var item in packaged.items) mDefaultItemsMap[KeyOf(item)] = item;
    }

    void loadLastConfig()
    {
        mLastUpdateInfo = null;
        var wasBroken = FileUtil.loadConfig(ListName, ref mLastUpdateInfo);
        Log.d($"{ListName} new config load result: _isNewVerResDirty_{wasBroken}");
        mLastUpdateInfo?.items.RemoveAll(IsForbidden);
    }

    /// <summary>Takes over what the server says of its files, and keeps what only this device knows of them.</summary>
    void Merge(UpdateInfo offered)
    {
        offered.items.RemoveAll(IsForbidden);
        var known = new Dictionary<(ConfigType, string), UpdateItem>();
        foreach (var item in mLastUpdateInfo?.items ?? []) known[KeyOf(item)] = item;
        foreach (var item in offered.items)
            (item.localVer, item.downloadVer) = known.GetValueOrDefault(KeyOf(item)) is { } old ? (old.localVer, old.downloadVer) : (0, 0);
        RemoveWithdrawn(offered);
        offered.version = mLastUpdateInfo?.version ?? offered.version;
        mLastUpdateInfo = offered;
        SaveList();
    }

    /// <summary>An updated file that the list does not name would hide every later packaged one, so it goes, whichever version's list brought it.</summary>
    static void RemoveWithdrawn(UpdateInfo list)
    {
        var named = list.items.Select(KeyOf).ToHashSet();
        foreach (var item in KeptItems())
            if (item.localVer + item.downloadVer > 0 && !named.Contains(KeyOf(item))) deleteFile(item);
    }

    /// <summary>The entries of all lists that are kept.</summary>
    static IEnumerable<UpdateItem> KeptItems()
    {
        if (!Directory.Exists(FileUtil.GetRootDir())) yield break;
        foreach (var file in Directory.GetFiles(FileUtil.GetRootDir(), defaultFileName + "*.xml"))
        {
            var kept = new UpdateInfo();
            if (!LTool.OpenSerializedInfo(file, ref kept)) continue;
            foreach (var item in kept.items)
                if (PathConfig.IsAllowed(item.type, item.fileName)) yield return item;
        }
    }

    static bool IsForbidden(UpdateItem item)
    {
        if (PathConfig.IsAllowed(item.type, item.fileName)) return false;
        EngineLog.Warning($"The update list names \"{item.fileName}\" of type {item.type}, which is no file that can be replaced");
        return true;
    }

    public static void saveVersion(int version, string tag) =>
        PlayerUtils.Save(MD5Code.Encode(KEY_VERSION + tag), MD5Code.Encode(version.ToString(CultureInfo.InvariantCulture)));

    public static int getCurVersion(string tag) => NumberText.ToInt(MD5Code.Decode(PlayerUtils.GetString(MD5Code.Encode(KEY_VERSION + tag), "")));

    /// <summary>Writes a small list as a pattern for the server's.</summary>
    public static bool CreateDefaultConfig() => FileUtil.writeConfigToFile(defaultFileName + "V", new UpdateInfo
    {
        version = 1,
        items = [new(), new()],
        groups = [new() { groupId = 1, groupIds = [1] }, new() { groupId = 2, groupIds = [1, 2] }],
    }, false);
}
