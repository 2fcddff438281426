/*
 * Lays one tile of flat ground in two bands of slightly different shades, each made of strips
 * along the road.
 */
using static Scamper.Studio.Shapes;

namespace Scamper.Studio.Scenery;

/// <summary>A stretch of sandy road through grass, 50 units long, that joins to itself.</summary>
static class Meadow
{
    const float Length = 50, Depth = 1;

    [Model("Meadow")]
    public static Facets Stretch()
    {
        var ground = new Facets();
        for (var band = 0; band < 2; band++)
        {
            // Bands run from 0 to 25 and from 25 to 50, so light and dark keep alternating from
            // tile to tile.
            float from = band * Length / 2, to = from + Length / 2;
            Vector3 grass = Rgb(band == 0 ? 0x6FC24Au : 0x65BA42u), sand = Rgb(band == 0 ? 0xF2CE92u : 0xECC585u);
            Strip(-400, -25, grass);
            Strip(25, 400, grass);
            Strip(-25, 25, sand);
            // The lines lie 0.06 above the sand, as faces at the same height would flicker.
            foreach (var line in (ReadOnlySpan<float>)[-22.5f, -7.5f, 7.5f, 22.5f]) Strip(line - 0.7f, line + 0.7f, Rgb(0xFFFDF4), 0.06f);

            void Strip(float left, float right, Vector3 colour, float above = 0)
            {
                var y = Depth + above;
                ground.Side(colour, new(left, y, from), new(left, y, to), new(right, y, to), new(right, y, from));
            }
        }
        return ground;
    }
}
