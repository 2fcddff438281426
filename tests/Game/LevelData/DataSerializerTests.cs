using System.Text;
using Scamper.Game.LevelData;

namespace Scamper.Tests;

/// <summary>The bytes of level data: exact where they are right, harmless where they are damaged.</summary>
public sealed class DataSerializerTests : IDisposable
{
    readonly TestGame game = new(("none", ""));

    public void Dispose() => game.Dispose();

    public sealed class Gate : IDataSerializable
    {
        public int speed;
        public bool loop;
        public string? name;
    }

    public enum Mood { 平静, 高兴 }

    public struct Spot() : IDataSerializable
    {
        public float size = 5;
        public int kind;
        public int Seen { get; set; }
    }

    /// <summary>A field of each kind that can be stored.</summary>
    public sealed class Everything : IDataSerializable
    {
        public int number;
        public bool yes = true;
        public float part;
        public string? text;
        public int[]? numbers;
        public float[]? parts;
        public string[]? texts;
        public Vector2 two;
        public Vector3 three;
        public Vector4 four;
        public Quaternion rotation;
        public Colour colour;
        public Colour32 bytes;
        public Vector3[]? way;
        public Quaternion[]? turns;
        public Mood mood;
        public Spot spot;
        public Gate? gate;
        public Gate[]? gates;
        public Spot[]? spots;
        public Gate[][]? chunks;
        [DataSerializable(key = "Trailing ")] public int trailing;
        [StoredWhen(nameof(number), 7)] public int onlyWithSeven;
    }

    /// <summary>The same keys with other types or lengths behind them.</summary>
    public sealed class Otherwise : IDataSerializable
    {
        public float number = 3;
        public int yes = 2;
        public int part = 8;
        public Vector4 three = Vector4.One;
        public Vector3 rotation = Vector3.One;
        public int[] bytes = [256, -1, 7, 300];
        public float[] way = [1, 2, 3, 4, 5, 6, 7];
        public Gate[] chunks = [new() { speed = 4 }, new() { speed = 5 }];
    }

    /// <summary>Knows the numbers 1 and 2, but not 5.</summary>
    sealed class GateFactory : DefaultDataSerializableFactory<Gate>, IDataSerializableFactory
    {
        int IDataSerializableFactory.GetSerializableType(IDataSerializable record) => ((Gate)record).speed == 5 ? 5 : 1;
        IDataSerializable? IDataSerializableFactory.GetInstance(int type) => type == 5 ? null : new Gate();
    }

    public sealed class GateRow : IDataSerializable
    {
        [DataSerializable(factory = typeof(GateFactory))] public Gate?[]? gates;
    }

    static readonly DefaultDataSerializableFactory<Everything> Factory = new();

    static Everything Full() => new()
    {
        number = 7, yes = false, part = -0f, text = "", numbers = [5, 0], parts = [1, float.NaN, 3], texts = ["a", "text"],
        two = new(1, 2), three = new(1, 2, 3), four = new(1, 2, 3, 4), rotation = new(0, 1, 0, 0), colour = new(0.1f, 0.2f, 0.3f, 0.4f),
        bytes = new(1, 2, 3, 255),
        way = [new(1, 2, 3), new(4, 5, 6)], turns = [Quaternion.Identity], mood = Mood.高兴, spot = new() { size = 6, kind = 1 }, gate = new() { speed = 2 },
        gates = [new() { name = "左" }, new()], spots = [new() { kind = -1 }], chunks = [[new() { speed = 1 }], []], trailing = 9, onlyWithSeven = 4,
    };

    static Everything? Read(byte[] bytes) => (Everything?)DataSerializer.Deserialize(bytes, Factory);

    [Fact]
    public void BytesAreWrittenAsStoredFilesHaveThem()
    {
        var bytes = DataSerializer.Serialize(new Gate { speed = 7, loop = true, name = "gate" }, new GateFactory());
        Assert.Equal("""
            01 10 00 00 04 00 00 00 05 73 70 65 65 64 04 6C 6F 6F 70 04 6E 61 6D 65 04 67 61 74 65
            01 00 00 00 00 00 07 00 00 00 65 00 01 00 02 00 02 00 03 00 E7 03
            """.ReplaceLineEndings(" "), Convert.ToHexString(bytes).Chunk(2).Select(pair => new string(pair)).Aggregate((a, b) => $"{a} {b}"));
        Assert.Equal((7, true, "gate"), DataSerializer.Deserialize(bytes, new GateFactory()) is Gate gate ? (gate.speed, gate.loop, gate.name) : default);
        Assert.Equal([1, 16, 0, 0, 0, 0, 0, 0, 0, 0, 0xE7, 3], DataSerializer.Serialize(new GateRow()));
    }

