namespace Scamper.Game.LevelData;

/// <summary>Keeps a record of the level data as text in a scene or template, and has it ready as soon as the component is created.</summary>
public abstract partial class DataSerializableBehavior : Component
{
    /// <summary>The bytes of the record as Base64.</summary>
    public string encodedData = "";

    string? damagedData;

    public abstract IDataSerializableFactory? GetFactory();

    public abstract IDataSerializable? GetDataSerializable();

    public abstract void SetDataSerializable(IDataSerializable? data);

    protected override void OnCreated() => Init();

    public void Init()
    {
        if (GetDataSerializable() is not null || ReferenceEquals(encodedData, damagedData)) return;
        // Init runs in every frame of the authoring state, so a text that throws is remembered and not decoded again.
        damagedData = encodedData;
        LoadEncodedData(encodedData);
        damagedData = null;
    }

    public void UpdateData() => LoadEncodedData(encodedData);

    public void LoadEncodedData(string data) =>
        SetDataSerializable(data.Length > 0 && GetFactory() is { } factory ? DataSerializer.Deserialize(Convert.FromBase64String(data), factory) : null);

    /// <summary>The record as text. Where it cannot be written that is the old text, so that nothing is lost.</summary>
    public string SaveEncodedData()
    {
        if (GetFactory() is not { } factory || GetDataSerializable() is not { } record) return "";
        SaveProxyObjects(false);
        var bytes = DataSerializer.Serialize(record, factory);
        return bytes.Length > 0 ? StringUtil.EncodeTo64(bytes) : encodedData;
    }
}
