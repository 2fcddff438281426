namespace Scamper.Engine;

/// <summary>The light and the air of the scene. The one that was switched on last holds; without any, a clear morning does.</summary>
public sealed class Atmosphere : Component
{
    static readonly List<Atmosphere> All = [];
    static Atmosphere? clearMorning;

    /// <summary>The colour of the sky above.</summary>
    public Colour Zenith = Colour.Parse("#55A6F2");

    /// <summary>The colour at the horizon, into which everything far away fades.</summary>
    public Colour Haze = Colour.Parse("#C9EBFF");

    /// <summary>The direction to the sun.</summary>
    public Vector3 Sun = new(0.55f, 0.76f, -0.5f);

    /// <summary>Turns the sun about the upright, in degrees, so that it can stay behind a camera that turns. Models on panels ignore it.</summary>
    public float Heading;

    public Colour SunColour = new(1, 0.9f, 0.74f);

    /// <summary>The ambient light of the sky, strongest from above.</summary>
    public Colour SkyLight = new(0.64f, 0.74f, 0.96f);

    public bool Fog = true;

    /// <summary>The distance at which the fog begins, and the one beyond which it hides all.</summary>
    public float FogStart = 250, FogEnd = 900;

    public static Atmosphere Current => All.Count > 0 ? All[^1] : clearMorning ??= new();

    protected internal override void OnEnabled() => All.Add(this);

    protected internal override void OnDisabled() => All.Remove(this);

    [GameStart]
    internal static void Clear() => All.Clear();
}
