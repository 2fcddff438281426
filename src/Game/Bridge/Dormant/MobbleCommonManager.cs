namespace Scamper.Game.Bridge.Dormant;

/// <summary>The holder for what both sides of the bridge would share. Nothing uses it.</summary>
public sealed class MobbleCommonManager;
