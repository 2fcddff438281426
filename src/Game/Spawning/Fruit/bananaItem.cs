namespace Scamper.Game.Spawning;

public sealed class bananaItem : ScoreTreat
{
    public int bananaValue = 1000;

    protected override int Score => bananaValue;
}
