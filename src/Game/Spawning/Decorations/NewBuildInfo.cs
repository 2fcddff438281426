namespace Scamper.Game;

/// <summary>A decoration of a generated road.</summary>
public sealed class NewBuildInfo
{
    public string buildName = "";
    public Vector3 localPosition, localRotation, localScale = Vector3.One;
    public BuildComponentInfo? buildCompInfo;

    public BuildInfoData Serialize() => StoredForm.From(this, new BuildInfoData());

    public void Deserialize(BuildInfoData data)
    {
        buildCompInfo = new();
        StoredForm.From(data, this);
    }
}
