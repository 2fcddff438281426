namespace Scamper.Game.Core;

/// <summary>The files behind the entries: in use, or downloaded and waiting.</summary>
public sealed partial class ConfigUpdateManager
{
    /// <param name="external">Whether the updated file is meant, not the packaged one.</param>
    /// <param name="isTmp">Whether the one is meant that has been downloaded and waits.</param>
    public static string getUpdateFileRootPath(ConfigType type, string fileName, bool external, bool isTmp) =>
        isTmp ? PathConfig.getTmpFilePath(type, fileName) : PathConfig.getFilePath(type, fileName, external);

    static string FileInUse(UpdateItem item) => getUpdateFileRootPath(item.type, item.fileName, external: true, isTmp: false);

    static string WaitingFile(UpdateItem item) => getUpdateFileRootPath(item.type, item.fileName, external: true, isTmp: true);

    static bool isExternalFileExist(UpdateItem item) => File.Exists(FileInUse(item));

    /// <summary>Whether the package brings this very version, so that no updated copy is wanted.</summary>
    bool IsPackaged(UpdateItem item) => mDefaultItemsMap.GetValueOrDefault(KeyOf(item))?.version == item.version;

    bool IsInUse(UpdateItem item) => IsPackaged(item) ? !isExternalFileExist(item) && !File.Exists(WaitingFile(item)) : item.localVer == item.version;

    bool IsReady(UpdateItem item) => IsPackaged(item) || item.downloadVer == item.version;

    /// <summary>Forgets the versions of files that have gone, or that another list has replaced since, so that they are fetched again.</summary>
    void checkLocalFileIsNew()
    {
        var isSameList = getCurVersion(KEY_CONFIG_VERSION) == newVer;
        var forgotten = false;
        foreach (var item in mLastUpdateInfo?.items ?? [])
        {
            if (item.localVer > 0 && !IsPackaged(item) && !isExternalFileExist(item)) Log.d("file not exist and download it");
            if (item.localVer > 0 && !(isSameList && isExternalFileExist(item)))
            {
                item.localVer = 0;
                forgotten = true;
            }
            if (item.downloadVer > 0 && !(isSameList && File.Exists(WaitingFile(item))))
            {
                item.downloadVer = 0;
                forgotten = true;
            }
        }
        if (forgotten) SaveList();
    }

    /// <summary>Writes a downloaded file beside the one in use. Whatever fails leaves the entry to the next check.</summary>
    static bool Keep(UpdateItem item, byte[] bytes)
    {
        try
        {
            if (item.type == ConfigType.XML)
            {
                LTool.CheckContent(LTool.Decrypt(bytes));
                bytes = LTool.Encrypt(bytes);
            }
            else if (item.type == ConfigType.IMAGE && Picture.FromBytes(bytes) is null) throw new FormatException("it is no picture");
            SafeFile.Write(WaitingFile(item), bytes);
            return true;
        }
        catch (Exception failure)
        {
            var heading = item.type switch { ConfigType.IMAGE => "download img erro", ConfigType.PREFAB => "download assetbounds erro", _ => "UPDATE ERROR" };
            EngineLog.Warning($"{heading} : {failure.Message}__{item.url}");
            return false;
        }
    }

    /// <summary>Moves a downloaded file into use, or makes way for the packaged one.</summary>
    bool ReloadFile(UpdateItem item)
    {
        try
        {
            if (IsPackaged(item)) deleteFile(item);
            else FileUtil.MoveFile(WaitingFile(item), FileInUse(item));
            item.localVer = item.version;
            return true;
        }
        catch (Exception failure) when (failure is IOException or UnauthorizedAccessException)
        {
            EngineLog.Error($"{item.fileName}  ReloadFile Error : {failure.Message}");
            return false;
        }
    }

    /// <summary>Removes all that updates brought of a file; what the package has is in use again.</summary>
    static void deleteFile(UpdateItem item)
    {
        Delete(WaitingFile(item), "temp config");
        Delete(FileInUse(item), "config");

        void Delete(string file, string kind)
        {
            if (!File.Exists(file)) return;
            Log.d($"delete update {kind} file {item.fileName}");
            File.Delete(file);
        }
    }
}
