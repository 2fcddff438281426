using static Scamper.Studio.Shapes;

namespace Scamper.Studio.Pickups;

/// <summary>What the runner collects. They stand by the hundred, so they have few triangles.</summary>
static class Treasures
{
    /// <summary>Coins are described with a radius of 3 and shown smaller, so that a row of them never hides a hurdle.</summary>
    const float CoinScale = 0.64f;

    /// <summary>Gold, with a star on either side.</summary>
    [Model]
    public static Facets Coin()
    {
        Vector3 gold = Rgb(0xFFB310), rim = Rgb(0xF28C0A), light = Rgb(0xFFF08A), shade = Rgb(0xFFCB3A);
        var coin = new Facets();
        foreach (var front in (ReadOnlySpan<float>)[1, -1])
        {
            Vector3[] star = Ring(10, 1.85f, 0.55f * front, 0.95f), edge = Ring(20, 2.35f, 0.55f * front);
            for (var i = 0; i < 10; i++)
            {
                var next = (i + 1) % 10;
                coin.Side(i % 2 == 0 ? light : shade, star[i], star[next], new(0, 0, 1.1f * front * CoinScale));
                coin.Side(gold, star[i], edge[2 * i], edge[2 * i + 1]);
                coin.Side(gold, star[i], edge[2 * i + 1], star[next]);
                coin.Side(gold, star[next], edge[2 * i + 1], edge[2 * next]);
            }
            coin.Band(_ => shade, edge, Ring(20, 3, 0.35f * front));
        }
        coin.Band(_ => rim, Ring(20, 3, 0.35f), Ring(20, 3, -0.35f));
        return coin;
    }

    /// <summary>A hundred of these are in view at once.</summary>
    [Model("Coin_far")]
    public static Facets FarCoin()
    {
        var coin = new Facets();
        foreach (var front in (ReadOnlySpan<float>)[1, -1])
        {
            coin.Side(Rgb(0xFFBB20), Ring(9, 3.05f, 0.45f * front));
            coin.Side(Rgb(0xFFE468), Ring(5, 1.4f, 0.8f * front));
        }
        coin.Band(_ => Rgb(0xF28C0A), Ring(9, 3.05f, 0.45f), Ring(9, 3.05f, -0.45f));
        return coin;
    }

    static Vector3[] Ring(int count, float radius, float z, float second = 0) =>
        Facets.Ring(count, (x, y) => new Vector3(x, y, z) * CoinScale, radius, second);

    /// <summary>A red ribbon round a coin that counts double.</summary>
    [Model]
    public static Facets CoinRibbon()
    {
        Vector3 red = Rgb(0xFF3F6E), light = Rgb(0xFF6C93);
        var ribbon = new Facets();
        ribbon.Band(_ => red, Ring(3.55f, 0.45f), Ring(3.55f, -0.45f));
        foreach (var front in (ReadOnlySpan<float>)[1, -1]) ribbon.Band(_ => light, Ring(3, 0.7f * front), Ring(3.55f, 0.45f * front));
        return ribbon;

        static Vector3[] Ring(float radius, float z) => Facets.Ring(20, (x, y) => new Vector3(x, y, z) * CoinScale, radius);
    }

    /// <summary>Sides of many blues, so that it glitters as it turns.</summary>
    [Model]
    public static Facets Diamond()
    {
        var gem = new Facets();
        Vector3[] table = Ring(1.9f, 2.2f), girdle = Ring(3.2f, 0.6f);
        gem.Side(Rgb(0xBFF2FF), table);
        gem.Band(Blue, girdle, table);
        for (var i = 0; i < 8; i++) gem.Side(Blue(i + 3), girdle[i], girdle[(i + 1) % 8], new(0, -3.6f, 0));
        return gem;

        static Vector3[] Ring(float radius, float y) => Facets.Ring(8, (x, z) => new(x, y, z), radius);

        static Vector3 Blue(int side) => Rgb((side % 4) switch { 0 => 0x1FA8F5u, 1 => 0x7FE0FF, 2 => 0x0E86DE, _ => 0x4CC8FF });
    }
}
