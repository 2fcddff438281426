using Scamper.Game.Runner;

namespace Scamper.Game.MapFlow;

/// <summary>Gives the run the sky, light and horizon of the country whose road is under the runner. Where the next road lies in another country,
/// they blend along this one. The chain's theme is no guide for that: it changes two roads earlier.</summary>
public sealed class Landscape : Component
{
    public List<Country> Countries = [];

    /// <summary>The shortest time for a whole change, which counts where a revive skips part of a road.</summary>
    public float ShortestChange = 2;

    /// <summary>How far a horizon sinks into the haze as its country is left.</summary>
    public float HorizonDepth = 220;

    Atmosphere air = null!;
    SceneObject? road, roadAhead;
    Country? from, to;

    protected override void OnCreated()
    {
        air = Owner.Get<Atmosphere>()!;
        ShowFirstCountry();
    }

    void ShowFirstCountry()
    {
        from = Countries[0];
        to = Countries[0];
        road = null;
        air.Heading = 0;
        Blend(0, step: 1);
    }

    protected override void OnLateUpdate()
    {
        if (MapManager.Instance is { isWorldCupScene: true }) ShowFirstCountry();
        if (MapManager.Instance is not { curMap: { } current } chain || !current.Alive() || PlayerControl.self is not { } runner) return;
        if (current != road || chain.nextMap != roadAhead) Follow(chain);
        var share = from == to ? 0 : ShareBehind(current, runner.Owner.Position);
        Blend(share * share * (3 - 2 * share), chain.passMapCount == 0 ? 1 : Clock.Delta / ShortestChange);
        // The baked shadows of every road assume a sun behind the runner's right shoulder.
        air.Heading = runner.Owner.Rotation.ToEuler().Y;
    }

    /// <summary>Picks the two countries to blend. Start roads belong to the run's first country; detours keep the present look.</summary>
    void Follow(MapManager chain)
    {
        road = chain.curMap;
        roadAhead = chain.nextMap;
        from = Find(chain.passMapCount == 0 ? chain.mapRandom.CountryId : RoadName.SceneOf(road!.Name)) ?? to;
        to = (roadAhead.Alive() && chain.passMapCount > 0 ? Find(RoadName.SceneOf(roadAhead.Name)) : null) ?? from;
    }

    Country? Find(int scene) => Countries.Find(country => country.Scene == scene);

    static float ShareBehind(SceneObject map, Vector3 place)
    {
        if (map.Get<IRoad>() is not { } road || road.Entry(null) is not { } entry || road.Exit(1) is not { } exit) return 0;
        var way = exit.Position - entry.Position;
        return Math.Clamp(Vector3.Dot(place - entry.Position, way) / way.LengthSquared(), 0, 1);
    }

    /// <param name="step">How far each weight may move towards its goal.</param>
    void Blend(float share, float step)
    {
        var sum = 0f;
        foreach (var country in Countries)
        {
            country.Weight = Maths.MoveTowards(country.Weight, (country == from ? 1 - share : 0) + (country == to ? share : 0), step);
            country.Horizon.Active = country.Weight > 0;
            if (country.Weight == 0) continue;
            country.Horizon.LocalPosition = -Maths.Up * (HorizonDepth * (1 - country.Weight) * (1 - country.Weight));
            // Each colour is a running weighted mean.
            sum += country.Weight;
            var part = country.Weight / sum;
            air.Zenith = Colour.Lerp(air.Zenith, country.Zenith, part);
            air.Haze = Colour.Lerp(air.Haze, country.Haze, part);
            air.SunColour = Colour.Lerp(air.SunColour, country.SunColour, part);
            air.SkyLight = Colour.Lerp(air.SkyLight, country.SkyLight, part);
        }
    }
}
