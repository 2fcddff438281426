/*
 * Writes a DataObject tree in two passes over the same nodes. The first pass gives each key and
 * text a number in keyTable and sets hasGaps when an array holds a null; the second writes the
 * table and then the tree, looking those numbers up. The order matters, because a lookup for a
 * text that was not collected throws. An instance serves one Write call, since the table and the
 * stream are never reset.
 */
using System.Runtime.InteropServices;

namespace Scamper.Game.LevelData;

/// <summary>Turns stored objects into bytes. All keys and texts stand once in a table at the head; the rest refers to them by number.</summary>
sealed class DataObjectWriter
{
    /// <summary>
    /// Well below 32767, so numbers from 0 to 9999 fit the short that stands for a text in the
    /// stream.
    /// </summary>
    const int MostTexts = 10000;

    readonly OrderedDictionary<string, short> keyTable = [];
    readonly MemoryStream bytes = new();
    readonly BinaryWriter writer;
    bool hasGaps;

    DataObjectWriter() => writer = new(bytes);

    /// <summary>The whole stream, or no bytes and a log line where the object cannot be written.</summary>
    public static byte[] Write(DataObject root)
    {
        var writer = new DataObjectWriter();
        writer.CollectTexts(root);
        if (writer.keyTable.Count > MostTexts) return Refuse($"TOO MANY KEYS!!!! {writer.keyTable.Count}");
        // Leaving a gap out would move everything behind it to another index.
        return writer.hasGaps ? Refuse("Level data cannot hold an array with an empty place") : writer.WriteStream(root);
    }

    static byte[] Refuse(string reason)
    {
        EngineLog.Error(reason);
        return [];
    }

    void CollectTexts(DataObject from)
    {
        // A null directly under a key is no gap: WriteValue drops that key, and nothing else
        // moves.
        foreach (ref readonly var value in from.Values)
        {
            Collect(value.key);
            if (value.oValue is not null) CollectFrom(value.oValue);
        }
    }

    void CollectFrom(object? value)
    {
        if (value is null) hasGaps = true;
        else if (value is string text) Collect(text);
        else if (value is DataObject inner) CollectTexts(inner);
        else if (value is object?[] items)
            foreach (var item in items) CollectFrom(item);
    }

    // Past the limit the numbers overflow, but then nothing is written.
    void Collect(string text) => keyTable.TryAdd(text, (short)keyTable.Count);

    byte[] WriteStream(DataObject root)
    {
        writer.Write(DataObject.VERSION);
        writer.Write(keyTable.Count);
        foreach (var text in keyTable.Keys) writer.Write(text);
        WriteObject(root);
        return bytes.ToArray();
    }

    void WriteObject(DataObject item)
    {
        writer.Write((short)item.type);
        foreach (ref readonly var value in item.Values) WriteValue(value);
        writer.Write((short)DataType.EndOfObject);
    }

    void WriteValue(in DataValue value)
    {
        // The three commonest integers take a code of their own and no number after it. The value
        // 1 is written as code 101 and its key, four bytes in place of eight.
        var code = value switch
        {
            { type: DataType.Int, iValue: 0 } => DataType.Int_Zero,
            { type: DataType.Int, iValue: 1 } => DataType.Int_One,
            { type: DataType.Int, iValue: -1 } => DataType.Int_MinusOne,
            _ => value.type,
        };
        // Left out before anything is written, so a reader finds the key missing. The key still
        // stands in the table.
        if (code is >= DataType.String and <= DataType.ObjectArray2 && value.oValue is null) return;
        writer.Write((short)code);
        writer.Write(keyTable[value.key]);
        if (code == DataType.Int) writer.Write(value.iValue);
        else if (code == DataType.Float) writer.Write(value.fValue);
        else if (value.oValue is not null) WriteReference(value.oValue);
    }

    void WriteReference(object value)
    {
        switch (value)
        {
            case string text:
                writer.Write(keyTable[text]);
                break;
            case DataObject inner:
                WriteObject(inner);
                break;
            case int[] numbers:
                WriteNumbers(numbers);
                break;
            case float[] numbers:
                WriteNumbers(numbers);
                break;
            case object[] items:
                writer.Write(items.Length);
                // Items carry no type code, only their content; rows of an ObjectArray2 come
                // through here again, each with its own length first.
                foreach (var item in items) WriteReference(item);
                break;
        }
    }

    void WriteNumbers<T>(T[] numbers) where T : unmanaged
    {
        writer.Write(numbers.Length);
        writer.Write(MemoryMarshal.AsBytes(numbers.AsSpan()));
    }
}
