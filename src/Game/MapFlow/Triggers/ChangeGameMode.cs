namespace Scamper.Game;

/// <summary>From here on the runner moves in another way.</summary>
public sealed class ChangeGameMode : Component
{
    public GameMode mode;
}
