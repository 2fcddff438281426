namespace Scamper.Game.Core;

/// <summary>Slots that hold several values under an index beside their own, and slots asked for by the kind of pickup that they count.</summary>
public static partial class GameDataManager
{
    /// <summary>Writes the value under the index and, as every write does, the slot itself. An index below 0 means the slot alone.</summary>
    public static void setVal(G_DataType slot, int index, int val)
    {
        if (index >= 0) Child(slot, index).setVal(val);
        setVal(slot, val);
    }

    public static void setVal(G_DataType slot, int index, float val)
    {
        if (index >= 0) Child(slot, index).setVal(val);
        setVal(slot, val);
    }

    public static void addVal(G_DataType slot, int index, int val)
    {
        if (index >= 0) Child(slot, index).addVal(val);
        addVal(slot, val);
    }

    public static void addVal(G_DataType slot, int index, float val)
    {
        if (index >= 0) Child(slot, index).addVal(val);
        addVal(slot, val);
    }

    /// <summary>0 for an index that was never written.</summary>
    public static int getVali(G_DataType slot, int index) => Find(slot, index)?.Ival ?? 0;

    public static float getValf(G_DataType slot, int index) => Find(slot, index)?.Fval ?? 0;

    public static void addVal(PickUpType kind, int val) => addVal((G_DataType)kind, val);

    public static void addVal(PickUpType kind, float val) => addVal((G_DataType)kind, val);

    public static void addVal(PickUpType kind, int index, int val) => addVal((G_DataType)kind, index, val);

    public static void addVal(PickUpType kind, int index, float val) => addVal((G_DataType)kind, index, val);

    public static int getVali(PickUpType kind) => getVali((G_DataType)kind);

    public static float getValf(PickUpType kind) => getValf((G_DataType)kind);

    public static int getVali(PickUpType kind, int index) => getVali((G_DataType)kind, index);

    public static float getValf(PickUpType kind, int index) => getValf((G_DataType)kind, index);

    static G_Data Child(G_DataType slot, int index)
    {
        var children = getData(slot).list;
        while (children.Count <= index) children.Add(new());
        return children[index];
    }

    static G_Data? Find(G_DataType slot, int index)
    {
        var data = getData(slot);
        return index < 0 ? data : index < data.list.Count ? data.list[index] : null;
    }
}
