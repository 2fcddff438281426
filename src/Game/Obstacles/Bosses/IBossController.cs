namespace Scamper.Game.Obstacles;

/// <summary>A boss that the runner can fight.</summary>
public interface IBossController
{
    /// <summary>Starts the boss's entry.</summary>
    void FlyIntoScreen();
}
