namespace Scamper.Game;

/// <summary>The files behind the entries: in use, or downloaded and waiting.</summary>
public sealed partial class ConfigUpdateManager
{
    static string FileInUse(UpdateItem item) => PathConfig.getFilePath(item.type, item.fileName, true);

    static string WaitingFile(UpdateItem item) => PathConfig.getTmpFilePath(item.type, item.fileName);

    /// <summary>Whether the package brings this very version, so that no updated copy is wanted.</summary>
    bool IsPackaged(UpdateItem item) => mDefaultItemsMap.GetValueOrDefault(item.fileName)?.version == item.version;

    bool IsInUse(UpdateItem item) => IsPackaged(item)
        ? !isExternalFileExist(item) && !File.Exists(WaitingFile(item))
        : item.localVer == item.version && isExternalFileExist(item);

    static bool isExternalFileExist(UpdateItem item) => File.Exists(FileInUse(item));

    bool IsReady(UpdateItem item) => IsPackaged(item) || item.downloadVer == item.version && File.Exists(WaitingFile(item));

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
            SafeFile.Write(WaitingFile(item), bytes);
            return true;
        }
        catch (Exception failure)
        {
            EngineLog.Warning($"The update of {item.fileName} from {item.url} is dropped: {failure.Message}");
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
