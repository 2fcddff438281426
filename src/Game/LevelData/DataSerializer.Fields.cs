/*
 * Holds the storing operation for each supported field type. OperationFor picks one by the field's
 * type, and RecordFields.Pass leads a record through the serializer. Each operation works on the
 * current dataObject: with writeMode set it adds a value there, otherwise it looks the key up and
 * assigns the field only if something fitting is found. Records nest through Store and Build,
 * which both call PassFields to make the inner object current for a while.
 */
using System.Reflection;
using System.Runtime.InteropServices;

namespace Scamper.Game.LevelData;

/// <summary>How each type of field is stored. Every operation writes the field or reads it. A field whose key is missing, or
/// holds something else, keeps its value.</summary>
public sealed partial class DataSerializer
{
    /// <summary>The operation that stores fields of a type.</summary>
    internal static MethodInfo OperationFor(Type type)
    {
        // Enumerations and records go to generic methods, as no Serialize overload takes them.
        // With EnemyDeadBackData as the record, a plain field gets SerializeRecord, an
        // EnemyDeadBackData[] gets SerializeRecords, and anything else, such as an array of
        // arrays, gets SerializeRows.
        if (type.IsEnum) return Generic(nameof(SerializeEnum), type);
        if (RecordFields.RecordIn(type) is { } record)
        {
            var isList = type == record.MakeArrayType();
            return Generic(type == record ? nameof(SerializeRecord) : isList ? nameof(SerializeRecords) : nameof(SerializeRows), record);
        }
        // Finds public overloads only, by their exact by-reference parameter, so a new field type
        // needs a public Serialize with that signature.
        return typeof(DataSerializer).GetMethod(nameof(Serialize), [typeof(string), type.MakeByRefType()])
            ?? throw new NotSupportedException($"Level data cannot store a field of type {type}");

        static MethodInfo Generic(string name, Type type) => typeof(DataSerializer).GetMethod(name)!.MakeGenericMethod(type);
    }

    public void Serialize(string key, ref int value)
    {
        if (writeMode) dataObject.AddValue(new(key, DataType.Int, iValue: value));
        else value = dataObject.GetInt(key, value);
    }

    public void Serialize(string key, ref bool value)
    {
        // Stored as an integer. When reading, the present value goes in as the fallback, so a
        // missing key leaves it unchanged; any number but 0 counts as true.
        var number = value ? 1 : 0;
        Serialize(key, ref number);
        value = number != 0;
    }

    public void Serialize(string key, ref float value)
    {
        if (writeMode) dataObject.AddValue(new(key, DataType.Float, fValue: value));
        else value = dataObject.GetFloat(key, value);
    }

    public void Serialize(string key, ref string? value)
    {
        // A null text is added as a value without content, which DataObjectWriter leaves out. On
        // reading, the field then keeps its initial value.
        if (writeMode) Write(key, DataType.String, value);
        else value = dataObject.Get<string>(key) ?? value;
    }

    public void Serialize(string key, ref string[]? value)
    {
        if (writeMode) Write(key, DataType.StringArray, value);
        else value = dataObject.Get<string[]>(key) ?? value;
    }

    public void Serialize(string key, ref int[]? value)
    {
        if (writeMode) Write(key, DataType.IntArray, value);
        // The array that was read may belong to the pools.
        else value = dataObject.Get<int[]>(key)?.AsSpan().ToArray() ?? value;
    }

    public void Serialize(string key, ref float[]? value) => SerializeParts(key, ref value);

    public void Serialize(string key, ref Vector3[]? value) => SerializeParts(key, ref value);

    public void Serialize(string key, ref Quaternion[]? value) => SerializeParts(key, ref value);

    public void Serialize(string key, ref Vector2 value) => SerializeParts(key, ref value);

    public void Serialize(string key, ref Vector3 value) => SerializeParts(key, ref value);

    public void Serialize(string key, ref Vector4 value) => SerializeParts(key, ref value);

    public void Serialize(string key, ref Quaternion value) => SerializeParts(key, ref value);

    public void Serialize(string key, ref Colour value) => SerializeParts(key, ref value);

    public void Serialize(string key, ref Colour32 value)
    {
        // The pattern demands exactly four numbers in the order red, green, blue, alpha; with
        // three or five the colour stays as it is.
        if (writeMode) Write(key, DataType.IntArray, new int[] { value.R, value.G, value.B, value.A });
        else if (dataObject.Get<int[]>(key) is [var r, var g, var b, var a]) value = new((byte)r, (byte)g, (byte)b, (byte)a);
    }

    /// <summary>The place of an object in its parent. Reading moves the object that the field names.</summary>
    public void Serialize(string key, ref SceneObject value)
    {
        // Needs an existing object in both modes, because the reference itself is never replaced.
        // The ten numbers are position at 0 to 2, scale at 3 to 5 and rotation at 6 to 9; any
        // other length moves nothing.
        var position = value.LocalPosition;
        var scale = value.LocalScale;
        var rotation = value.LocalRotation;
        if (writeMode)
            Write(key, DataType.FloatArray, new[]
            {
                position.X, position.Y, position.Z, scale.X, scale.Y, scale.Z, rotation.X, rotation.Y, rotation.Z, rotation.W,
            });
        else if (dataObject.Get<float[]>(key) is { Length: 10 } parts)
        {
            value.LocalPosition = new(parts);
            value.LocalScale = new(parts.AsSpan(3));
            value.LocalRotation = new(parts[6], parts[7], parts[8], parts[9]);
        }
    }

