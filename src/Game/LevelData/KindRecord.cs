using System.Runtime.CompilerServices;

namespace Scamper.Game.LevelData;

/// <summary>A record that comes in several kinds, each a class of its own. The file keeps the number of the kind.</summary>
public abstract class KindRecord<TKind>(TKind type) : IDataSerializable where TKind : struct, Enum
{
    public TKind type { get; } = type;
}

/// <summary>The table of the kinds of a record. A number that is not in it stands for the first one.</summary>
public abstract class KindFactory<TRecord, TKind>(params (TKind Kind, string Label, Func<TRecord> Make)[] kinds) : IDataSerializableFactory
    where TRecord : KindRecord<TKind>
    where TKind : struct, Enum
{
    public TRecord GetGenerator(TKind type)
    {
        foreach (var (kind, _, make) in kinds)
            if (Number(kind) == Number(type)) return make();
        return kinds[0].Make();
    }

    public int GetSerializableType(IDataSerializable record) => Number(((TRecord)record).type);

    public IDataSerializable GetInstance(int type) => GetGenerator(Unsafe.BitCast<int, TKind>(type));

    public IReadOnlyDictionary<int, string> GetTypes() => kinds.ToDictionary(kind => Number(kind.Kind), kind => kind.Label);

    static int Number(TKind kind) => Unsafe.BitCast<TKind, int>(kind);
}
