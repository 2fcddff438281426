using Scamper.Game.Bridge;
using Scamper.Game.Runner;

namespace Scamper.Game.Spawning;

/// <summary>The magnet power-up, and the flight of all items towards the runner.</summary>
static class Magnet
{
    const float Reach = 100;

    /// <summary>Items aim ahead of the runner, at chest height, so that he runs into them.</summary>
    const float Ahead = 10, Above = 5;

    /// <summary>The damping rate of the flight, per second.</summary>
    const float Rate = 15;

    public static bool IsOn => MobbleGameManager.Meta?.IsMagnet() == true;

    public static bool Reaches(SceneObject item, SceneObject runner) => runner.IsWithin(item.Position, Reach);

    /// <summary>Brings an item closer by one frame.</summary>
    public static void MoveToPlayer(SceneObject item, PlayerControl runner)
    {
        var target = runner.Owner.Position + runner.Owner.Forward * Ahead + runner.Owner.Up * Above;
        item.Position = Maths.Lerp(item.Position, target, Clock.Delta * Rate * runner.speedMulti());
    }
}
