namespace Scamper.Game.LevelData;

/// <summary>The kinds of stored values, as the byte form numbers them.</summary>
public enum DataType
{
    Int = 0,
    Float = 1,
    String = 2,
    Object = 3,
    IntArray = 4,
    FloatArray = 5,
    StringArray = 6,
    ObjectArray = 7,
    ObjectArray2 = 8,

    // Only in bytes: short forms of the commonest numbers, and the end of an object.
    Int_Zero = 100,
    Int_One = 101,
    Int_MinusOne = 102,
    Null = 998,
    EndOfObject = 999,
}
