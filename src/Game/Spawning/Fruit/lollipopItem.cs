namespace Scamper.Game.Spawning;

public sealed class lollipopItem : ScoreTreat
{
    public int lollipopValue = 2000;

    protected override int Score => lollipopValue;
}
