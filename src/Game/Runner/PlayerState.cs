namespace Scamper.Game;

public enum PlayerState { initing, normal, idle, dead, pause, jump }