    [Fact]
    public void EveryKindOfFieldComesBack()
    {
        var bytes = DataSerializer.Serialize(Full(), Factory);
        var read = Read(bytes)!;
        Assert.Equivalent(Full(), read, strict: true);
        Assert.True(float.IsNegative(read.part));
        // Arrays that were read stay as they are when the next stream comes through the same pools.
        DataSerializer.Deserialize(DataSerializer.Serialize(new Everything { parts = [7, 7, 7], three = new(9) }), Factory);
        Assert.Equal([1, float.NaN, 3], read.parts!);
        Assert.Equal(bytes, DataSerializer.Serialize(read, Factory));
    }

    [Fact]
    public void AFieldThatFindsNothingFittingKeepsItsValue()
    {
        var read = new Everything { number = 1, part = 2, three = new(5), rotation = new(1, 2, 3, 4), mood = Mood.高兴, gate = new() { speed = 3 } };
        DataSerializer.Deserialize(read, DataSerializer.Serialize(new Otherwise()));
        Assert.Equal((1, true, 2f, new Vector3(5), new Quaternion(1, 2, 3, 4)), (read.number, read.yes, read.part, read.three, read.rotation));
        Assert.Equal((Mood.高兴, 3), (read.mood, read.gate!.speed));
        Assert.Equal(new Colour32(0, 255, 7, 44), read.bytes);
        Assert.Equal([new(1, 2, 3), new(4, 5, 6)], read.way!);
        // A single track is stored as a plain list.
        Assert.Equal([4, 5], Assert.Single(read.chunks!).Select(gate => gate.speed));
        Assert.Empty(game.Errors);
    }

    [Fact]
    public void ARecordThatTheFactoryDoesNotKnowLeavesAGap()
    {
        var bytes = DataSerializer.Serialize(new GateRow { gates = [new(), new() { speed = 5 }, new()] });
        var row = new GateRow();
        DataSerializer.Deserialize(row, bytes);
        Assert.Equal([true, false, true], row.gates!.Select(gate => gate is not null));
        Assert.Equal(["Unable to build IDataSerializableObject of type 5"], game.Errors);
    }

    /// <summary>Before the key table, all codes were wide and all texts stood in place.</summary>
    [Theory]
    [InlineData(4096)]
    [InlineData(0)]
    public void StreamsOfTheOldLayoutAreRead(int version)
    {
        var stream = new MemoryStream();
        var writer = new BinaryWriter(stream);
        writer.Write(version);
        writer.Write(0);
        Begin(DataType.Int, "number");
        writer.Write(12);
        writer.Write(50);
        Begin(DataType.Int_Zero, "yes");
        Begin(DataType.String, "text");
        writer.Write("门");
        Begin(DataType.StringArray, "texts");
        writer.Write(1);
        writer.Write("x");
        Begin(DataType.ObjectArray, "gates");
        writer.Write(1);
        writer.Write(0);
        writer.Write((int)DataType.EndOfObject);
        writer.Write((int)DataType.EndOfObject);
        var read = Read(stream.ToArray())!;
        Assert.Equal((12, false, "门", "x", 1), (read.number, read.yes, read.text, read.texts![0], read.gates!.Length));

        void Begin(DataType type, string key)
        {
            writer.Write((int)type);
            writer.Write(key);
        }
    }

    [Fact]
    public void StreamsOfANewerVersionGiveNothing()
    {
        var bytes = DataSerializer.Serialize(Full(), Factory);
        bytes[0] = 2;
        Assert.Null(Read(bytes));
        Assert.Empty(game.Errors);
    }

