namespace Scamper.Game.Runner;

public enum PlayerState { initing, normal, idle, dead, pause, jump }
