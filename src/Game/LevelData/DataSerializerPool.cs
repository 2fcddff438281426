namespace Scamper.Game.LevelData;

/// <summary>The scratch objects of one read or write of level data. All are returned at the end of the call.</summary>
static class DataSerializerPool
{
    static readonly LendingPool<DataObject> Nodes = new("DataObject", 1024, static () => new(), static node => node.Clear());
    static readonly LendingPool<float[]> Float2 = new("float[2]", 256, static () => new float[2]);
    static readonly LendingPool<float[]> Float3 = new("float[3]", 2048, static () => new float[3]);
    static readonly LendingPool<float[]> Float4 = new("float[4]", 1024, static () => new float[4]);
    static readonly LendingPool<int[]> Int4 = new("int[4]", 128, static () => new int[4]);
    static readonly ILendingPool[] All = [Nodes, Float2, Float3, Float4, Int4];

    public static DataObject GetDataObject() => Nodes.GetNew();

    /// <summary>Arrays of the lengths of vectors, rotations and colours are lent out; others are new.</summary>
    public static float[] GetFloatArray(int size) => size switch
    {
        2 => Float2.GetNew(),
        3 => Float3.GetNew(),
        4 => Float4.GetNew(),
        _ => new float[size],
    };

    public static int[] GetIntArray(int size) => size == 4 ? Int4.GetNew() : new int[size];

    public static void ReturnAllAllocatedObjects()
    {
        foreach (var pool in All) pool.ReturnAll();
    }

    /// <summary>Gives back the memory that an unusually large stream has taken.</summary>
    public static void EmptyAllPools()
    {
        foreach (var pool in All) pool.Clear();
    }

    public static void LogStats()
    {
        foreach (var pool in All) EngineLog.Info($"Allocated {pool.Name}: {pool.AllocatedCount}");
    }
}
