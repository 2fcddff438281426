namespace Scamper.Game.Core;

/// <summary>When the game's components have their turn within a phase of the frame. All that aren't named here have theirs at 0, in the order of
/// their creation.</summary>
public static class FrameOrder
{
    // In the updates:

    /// <summary>Game time stands still or goes on before anything counts with it.</summary>
    public const int Focus = -100;

    /// <summary>Swipes and keys become gestures.</summary>
    public const int Input = -10;

    /// <summary>Clips are held or let go, and those that are due begin.</summary>
    public const int Clips = -5;

    /// <summary>Keys press buttons.</summary>
    public const int Shortcuts = -1;

    // In the late updates:

    /// <summary>The monkey swings the runner, who then finds himself in his hand.</summary>
    public const int Monkey = 5;

    /// <summary>The runner moves.</summary>
    public const int Runner = 10;

    /// <summary>A shot at goal leads him to the ball.</summary>
    public const int Shot = 12;

    /// <summary>The pet and the camera's look-at point keep up with him.</summary>
    public const int Companions = 15;

    /// <summary>The camera follows him, and the bosses keep ahead of him.</summary>
    public const int Camera = 20, Bosses = 20;

    /// <summary>What needs the camera's final place: its shake, and projected shadows.</summary>
    public const int AfterCamera = 30;
}
