using Scamper.Game.Store;

namespace Scamper.Game.Football;

/// <summary>Shows the price of a row that never changes on a price button.</summary>
public sealed class FixedPrice : Component
{
    public PayPriceHelper price = null!;
    public int payId;

    protected override void OnStarted() => price.SetPrice(payId, true);
}
