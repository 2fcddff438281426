namespace Scamper.Game.Core.Dormant;

/// <summary>A list file: rows called "item" stand directly below the root, whatever that is called.</summary>
public sealed class ZeltoXMLListInfo<T>(string text) where T : ZeltoXMLItemInfo
{
    public readonly T[] Items = [.. XmlRecords.ReadRows<T>(text, "item")];
}

/// <summary>The type of the list's rows.</summary>
public abstract class ZeltoXMLItemInfo;
