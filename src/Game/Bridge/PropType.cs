namespace Scamper.Game.Bridge;

/// <summary>The power-ups of a run.</summary>
public enum PropType { Magnet, DoubleCoin, Shield, Flyer, StartFlyer, PlayTimeDoubleCoin, Helmet, Rescusive }
