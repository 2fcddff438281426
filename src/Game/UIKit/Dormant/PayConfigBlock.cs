namespace Scamper.Game.UIKit.Dormant;

/// <summary>A list of price rows that an edition does not sell.</summary>
public sealed class PayConfigBlock : Component
{
    public static PayConfigBlock? instance;

    public bool isBlockPayID;
    public List<int> BlockPayIDList = [];

    public bool isInList(int payID) => BlockPayIDList.Contains(payID);

    protected override void OnCreated() => instance = this;
}
