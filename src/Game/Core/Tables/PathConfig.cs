namespace Scamper.Game.Core;

/// <summary>The kinds of files that the configuration server can replace.</summary>
public enum ConfigType { NONE, XML, PREFAB, TEXT, IMAGE }

/// <summary>The paths of each kind of file: packaged, replaced by an update, or downloaded and waiting. Names come from a server,
/// so one that leads out of the folder of its kind is refused.</summary>
public static class PathConfig
{
    public static string PATH_DIR_LOCAL => Folders.Content;
    public static string PATH_DIR_EXTERN => Folders.Data;
    public static string PATH_DIR_TEMP => Folders.Data + "/temp/";

    public static string getFilePath(ConfigType type, string name, bool external) => FileIn(external ? PATH_DIR_EXTERN : PATH_DIR_LOCAL, type, name);

    public static string getTmpFilePath(ConfigType type, string name) => FileIn(PATH_DIR_TEMP, type, name);

    public static string getDirPath(ConfigType type) => FolderIn(PATH_DIR_EXTERN, type);

    public static string getTmpDirPath(ConfigType type) => FolderIn(PATH_DIR_TEMP, type);

    /// <summary>Whether the name is that of a file inside the folder of its kind.</summary>
    public static bool IsAllowed(ConfigType type, string name)
    {
        if (type is not (ConfigType.XML or ConfigType.PREFAB or ConfigType.TEXT or ConfigType.IMAGE) || name.Contains('\0')) return false;
        var folder = Path.GetFullPath(getDirPath(type));
        return Path.GetFullPath(folder + name + EndingOf(type)).StartsWith(folder, StringComparison.Ordinal) && Path.GetFileName(name).Length > 0;
    }

    static string FileIn(string root, ConfigType type, string name) =>
        IsAllowed(type, name) ? FolderIn(root, type) + name + EndingOf(type) : throw new ArgumentException($"\"{name}\" is no name for a file of type {type}");

    static string FolderIn(string root, ConfigType type) => root + type switch
    {
        ConfigType.XML => "/XML/",
        ConfigType.PREFAB => "/PREFAB/",
        ConfigType.TEXT => "/TEXT/",
        ConfigType.IMAGE => "/IMG/",
        _ => "/",
    };

    static string EndingOf(ConfigType type) => type switch
    {
        ConfigType.XML => ".xml",
        ConfigType.PREFAB => ".bundle",
        ConfigType.IMAGE => ".png",
        _ => "",
    };
}
