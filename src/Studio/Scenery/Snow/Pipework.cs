using static Scamper.Studio.Shapes;

namespace Scamper.Studio.Scenery;

static class Pipework
{
    /// <summary>The collar at the end of a steel pipe, with the dark of the pipe within. Roads draw it at a tenth of its size.
    /// Its top lies just below that of the pipe: nobody who runs there stumbles over it.</summary>
    [Model]
    public static Facets PipeHead()
    {
        Vector3 yellow = Rgb(0xFFC531), amber = Rgb(0xF2A21E), dark = Rgb(0x3B4A5C);
        var collar = new Facets();
        Vector3[] front = Ring(64, -12), edge = Ring(68.6f, -6), back = Ring(68.6f, 26), hole = Ring(52, -12);
        collar.Side(dark, hole);
        collar.Band(_ => yellow, hole, front);
        collar.Band(_ => amber, front, edge);
        collar.Band(i => i % 2 == 0 ? yellow : amber, edge, back);
        collar.Band(_ => amber, back, Ring(60, 30));
        return collar;

        // Its flat sides lie on those of a pipe with eight.
        static Vector3[] Ring(float radius, float z) => Facets.Ring(8, (x, y) => Maths.Euler(0, 0, 22.5f).Turn(new(x, y, z)), radius);
    }
}
