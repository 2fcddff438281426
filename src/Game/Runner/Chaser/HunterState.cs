namespace Scamper.Game.Runner;

/// <summary>The chaser keeps his distance, falls back, comes up, or runs up to a dead runner to laugh at him.</summary>
public enum HunterState { Normal, BackoutScreen, IntoScreen, Taunt }
