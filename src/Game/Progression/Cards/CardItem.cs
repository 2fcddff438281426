namespace Scamper.Game.Progression;

/// <summary>A row of "cardCfg": a prize, and its weight in percent.</summary>
public sealed class CardItem
{
    public int id, itemId, count;
    public float rate;
}