    public void SerializeEnum<T>(string key, ref T value) where T : struct, Enum
    {
        // A value without a named member yields null and so no key in the bytes. Reading is
        // stricter: an unknown name throws InvalidDataException, while a missing key keeps the
        // value.
        if (writeMode) Write(key, DataType.String, EnumNames<T>.NameOf(value));
        else if (dataObject.Get<string>(key) is { } name) value = EnumNames<T>.Parse(name);
    }

    /// <summary>A record, which becomes an object of its own. None at all adds nothing.</summary>
    public void SerializeRecord<T>(string key, ref T? value, IDataSerializableFactory factory) where T : IDataSerializable
    {
        // A missing key keeps the record that is there, but a stored object whose type number the
        // factory does not know sets the field to null.
        if (writeMode)
        {
            if (value is not null) Write(key, DataType.Object, Store(value, factory));
        }
        else if (dataObject.Get<DataObject>(key) is { } stored) value = Build<T>(stored, factory);
    }

    public void SerializeRecords<T>(string key, ref T?[]? value, IDataSerializableFactory factory) where T : IDataSerializable
    {
        if (writeMode)
        {
            if (value is not null) Write(key, DataType.ObjectArray, Store(value, factory));
        }
        else if (dataObject.Get<DataObject[]>(key) is { } stored) value = Build<T>(stored, factory);
    }

    public void SerializeRows<T>(string key, ref T?[][]? value, IDataSerializableFactory factory) where T : IDataSerializable
    {
        if (writeMode)
        {
            // One factory serves all rows. A null row stays null here and, like a null record,
            // makes DataObjectWriter refuse the whole stream.
            if (value is not null) Write(key, DataType.ObjectArray2, Array.ConvertAll(value, row => row is null ? null : Store(row, factory)));
        }
        else if (dataObject.Get<DataObject[][]>(key) is { } stored) value = Array.ConvertAll(stored, row => Build<T>(row, factory));
    }

    void Write(string key, DataType type, object? value) => dataObject.AddValue(new(key, type, oValue: value));

    /// <summary>Vectors, rotations and colours are stored as their parts, in order, and only exactly so many are read.</summary>
    void SerializeParts<T>(string key, ref T value) where T : unmanaged
    {
        // The span lies over the field itself, so copying into parts changes the field directly. T
        // must consist of floats alone: a Vector3 gives three parts, and a stored array of four is
        // then ignored.
        var parts = MemoryMarshal.Cast<T, float>(new Span<T>(ref value));
        if (writeMode) Write(key, DataType.FloatArray, parts.ToArray());
        else if (dataObject.Get<float[]>(key) is { } stored && stored.Length == parts.Length) stored.CopyTo(parts);
    }

    /// <summary>The parts of one item after the other; what is too little for one more item is ignored.</summary>
    void SerializeParts<T>(string key, ref T[]? value) where T : unmanaged
    {
        // Null is tested first, since casting it would give an empty span and store an empty array
        // instead of leaving the key out. Reading 7 floats as Vector3 gives 2 items and drops the
        // last float. ToArray copies, so the field never holds an array lent by the pools.
        if (writeMode) Write(key, DataType.FloatArray, value is null ? null : MemoryMarshal.Cast<T, float>(value).ToArray());
        else if (dataObject.Get<float[]>(key) is { } stored) value = MemoryMarshal.Cast<float, T>(stored).ToArray();
    }

    /// <summary>
    /// Empty places are kept as null, not skipped, so that DataObjectWriter can notice them.
    /// </summary>
    DataObject?[] Store<T>(T?[] records, IDataSerializableFactory factory) where T : IDataSerializable =>
        Array.ConvertAll(records, record => record is null ? null : Store(record, factory));

    DataObject Store(IDataSerializable record, IDataSerializableFactory factory)
    {
        // Lent by the pool until the outermost call ends, so the node must not be kept beyond
        // that.
        var stored = DataSerializerPool.GetDataObject();
        stored.type = factory.GetSerializableType(record);
        PassFields(record, stored);
        return stored;
    }

    T?[] Build<T>(DataObject[] stored, IDataSerializableFactory factory) where T : IDataSerializable
    {
        var records = new T?[stored.Length];
        // A record that cannot be built leaves null at its index, so the others keep their places.
        for (var i = 0; i < records.Length; i++) records[i] = Build<T>(stored[i], factory);
        return records;
    }

    T? Build<T>(DataObject stored, IDataSerializableFactory factory) where T : IDataSerializable
    {
        if (factory.GetInstance(stored.type) is not { } record)
        {
            EngineLog.Error($"Unable to build IDataSerializableObject of type {stored.type}");
            return default;
        }
        PassFields(record, stored);
        // Throws InvalidCastException if the factory makes a record of a class that does not fit
        // the field.
        return (T)record;
    }

    /// <summary>
    /// Fields always go to the current dataObject, so it is swapped for the inner one and put back
    /// afterwards. Without the last step, the fields that follow a nested record would be stored
    /// in, or sought in, that record's object.
    /// </summary>
    void PassFields(IDataSerializable record, DataObject inner)
    {
        var outer = dataObject;
        dataObject = inner;
        RecordFields.Pass(this, record);
        dataObject = outer;
    }
}
