namespace Scamper.Game.Spawning;

public enum ScorePropType { Pineapple = 1, Banana, Lollipop, RedEnvelope, PineappleNew, StrawBerryNew, OrangeNew }
