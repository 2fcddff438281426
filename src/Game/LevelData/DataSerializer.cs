namespace Scamper.Game.LevelData;

/// <summary>Turns records into bytes and back. The road's segment files hold such bytes, and scenes keep them as Base64 text.</summary>
public sealed partial class DataSerializer
{
    // Guards against reentry, since all calls share the pools.
    static bool busy;

    readonly bool writeMode;
    DataObject dataObject;

    DataSerializer(bool writeMode, DataObject dataObject) => (this.writeMode, this.dataObject) = (writeMode, dataObject);

    /// <summary>The bytes of a record. No bytes, and a log line, where it cannot be written: then leave alone what was stored before.</summary>
    public static byte[] Serialize(IDataSerializable record, IDataSerializableFactory? factory = null) => Exclusively("Serialize", () =>
    {
        var root = DataSerializerPool.GetDataObject();
        root.type = factory?.GetSerializableType(record) ?? 0;
        RecordFields.Pass(new(true, root), record);
        return DataObject.ToBytes(root);
    }) ?? [];

    /// <summary>The record in some bytes; none where a newer version of the game wrote them, or where the factory does not know its class.</summary>
    /// <exception cref="InvalidDataException">The bytes are damaged.</exception>
    public static IDataSerializable? Deserialize(byte[] bytes, IDataSerializableFactory factory) => Exclusively("Deserialize", () =>
        DataObject.FromBytes(bytes) is { } root ? new DataSerializer(false, root).Build<IDataSerializable>(root, factory) : null);

    /// <summary>Reads bytes into a record that exists; what they leave out stays as it was.</summary>
    /// <exception cref="InvalidDataException">The bytes are damaged.</exception>
    public static void Deserialize(IDataSerializable record, byte[] bytes) => Exclusively("Deserialize", () =>
    {
        if (DataObject.FromBytes(bytes) is { } root) RecordFields.Pass(new(false, root), record);
        return record;
    });

    static T? Exclusively<T>(string name, Func<T?> work) where T : class
    {
        if (busy)
        {
            EngineLog.Error($"Nested {name}() not supported");
            return null;
        }
        busy = true;
        try
        {
            return work();
        }
        finally
        {
            busy = false;
            DataSerializerPool.ReturnAllAllocatedObjects();
        }
    }
}
