using System.Globalization;

namespace Scamper.Game;

/// <summary>The lists of files: the packaged one, and the one that is kept for each configuration version.</summary>
public sealed partial class ConfigUpdateManager
{
    const string defaultFileName = "updateConfig", KEY_CONFIG_VERSION = "_c_v_k_", KEY_VERSION = "_key_v_";

    readonly Dictionary<string, UpdateItem> mDefaultItemsMap = [];
    UpdateInfo? mLastUpdateInfo;

    string ListName => defaultFileName + newVer;

    void SaveList() => FileUtil.writeConfigToFile(ListName, mLastUpdateInfo, true);

    void loadDefaultConfig()
    {
        var packaged = new UpdateInfo();
        FileUtil.loadConfig(ListName, ref packaged, null, true);
        Log.d("on new old load result: " + packaged.version);
        mDefaultItemsMap.Clear();
        foreach (var item in packaged.items) mDefaultItemsMap[item.fileName] = item;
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
        var known = new Dictionary<string, UpdateItem>();
        foreach (var item in mLastUpdateInfo?.items ?? []) known[item.fileName] = item;
        foreach (var item in offered.items)
            (item.localVer, item.downloadVer) = known.GetValueOrDefault(item.fileName) is { } old ? (old.localVer, old.downloadVer) : (0, 0);
        RemoveWithdrawn(offered, known.Values);
        offered.version = mLastUpdateInfo?.version ?? offered.version;
        mLastUpdateInfo = offered;
        SaveList();
    }

    /// <summary>An updated file that the server no longer names would hide every later packaged one, so it goes, whichever version's list brought it.</summary>
    static void RemoveWithdrawn(UpdateInfo offered, IEnumerable<UpdateItem> known)
    {
        var names = offered.items.Select(item => item.fileName).ToHashSet();
        foreach (var item in known.Concat(OlderItems()))
            if (item.localVer + item.downloadVer > 0 && !names.Contains(item.fileName)) deleteFile(item);
    }

    static IEnumerable<UpdateItem> OlderItems()
    {
        if (!Directory.Exists(FileUtil.GetRootDir())) yield break;
        foreach (var file in Directory.GetFiles(FileUtil.GetRootDir(), defaultFileName + "*.xml"))
        {
            var older = new UpdateInfo();
            if (!LTool.OpenSerializedInfo(file, ref older)) continue;
            foreach (var item in older.items)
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

    public static int getCurVersion(string tag) =>
        int.TryParse(MD5Code.Decode(PlayerUtils.GetString(MD5Code.Encode(KEY_VERSION + tag), "")), CultureInfo.InvariantCulture, out var version) ? version : 0;

    /// <summary>Writes a small list as a pattern for the server's.</summary>
    public static void CreateDefaultConfig() => FileUtil.writeConfigToFile(defaultFileName + "V", new UpdateInfo
    {
        version = 1,
        items = [new(), new()],
        groups = [new() { groupId = 1, groupIds = [1] }, new() { groupId = 2, groupIds = [1, 2] }],
    }, false);
}
