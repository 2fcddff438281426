/*
 * Parses a byte stream into a tree of DataObjects. Read takes the version from the first four
 * bytes, the constructor loads the key table if the stream has one, and ReadObject then recurses
 * through ReadValue and ReadReference. They all consume the same remaining span, which Take
 * shortens, so reads must follow the order of the stream exactly. Older streams have four-byte
 * codes and inline texts; current ones have two-byte codes and two-byte indexes into the key
 * table.
 */
using System.Buffers.Binary;
using System.Runtime.InteropServices;
using System.Text;

namespace Scamper.Game.LevelData;

/// <summary>Turns bytes into stored objects. Every count is checked against the bytes that are left, so that a damaged
/// stream ends in an <see cref="InvalidDataException"/> and never in a lack of memory.</summary>
ref struct DataObjectReader
{
    /// <summary>Road segments nest five deep.</summary>
    const int DeepestNesting = 64;

    readonly bool isOld;
    readonly string[] keyTable = [];
    ReadOnlySpan<byte> rest;

    DataObjectReader(ReadOnlySpan<byte> bytes, bool isOld)
    {
        rest = bytes;
        this.isOld = isOld;
        if (isOld) return;
        // An inline text takes at least its one length byte, hence the 1.
        keyTable = new string[ReadCount(1)];
        foreach (ref var text in keyTable.AsSpan()) text = ReadInlineText();
    }

    /// <summary>The root object; none where a newer version of the game wrote the stream.</summary>
    public static DataObject? Read(ReadOnlySpan<byte> bytes)
    {
        // Too short a stream throws, whereas a newer version gives null.
        if (bytes.Length < 4) throw EndsEarly();
        var version = BinaryPrimitives.ReadInt32LittleEndian(bytes);
        // Streams below this version have wide codes and no key table.
        return version > DataObject.VERSION ? null : new DataObjectReader(bytes[4..], version < DataObject.VERSION).ReadObject(0);
    }

    /// <summary>
    /// Reads the type code, then a code, key and value in turn until the end code. A code outside
    /// both ranges has no key or value read for it.
    /// </summary>
    DataObject ReadObject(int depth)
    {
        // The root has depth 0 and each object within another adds one, while arrays add nothing;
        // 64 passes and 65 throws before the stack can run out.
        if (depth > DeepestNesting) throw new InvalidDataException($"Level data is nested more than {DeepestNesting} deep");
        var read = DataSerializerPool.GetDataObject();
        read.type = ReadCode();
        while ((DataType)ReadCode() is var code and not DataType.EndOfObject)
            if (code is >= DataType.Int and <= DataType.ObjectArray2 or >= DataType.Int_Zero and <= DataType.Int_MinusOne)
                read.AddValue(ReadValue(code, ReadText(), depth + 1));
        return read;
    }

    /// <summary>
    /// The three short integer codes have no bytes after the key and are stored as plain Int, so
    /// GetInt finds them too.
    /// </summary>
    DataValue ReadValue(DataType code, string key, int depth) => code switch
    {
        DataType.Int => new(key, DataType.Int, iValue: ReadInt()),
        DataType.Int_Zero => new(key, DataType.Int, iValue: 0),
        DataType.Int_One => new(key, DataType.Int, iValue: 1),
        DataType.Int_MinusOne => new(key, DataType.Int, iValue: -1),
        DataType.Float => new(key, DataType.Float, fValue: BitConverter.Int32BitsToSingle(ReadInt())),
        // A single track is stored as a plain list; its field holds a list for each track.
        DataType.ObjectArray when key == "chunks" => new(key, DataType.ObjectArray2, oValue: new[] { ReadObjects(depth) }),
        _ => new(key, code, oValue: ReadReference(code, depth)),
    };

    object ReadReference(DataType code, int depth) => code switch
    {
        DataType.String => ReadText(),
        DataType.Object => ReadObject(depth),
        DataType.IntArray => ReadNumbers(DataSerializerPool.GetIntArray(ReadCount(4))),
        DataType.FloatArray => ReadNumbers(DataSerializerPool.GetFloatArray(ReadCount(4))),
        DataType.StringArray => ReadTexts(),
        DataType.ObjectArray => ReadObjects(depth),
        _ => ReadRows(depth),
    };

    T[] ReadNumbers<T>(T[] numbers) where T : unmanaged
    {
        // The array's length sets how many bytes are taken: three numbers take 12.
        var bytes = MemoryMarshal.AsBytes(numbers.AsSpan());
        Take(bytes.Length).CopyTo(bytes);
        return numbers;
    }

    string[] ReadTexts()
    {
        var texts = new string[ReadCount(isOld ? 1 : 2)];
        foreach (ref var text in texts.AsSpan()) text = ReadText();
        return texts;
    }

    DataObject[] ReadObjects(int depth)
    {
        // The smallest object is a type code and an end.
        var objects = new DataObject[ReadCount(isOld ? 8 : 4)];
        foreach (ref var item in objects.AsSpan()) item = ReadObject(depth);
        return objects;
    }

    DataObject[][] ReadRows(int depth)
    {
        // Even an empty row has its four-byte count.
        var rows = new DataObject[ReadCount(4)][];
        foreach (ref var row in rows.AsSpan()) row = ReadObjects(depth);
        return rows;
    }

    int ReadCode() => isOld ? ReadInt() : BinaryPrimitives.ReadInt16LittleEndian(Take(2));

    int ReadInt() => BinaryPrimitives.ReadInt32LittleEndian(Take(4));

    int ReadCount(int smallestItem)
    {
        var count = ReadInt();
        // Checked before the caller allocates: with 10 bytes left and items of at least 4, a count
        // of 2 passes and 3 throws.
        if (count < 0 || count > rest.Length / smallestItem) throw new InvalidDataException($"Level data claims {count} items in {rest.Length} bytes");
        return count;
    }

    string ReadText()
    {
        if (isOld) return ReadInlineText();
        var index = BinaryPrimitives.ReadInt16LittleEndian(Take(2));
        // The cast turns a negative index into a huge one, so one comparison covers both ends.
        return (uint)index < keyTable.Length ? keyTable[index] : throw new InvalidDataException($"Level data has no text number {index}");
    }

    string ReadInlineText()
    {
        int length = 0, shift = 0;
        byte part;
        do
        {
            part = Take(1)[0];
            // Each byte adds seven bits, lowest first: 0xAC 0x02 gives 44 + 256 = 300. A length
            // takes five bytes at most.
            length |= (part & 0x7F) << shift;
            shift += 7;
        } while (part > 0x7F && shift < 35);
        return Encoding.UTF8.GetString(Take(length));
    }

    ReadOnlySpan<byte> Take(int count)
    {
        // The cast also rejects a negative count, which an overflowing text length can produce.
        if ((uint)count > rest.Length) throw EndsEarly();
        var taken = rest[..count];
        rest = rest[count..];
        return taken;
    }

    static InvalidDataException EndsEarly() => new("Level data ends early");
}
