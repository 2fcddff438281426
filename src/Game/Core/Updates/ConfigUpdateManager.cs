namespace Scamper.Game.Core;

/// <summary>Replaces tables, texts, pictures and bundles after release. Each file on the server's list is downloaded beside the one in use and takes its
/// place by a move, once it and its group are complete; at any moment the game has either the old file or the new one.</summary>
public sealed partial class ConfigUpdateManager : Component
{
    public static ConfigUpdateManager? instance;

    /// <summary>The address of the configuration server, ending with "/". Without one nothing is updated.</summary>
    public string updateRoot = "";

    // The items by the ids under which groups list them.
    readonly Dictionary<int, UpdateItem> mUpdateItems = [];
    readonly SortedDictionary<int, UpdeteGroup> mGroups = [];
    int newVer;

    protected override void OnCreated()
    {
        Owner.Survives = true;
        instance = this;
    }

    /// <summary>Looks for updates up to the configuration version that the server has announced.</summary>
    public void Initialize()
    {
        Log.d("ConfigUpdateManager Initialize");
        this.StopAllRoutines();
        newVer = GameDataManager.getVali(G_DataType.CONFIG_VERSION);
        loadDefaultConfig();
        loadLastConfig();
        checkLocalFileIsNew();
        if (newVer > 0 && updateRoot.Length > 0) this.StartRoutine(loadNewConfig());
    }

    IEnumerator<Wait> loadNewConfig()
    {
        if (mLastUpdateInfo is not { items.Count: > 0 } || mLastUpdateInfo.version != newVer)
        {
            var download = Download.Get($"{updateRoot}{GameDataManager.getVali(G_DataType.GAME_APP_ID)}/{ListName}.xml");
            yield return Wait.Until(() => download.Done);
            var offered = new UpdateInfo();
            if (download.Error is not null) Log.e("check update list error == " + download.Error);
            else if (FileUtil.parseToConfig(download.Text, ref offered) && offered.items.Count > 0) Merge(offered);
        }
        // The server can go back to a version whose list is here already.
        else if (getCurVersion(KEY_CONFIG_VERSION) != newVer) RemoveWithdrawn(mLastUpdateInfo);
        if (mLastUpdateInfo is not { items.Count: > 0 }) yield break;
        mUpdateItems.Clear();
        mGroups.Clear();
        foreach (var item in mLastUpdateInfo.items) mUpdateItems[item.id] = item;
        foreach (var group in mLastUpdateInfo.groups) mGroups[group.groupId] = group;
        compare();
    }

    /// <summary>Takes into use what is ready and starts to download what is missing.</summary>
    void compare()
    {
        foreach (var item in mLastUpdateInfo!.items)
        {
            if (IsInUse(item)) continue;
            if (item.localVer < 0 && !mDefaultItemsMap.ContainsKey(KeyOf(item))) deleteFile(item);
            else if (IsReady(item))
            {
                Log.d("config has already download but not copy : " + Describe(item));
                CheckUpdateResult(item);
            }
            else
            {
                Log.d("update config : " + Describe(item));
                this.StartRoutine(updateConfig(item));
            }
        }
        saveVersion(newVer, KEY_CONFIG_VERSION);

        static string Describe(UpdateItem item) => $"{item.fileName}, version {item.version}, in use {item.localVer}, downloaded {item.downloadVer}";
    }

    IEnumerator<Wait> updateConfig(UpdateItem item)
    {
        Log.d($"更新配置=={item.fileName}");
        var download = Download.Get(item.url);
        yield return Wait.Until(() => download.Done);
        if (download.Error is not null || download.Bytes.Length == 0)
        {
            Log.d($"download error {download.Error}___{item.url}");
            yield break;
        }
        if (!Keep(item, download.Bytes)) yield break;
        item.downloadVer = item.version;
        SaveList();
        CheckUpdateResult(item);
    }

    /// <summary>Brings a file into use if nothing is missing: alone, or together with each group that it belongs to.</summary>
    void CheckUpdateResult(UpdateItem item)
    {
        var groups = mGroups.Values.Where(group => group.groupIds.Contains(item.id)).ToList();
        if (groups.Count == 0) TryReloadConfig([item]);
        foreach (var group in groups)
        {
            var members = group.groupIds.Select(id => mUpdateItems.GetValueOrDefault(id)).ToList();
            var missing = members.FindIndex(member => member is null || (!IsInUse(member) && !IsReady(member)));
            foreach (var member in members.Take(missing < 0 ? members.Count : missing)) Log.d("该文件已经更新 -- " + member!.fileName);
            if (missing < 0) TryReloadConfig(members!);
            else Log.d($"有关联文件没有下载完成 -- {members[missing]?.fileName ?? $"{group.groupIds[missing]}"}");
        }
    }

    /// <summary>Puts all files in their places before the first owner is told, so that none reads half of a group.</summary>
    void TryReloadConfig(List<UpdateItem> items)
    {
        var replaced = items.Where(item => !IsInUse(item) && ReloadFile(item)).ToList();
        if (replaced.Count > 0) SaveList();
        foreach (var item in replaced)
        {
            Log.d("文件更新完成--" + item.fileName);
            FileUtil.ReloadConfig(item.fileName);
        }
    }
}
