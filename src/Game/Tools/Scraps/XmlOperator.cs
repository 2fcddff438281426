using System.Xml;

namespace Scamper.Game.Tools;

public sealed class CeshiData
{
    public string Ceshi1 = "", Ceshi2 = "";
    public float Ceshi3;
    public int Ceshi4;
}

public sealed class UserData
{
    public CeshiData _iUser = new();
}

/// <summary>A test screen that saves records as XML, one on each line of a file in the data folder, and loads them again.</summary>
public sealed class XmlOperator : Component
{
    const int Slots = 10;

    public string FileName = "CeshiData.xml";

    /// <summary>Show the four values of the first slot after a load.</summary>
    public List<Label> values = [];

    public UserData?[] myData { get; } = new UserData?[Slots];

    string FilePath => Path.Combine(Folders.Data, FileName);

    protected override void OnStarted() => FirstSave();

    public void FirstSave()
    {
        if (!File.Exists(FilePath)) Write(new() { Ceshi1 = "中文测试", Ceshi2 = "?" }, lines: 1);
    }

    public void Save(string sc1, string sc2, float sc3, int sc4) => Write(new() { Ceshi1 = sc1, Ceshi2 = sc2, Ceshi3 = sc3, Ceshi4 = sc4 }, Slots);

    /// <summary>Reads line k into slot k. A missing or damaged file is logged, and leaves all slots empty.</summary>
    public void Load()
    {
        Array.Clear(myData);
        try
        {
            File.ReadLines(FilePath).Take(Slots).Select(XmlRecords.Read<UserData>).ToArray().CopyTo(myData, 0);
        }
        catch (Exception failure) when (failure is IOException or XmlException or FormatException)
        {
            EngineLog.Error($"{FilePath} cannot be loaded: {failure.Message}");
        }
    }

    public void OnClickSave() => Save("ceshi1", "测试2", 1.23f, 50);

    public void OnClickLoad()
    {
        Load();
        var first = myData[0]?._iUser;
        foreach (var (label, value) in values.Zip<Label, object?>([first?.Ceshi1, first?.Ceshi2, first?.Ceshi3, first?.Ceshi4])) label.Text = $"{value}";
    }

    void Write(CeshiData record, int lines) =>
        SafeFile.Write(FilePath, string.Concat(Enumerable.Repeat(XmlRecords.WriteLine(new UserData { _iUser = record }) + '\n', lines)));
}