    [Fact]
    public void DamageEndsInAnErrorOrInARecordAndTheNextReadIsRight()
    {
        var whole = DataSerializer.Serialize(Full(), Factory);
        for (var length = 0; length < whole.Length; length++)
            Assert.ThrowsAny<InvalidDataException>(() => Read(whole[..length]));

        var before = GC.GetAllocatedBytesForCurrentThread();
        var reads = 0;
        for (var place = 0; place < whole.Length; place++)
            foreach (var damage in (byte[])[0, 1, 3, 7, 0x7F, 0x80, 0xFF])
            {
                var bytes = (byte[])whole.Clone();
                bytes[place] = damage;
                try
                {
                    Read(bytes);
                }
                catch (InvalidDataException)
                {
                }
                reads++;
            }
        Assert.InRange((GC.GetAllocatedBytesForCurrentThread() - before) / reads, 0, 100_000);
        Assert.Equivalent(Full(), Read(whole), strict: true);
    }

    [Fact]
    public void AStreamNestedWithoutEndIsRefused()
    {
        // An object in an object, a hundred thousand times over.
        var stream = new MemoryStream();
        var writer = new BinaryWriter(stream);
        writer.Write(0x1001);
        writer.Write(1);
        writer.Write("a");
        for (var i = 0; i < 100_000; i++)
            foreach (var code in (short[])[0, (short)DataType.Object, 0]) writer.Write(code);
        Assert.Throws<InvalidDataException>(() => Read(stream.ToArray()));
    }

    [Fact]
    public void WhatCannotBeWrittenGivesNoBytes()
    {
        // The keys of the record take their places in the table too.
        string[] Texts(int count) => [.. Enumerable.Range(0, count).Select(number => $"{number}")];
        Assert.NotEmpty(DataSerializer.Serialize(new Words { words = Texts(9999) }));
        Assert.Empty(DataSerializer.Serialize(new Words { words = Texts(10000) }));
        Assert.Equal(["TOO MANY KEYS!!!! 10001"], game.Errors);
        Assert.Empty(DataSerializer.Serialize(new Words { words = ["a", null!] }));
        Assert.Empty(DataSerializer.Serialize(new GateRow { gates = [null] }));
        Assert.Equal(3, game.Errors.Count);
        Assert.NotEmpty(DataSerializer.Serialize(Full()));
    }

    public sealed class Words : IDataSerializable
    {
        public string[]? words;
    }

    [Fact]
    public void AKeyThatStandsTwiceIsToldAndTheFirstCounts()
    {
        byte[] bytes = [1, 16, 0, 0, 1, 0, 0, 0, 5, .. Encoding.UTF8.GetBytes("speed"), 0, 0, 101, 0, 0, 0, 102, 0, 0, 0, 0xE7, 3];
        Assert.Equal(1, ((Gate)DataSerializer.Deserialize(bytes, new GateFactory())!).speed);
        Assert.Equal(["Duplicated key: speed"], game.Errors);
    }

    [Fact]
    public void AnUnknownEnumerationNameEndsTheRead()
    {
        Assert.Throws<InvalidDataException>(() => Read(DataSerializer.Serialize(new Mooded())));
        Assert.NotNull(Read(DataSerializer.Serialize(Full())));
    }

    public sealed class Mooded : IDataSerializable
    {
        public string mood = "1";
    }

    [Fact]
    public void AStoredPlaceMovesItsObject()
    {
        SceneObject from = new("from") { LocalPosition = new(1, 2, 3), LocalScale = new(2), LocalRotation = Maths.Euler(0, 90, 0) }, to = new("to");
        var bytes = DataSerializer.Serialize(new Placed { place = from });
        DataSerializer.Deserialize(new Placed { place = to }, bytes);
        Assert.Equal((from.LocalPosition, from.LocalScale, from.LocalRotation), (to.LocalPosition, to.LocalScale, to.LocalRotation));
    }

    public sealed class Placed : IDataSerializable
    {
        public SceneObject place = null!;
    }

    [Fact]
    public void ReadingAllocatesOnlyWhatTheRecordKeeps()
    {
        // A hundred more spots cost their places in the list, and each the record that the factory makes.
        Assert.InRange((Cost(200) - Cost(100)) / 100, 0, 64);

        static long Cost(int spots)
        {
            var record = new Everything { spots = new Spot[spots] };
            var bytes = DataSerializer.Serialize(record);
            for (var i = 0; i < 3; i++) DataSerializer.Deserialize(record, bytes);
            var before = GC.GetAllocatedBytesForCurrentThread();
            DataSerializer.Deserialize(record, bytes);
            return GC.GetAllocatedBytesForCurrentThread() - before;
        }
    }
}
