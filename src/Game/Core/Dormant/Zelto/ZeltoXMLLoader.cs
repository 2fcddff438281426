using System.Text;
using System.Xml;

namespace Scamper.Game.Core.Dormant;

/// <summary>Reads the rows of list files.</summary>
public sealed class ZeltoXMLLoader : ZeltoInstanceEasy<ZeltoXMLLoader>
{
    /// <param name="isResources">Whether the name is that of a packaged table; otherwise it is a file without its ending ".xml".</param>
    public T[]? Load<T>(string filename, bool isResources) where T : ZeltoXMLItemInfo
    {
        if (isResources)
        {
            if (Content.Find<DataFile>(filename) is { } packaged) return Load<T>(packaged.Bytes);
            ZeltoLog.Error($"未能找到文件 {Folders.Content}/tables/{filename}");
            return null;
        }
        var path = filename + ".xml";
        if (File.Exists(path)) return Load<T>(File.ReadAllBytes(path));
        ZeltoLog.Error("未能找到 File 文件 " + path);
        return null;
    }

    /// <summary>None, and a log line, where the bytes are no such list.</summary>
    public T[]? Load<T>(byte[] bytes) where T : ZeltoXMLItemInfo
    {
        try
        {
            return new ZeltoXMLListInfo<T>(Encoding.UTF8.GetString(bytes).TrimStart('\uFEFF')).Items;
        }
        catch (Exception failure) when (failure is XmlException or FormatException)
        {
            ZeltoLog.Error(failure.Message);
            return null;
        }
    }

    public T[]? Load<T>(MemoryStream? stream) where T : ZeltoXMLItemInfo
    {
        if (stream is not null) return Load<T>(stream.ToArray());
        ZeltoLog.Error("未能创建memory stream");
        return null;
    }
}
