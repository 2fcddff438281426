namespace Scamper.Game;

/// <summary>What one reading or writing of level data needs for its own time. All of it is taken back at the end of the call.</summary>
static class DataSerializerPool
{
    static readonly Pool<DataObject>
        Nodes = new(1024, static () => new(), static node => node.Clear());

    static readonly Pool<float[]>
        Float2 = new(256, static () => new float[2]),
        Float3 = new(2048, static () => new float[3]),
        Float4 = new(1024, static () => new float[4]);

    static readonly Pool<int[]>
        Int4 = new(128, static () => new int[4]);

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
        Nodes.ReturnAll();
        Float2.ReturnAll();
        Float3.ReturnAll();
        Float4.ReturnAll();
        Int4.ReturnAll();
    }

    public static void LogStats()
    {
        EngineLog.Info($"Allocated DataObject: {Nodes.AllocatedCount}");
        EngineLog.Info($"Allocated float[2]: {Float2.AllocatedCount}");
        EngineLog.Info($"Allocated float[3]: {Float3.AllocatedCount}");
        EngineLog.Info($"Allocated float[4]: {Float4.AllocatedCount}");
        EngineLog.Info($"Allocated int[4]: {Int4.AllocatedCount}");
    }

    /// <summary>Lends things out in a fixed order and takes them all back at once.</summary>
    sealed class Pool<T>
    {
        readonly Func<T> make;
        readonly Action<T>? clean;
        readonly List<T> allocated = [];
        int allocatedIndex;

        public Pool(int size, Func<T> make, Action<T>? clean = null)
        {
            (this.make, this.clean) = (make, clean);
            while (allocated.Count < size) allocated.Add(make());
        }

        public int AllocatedCount => allocated.Count;

        public T GetNew()
        {
            if (allocatedIndex == allocated.Count) allocated.Add(make());
            return allocated[allocatedIndex++];
        }

        public void ReturnAll()
        {
            if (clean is not null)
                for (var i = 0; i < allocatedIndex; i++) clean(allocated[i]);
            allocatedIndex = 0;
        }
    }
}
