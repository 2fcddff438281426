using Scamper.Game.UIKit;

namespace Scamper.Game.Activities;

/// <summary>A packet to choose, with its price in cards or a word that it is free.</summary>
public sealed class PacketFace : Component
{
    public RewardItemUI price = null!;
    public SceneObject free = null!, luckySparkle = null!;

    public void Show(RedPacket packet, bool isLucky)
    {
        price.init((int)packet.Card, packet.Price, "x{0}");
        price.Owner.Active = packet.Price > 0;
        free.Active = packet.Price == 0;
        luckySparkle.Active = isLucky;
    }
}
