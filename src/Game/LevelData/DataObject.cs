using System.Runtime.InteropServices;

namespace Scamper.Game.LevelData;

/// <summary>A stored value under its key.</summary>
public readonly record struct DataValue(string key, DataType type, int iValue = 0, float fValue = 0, object? oValue = null);

/// <summary>A record in its stored form: values under keys, in the order in which they were written.</summary>
public sealed class DataObject
{
    /// <summary>The version of the format that is written, and the newest that is read.</summary>
    public const int VERSION = 0x1001;

    readonly List<DataValue> data = new(8);

    /// <summary>Tells the factory of the field which class the record has; -32768 to 32767.</summary>
    public int type;

    public ReadOnlySpan<DataValue> Values => CollectionsMarshal.AsSpan(data);

    /// <inheritdoc cref="DataObjectWriter.Write(DataObject)"/>
    public static byte[] ToBytes(DataObject root) => DataObjectWriter.Write(root);

    /// <inheritdoc cref="DataObjectReader.Read"/>
    public static DataObject? FromBytes(ReadOnlySpan<byte> bytes) => DataObjectReader.Read(bytes);

    /// <summary>The first value under a key.</summary>
    public bool FindValue(string key, out DataValue value)
    {
        foreach (ref readonly var candidate in Values)
            if (candidate.key == key)
            {
                value = candidate;
                return true;
            }
        value = default;
        return false;
    }

    public void AddValue(in DataValue value)
    {
        if (FindValue(value.key, out _)) EngineLog.Error($"Duplicated key: {value.key}");
        data.Add(value);
    }

    public int GetInt(string key, int missing) => FindValue(key, out var value) && value.type == DataType.Int ? value.iValue : missing;

    public float GetFloat(string key, float missing) => FindValue(key, out var value) && value.type == DataType.Float ? value.fValue : missing;

    /// <summary>A text, an object or an array; none where the key is missing or holds something else.</summary>
    public T? Get<T>(string key) where T : class => FindValue(key, out var value) ? value.oValue as T : null;

    public void Clear()
    {
        type = 0;
        data.Clear();
    }
}
