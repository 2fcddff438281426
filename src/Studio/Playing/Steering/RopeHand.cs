using Scamper.Game.Runner;

namespace Scamper.Studio.Playing;

/// <summary>The bot's hand at a rope: it presses some time after the edge, and holds until the swing ends by itself.</summary>
sealed class RopeHand(HeadlessHost host)
{
    bool isDown, hasSwung;
    float time;

    /// <summary>Seconds from the edge to the press. The top of the leap comes after 0.58.</summary>
    public float Delay { get; set; } = 0.5f;

    /// <summary>False where there is no rope to attend to.</summary>
    public bool Play(PlayerRopeFlap rope, float seconds)
    {
        if (!rope.isRopeFlap)
        {
            time = 0;
            hasSwung = false;
        }
        time += seconds;
        // After a revive the rope waits for another throw.
        hasSwung = rope.IsSwinging || hasSwung && !rope.IsGamePause();
        var holds = rope.isRopeFlap && (rope.IsSwinging || !hasSwung && time >= Delay);
        // A press that the rope has not heard is made anew.
        Hold(holds && (!isDown || rope.isPressed));
        return rope.isRopeFlap;
    }

    void Hold(bool down)
    {
        if (down == isDown) return;
        if (down) host.KeyDown(Key.Up);
        else host.KeyUp(Key.Up);
        isDown = down;
    }
}
