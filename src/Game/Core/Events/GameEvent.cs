namespace Scamper.Game.Core;

/// <summary>An event on the event bus. The tag selects the listeners.</summary>
public class GameEvent(string tag)
{
    public readonly string _TAG = tag;
}

public delegate void OnGameEvent(object? sender, GameEvent evt);
