namespace Scamper.Game.Spawning;

/// <summary>Turns a coin. A row of them turns like a wave, whenever each was laid.</summary>
public sealed class CoinSpin : Component
{
    /// <summary>Degrees a second.</summary>
    const float Spin = 300;

    /// <summary>How much further a coin has turned than one that lies a unit behind it.</summary>
    const float Wave = 4;

    protected override void OnUpdate() => Turn(Owner);

    internal static void Turn(SceneObject gold) =>
        gold.LocalRotation = Maths.Euler(0, (float)(Clock.ExactTime * Spin % 360) + (gold.Position.X + gold.Position.Z) * Wave, 0);
}
