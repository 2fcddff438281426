namespace Scamper.Game.Tools;

/// <summary>A component without state or behaviour, which scenes may carry.</summary>
public sealed class SDKLevelFunc : Component;
