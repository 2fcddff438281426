namespace Scamper.Game.Core;

/// <summary>The kind of value that was written last.</summary>
public enum G_ValueType { Int, Float, String, UnKnown }

/// <summary>One slot of the shared game data. A whole number, a number and a text lie side by side; writing one leaves the others.</summary>
public sealed class G_Data
{
    G_ValueType mType;
    int iVal;
    float fVal;
    string sVal = "";

    /// <summary>The indexed values of the slot; the list only grows.</summary>
    public readonly List<G_Data> list = [];

    public int Ival
    {
        get => iVal;
        set => iVal = value;
    }

    public float Fval
    {
        get => fVal;
        set => fVal = value;
    }

    public G_ValueType getValueType() => mType;

    public void setVal(int val)
    {
        iVal = val;
        mType = G_ValueType.Int;
    }

    public void setVal(float val)
    {
        fVal = val;
        mType = G_ValueType.Float;
    }

    public void setVal(string val)
    {
        sVal = val;
        mType = G_ValueType.String;
    }

    public void addVal(int val) => setVal(iVal + val);

    public void addVal(float val) => setVal(fVal + val);

    /// <param name="tryParse">Whether a value of another kind is converted; 0 for a text that is no number.</param>
    public int getVali(bool tryParse) => (tryParse ? mType : G_ValueType.Int) switch
    {
        G_ValueType.String => NumberText.ToInt(sVal),
        G_ValueType.Float => (int)fVal,
        _ => iVal,
    };

    public float getValf(bool tryParse) => (tryParse ? mType : G_ValueType.Float) switch
    {
        G_ValueType.String => float.TryParse(sVal, out var value) ? value : 0,
        G_ValueType.Int => iVal,
        _ => fVal,
    };

    public string getValstr(bool tryParse) => (tryParse ? mType : G_ValueType.String) switch
    {
        G_ValueType.Int => iVal.ToString(),
        G_ValueType.Float => fVal.ToString(),
        _ => sVal,
    };

    public void Reset()
    {
        iVal = 0;
        fVal = 0;
        sVal = "";
        foreach (var child in list) child.Reset();
    }
}
