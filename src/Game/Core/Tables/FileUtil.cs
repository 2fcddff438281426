namespace Scamper.Game.Core;

public delegate void OnLoadResResult<in T>(T? ret, bool isNewVerResDirty);

/// <summary>Loads the tables that designers tune, by name: the copy that an update brought, else the packaged one.</summary>
public sealed class FileUtil : Component
{
    static FileUtil? instance;

    // The callbacks by table name.
    static readonly Dictionary<string, CallBack_Void_S> updateCallbacks = [];

    public List<ReplaceCfgItem> replaceCfgNames = [];
    readonly Dictionary<string, ReplaceCfgItem> replaceCfgMap = [];

    /// <summary>Fills the result, or leaves it when there is no such table. True only when an updated copy was broken and has been deleted.</summary>
    /// <param name="onUpdateCallback">Called with this name whenever an update brings another copy.</param>
    /// <param name="isDefault">Whether only the packaged table counts.</param>
    public static bool loadConfig<T>(string fileName, ref T result, CallBack_Void_S? onUpdateCallback = null, bool isDefault = false)
    {
        if (onUpdateCallback is not null) updateCallbacks[fileName] = onUpdateCallback;
        var name = CheckReplaceFile(fileName);
        var wasBroken = false;
        if (!isDefault && UpdatedFile(ConfigType.XML, name) is { } updated)
        {
            if (LTool.OpenSerializedInfo(updated, ref result)) return false;
            Log.d(name + " 更新配置文件损坏");
            Discard(updated);
            wasBroken = true;
        }
        if (Content.Find<DataFile>("data/" + name) is { Bytes.Length: > 0 } packaged && !parseToConfig(TextOf(packaged, name), ref result))
            EngineLog.Error($"data/{name} cannot be read");
        return wasBroken;
    }

    /// <summary>The rows of a table that must have some; none, and an error in the log, where it is missing or empty.</summary>
    /// <param name="onUpdateCallback">Called with this name whenever an update brings another copy.</param>
    public static List<T>? LoadRows<T>(string fileName, CallBack_Void_S onUpdateCallback)
    {
        var rows = new List<T>();
        loadConfig(fileName, ref rows, onUpdateCallback);
        if (rows.Count > 0) return rows;
        EngineLog.Error($"wrong! The table {fileName} is missing or empty");
        return null;
    }

    /// <summary>Tells the owner of a table that another copy of it has arrived.</summary>
    public static void ReloadConfig(string fileName)
    {
        foreach (var (name, callback) in updateCallbacks.ToArray())
            if (CheckReplaceFile(name) == fileName) Reload(name, callback);
    }

    /// <summary>False also for a name that leads out of the folder of tables, since names can come from a server.</summary>
    public static bool HasCfg(string cfgName) =>
        !cfgName.Contains("..") && (UpdatedFile(ConfigType.XML, cfgName) is not null || Content.Find<DataFile>("data/" + cfgName) is not null);

    /// <summary>The name of the table that is read when this one is asked for.</summary>
    public static string CheckReplaceFile(string oriFileName)
    {
        if (instance?.replaceCfgMap.GetValueOrDefault(oriFileName) is not { } replaced) return oriFileName;
        Log.d("replaceFile : " + oriFileName + " to " + replaced.replacedFileName);
        return replaced.replacedFileName;
    }

    public static bool parseToConfig<T>(string content, ref T result) => LTool.OpenSerializedInfoByContent(content, ref result);

    public static bool writeConfigToFile<T>(string fileName, T info, bool encrypt) =>
        writeConfigToPath(PathConfig.getFilePath(ConfigType.XML, fileName, true), info, encrypt);

    public static bool writeConfigToTmpFile<T>(string fileName, T info, bool encrypt)
    {
        var path = PathConfig.getTmpFilePath(ConfigType.XML, fileName);
        Log.d("Write config to temp File : " + path);
        return LTool.SerializeInfo(info, path, encrypt);
    }

    public static bool writeConfigToPath<T>(string filePath, T info, bool encrypt)
    {
        Log.d("Write config to File : " + filePath);
        return LTool.SerializeInfo(info, filePath, encrypt);
    }

    /// <summary>Writes the content of a table, scrambled.</summary>
    public static void writeToFile(byte[] data, string filePath) => SafeFile.Write(filePath, LTool.Encrypt(data));

    /// <summary>Takes the place of a file that is there already.</summary>
    public static void MoveFile(string scrPath, string destPath)
    {
        makesureFileExist(destPath, false);
        File.Move(scrPath, destPath, true);
    }

    /// <summary>Makes the folder of a file, or the folder itself.</summary>
    public static void makesureFileExist(string path, bool isDir) => Directory.CreateDirectory(isDir ? path : path[..path.LastIndexOf('/')]);

    public static string GetRootDir() => PathConfig.getDirPath(ConfigType.XML);

    /// <summary>Gives the updated picture, else the packaged one, else none.</summary>
    public static void getImg(string fileName, OnLoadResResult<Picture> call)
    {
        Picture? picture = null;
        if (UpdatedFile(ConfigType.IMAGE, fileName) is { } updated)
        {
            picture = Picture.FromBytes(File.ReadAllBytes(updated));
            if (picture is null) Discard(updated);
        }
        call(picture ?? Content.Find<Picture>(fileName), false);
    }

    public static string EncryptStr(string pToEncrypt, string sKey) => Common.Encrypt(pToEncrypt, sKey);

    public static string DecryptStr(string pToDecrypt, string sKey) => Common.Decrypt(pToDecrypt, sKey);

    public static bool getPackageResource<T>(string fileName, ref T result) =>
        getResourceAtPath($"{PathConfig.PATH_DIR_LOCAL}/tables/{fileName}.xml", ref result);

    public static bool getResourceAtPath<T>(string path, ref T result)
    {
        try
        {
            return parseToConfig(File.ReadAllText(path), ref result);
        }
        catch (Exception failure) when (failure is IOException or UnauthorizedAccessException)
        {
            EngineLog.Error("getPackageResource error : " + failure.Message);
            return false;
        }
    }

    protected override void OnCreated()
    {
        Owner.Survives = true;
        instance = this;
        foreach (var item in replaceCfgNames)
            if (item is { enable: true, oriFileName.Length: > 0, replacedFileName.Length: > 0 }) replaceCfgMap[item.oriFileName] = item;
    }

    static string? UpdatedFile(ConfigType type, string name) =>
        PathConfig.IsAllowed(type, name) && PathConfig.getFilePath(type, name, true) is var file && File.Exists(file) ? file : null;

    /// <summary>A broken copy that cannot be deleted is only in the way again at the next start.</summary>
    static void Discard(string updated)
    {
        try
        {
            File.Delete(updated);
        }
        catch (Exception failure) when (failure is IOException or UnauthorizedAccessException)
        {
            EngineLog.Error($"{updated} is broken and stays: {failure.Message}");
        }
    }

    static string TextOf(DataFile packaged, string name)
    {
        Log.w(name + (LTool.IsEncrypted(packaged.Bytes) ? " 文件启用加密" : " 文件没有加密"));
        try
        {
            return LTool.Decrypt(packaged.Bytes);
        }
        catch (Exception failure)
        {
            EngineLog.Error(name + " 解析出错 : " + failure.Message);
            return "";
        }
    }

    static void Reload(string name, CallBack_Void_S callback)
    {
        try
        {
            callback(name);
        }
        catch (Exception failure)
        {
            EngineLog.Failure(name, failure);
        }
    }

    [GameStart]
    internal static void Forget() => updateCallbacks.Clear();
}
