/*
 * Keeps a list of paths and derives names, shortened paths and the sort key from DefaultPath. That
 * is the explicit default or, while it is empty, the first non-empty path. AddPath stores forward
 * slashes, on which PathWithoutExtend relies.
 */
namespace Scamper.Game.Tools;

/// <summary>The paths of one group of resources, of which one is the default. Groups sort by its file name.</summary>
public sealed class ResourceViewGroupData : IComparable<ResourceViewGroupData>
{
    public int selectIndexInEditor;
    public List<string> paths = [];
    public string defaultPath = "";

    public int Count => paths.Count;

    public string DefaultPath
    {
        get => defaultPath.Length > 0 ? defaultPath : paths.Find(path => path.Length > 0) ?? "";
        set => defaultPath = value;
    }

    public string FileName => Path.GetFileName(DefaultPath);
    public string FileNameWithoutExtend => Path.GetFileNameWithoutExtension(DefaultPath);
    /// <summary>
    /// Cuts at the last slash and appends the bare name: "Assets/UI/a.png" gives "Assets/UI" and
    /// then "/a".
    /// </summary>
    public string PathWithoutExtend => $"{DefaultPath[..Math.Max(0, DefaultPath.LastIndexOf('/'))]}/{FileNameWithoutExtend}";
    /// <summary>
    /// Starts at the first "Assets", so "D:/Game/Assets/a.png" gives "Assets/a.png"; without a
    /// match, -1 becomes 0 and the whole path stays.
    /// </summary>
    public string ProjectPath => DefaultPath[Math.Max(0, DefaultPath.IndexOf("Assets", StringComparison.Ordinal))..];

    public void AddPath(string path)
    {
        path = path.Replace('\\', '/');
        if (HasPath(path))
        {
            EngineLog.Error("已存在：" + path);
            return;
        }
        if (defaultPath.Length == 0) defaultPath = path;
        paths.Add(path);
    }

    /// <summary>Whether a stored path contains the text.</summary>
    public bool HasPath(string path) => paths.Exists(stored => stored.Contains(path));

    public string GetPath(int index) => paths.ElementAtOrDefault(index) ?? "";

    public void RemoveAt(int index)
    {
        if (index >= 0 && index < Count) paths.RemoveAt(index);
    }

    public void Clear() => paths.Clear();

    /// <summary>
    /// Ordinal order ignores culture, and a null group sorts first.
    /// </summary>
    public int CompareTo(ResourceViewGroupData? other) => string.CompareOrdinal(FileNameWithoutExtend, other?.FileNameWithoutExtend);
}
