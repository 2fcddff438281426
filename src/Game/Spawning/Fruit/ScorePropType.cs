namespace Scamper.Game;

public enum ScorePropType { Pineapple = 1, Banana, Lollipop, RedEnvelope, PineappleNew, StrawBerryNew, OrangeNew }
