namespace Scamper.Game.LevelData;

/// <summary>Stored records name their class by a number only; the factory of the field knows what it stands for.</summary>
public interface IDataSerializableFactory
{
    int GetSerializableType(IDataSerializable record);

    /// <summary>A new record for a stored number, or none.</summary>
    IDataSerializable? GetInstance(int type);

    /// <summary>The numbers that authors can choose from, with their labels.</summary>
    IReadOnlyDictionary<int, string> GetTypes();
}

/// <summary>The factory for fields whose records are all of one class.</summary>
public class DefaultDataSerializableFactory<T> : IDataSerializableFactory where T : IDataSerializable, new()
{
    static readonly Dictionary<int, string> Types = new() { [0] = "默认" };

    public int GetSerializableType(IDataSerializable record) => 0;

    public IDataSerializable GetInstance(int type) => new T();

    public IReadOnlyDictionary<int, string> GetTypes() => Types;
}
