using Scamper.Game.Bridge;

namespace Scamper.Game.App;

/// <summary>Stops game time while the window is out of focus during a run, as a phone freezes a game in the background.
/// The game state stays as it is; the HUD decides on the return whether the pause menu opens.</summary>
[Order(FrameOrder.Focus)]
public sealed class BackgroundFreeze : Component
{
    bool isAway;
    float? scaleBefore;

    protected override void OnBackground(bool away)
    {
        isAway = away;
        if (away) Freeze();
        else if (scaleBefore is { } scale)
        {
            if (Clock.Scale == 0) Clock.Scale = scale;
            scaleBefore = null;
        }
    }

    // A run can also begin, or go on after an automatic revive, while the player is away.
    protected override void OnUpdate()
    {
        if (isAway) Freeze();
    }

    void Freeze()
    {
        if (Master.gameState == GameState.Running && Clock.Scale != 0) (scaleBefore, Clock.Scale) = (Clock.Scale, 0);
    }
}
