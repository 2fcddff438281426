namespace Scamper.Game.Track;

/// <summary>Water that moves. All chunks of it move together.</summary>
public sealed class TrackMaterialWater : TrackMaterial
{
    public float WaterTextureLen = 64, WaterTextureWidth = 64;

    /// <summary>In widths and heights of the texture a second.</summary>
    public Vector2 WaterSpeed = new(0.1f, 0.05f);

    public override void DynamicMaterial() =>
        FloorMaterial?.Set("_WaveOffset", new Vector4(PingPong(WaterSpeed.X * Clock.Real), PingPong(WaterSpeed.Y * Clock.Real), 0, 0));

    /// <summary>Runs from 0 to 1 and back as its argument grows.</summary>
    static float PingPong(double way) => (float)(1 - Math.Abs(Math.Abs(way) % 2 - 1));
}
