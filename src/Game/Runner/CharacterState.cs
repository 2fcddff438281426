namespace Scamper.Game.Runner;

/// <summary>How the runner is steered: template roads let him run freely or take him along a path, and so do segment roads.</summary>
public enum CharacterState { 旧版道路普通模式, 旧版道路引导线模式, 新版道路普通模式, 新版道路引导线模式 }
