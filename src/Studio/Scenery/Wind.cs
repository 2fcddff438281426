namespace Scamper.Studio.Scenery;

static class Wind
{
    /// <summary>A speed streak: a thin white needle.</summary>
    [Model]
    public static Facets Streak()
    {
        var needle = new Facets();
        Vector3[] middle = Facets.Ring(4, (x, y) => new(x, y, 4), 0.4f);
        needle.Band(_ => Vector3.One, middle, [.. middle.Select(_ => new Vector3(0, 0, 14))]);
        needle.Band(_ => Vector3.One, middle, [.. middle.Select(_ => new Vector3(0, 0, -14))]);
        return needle;
    }
}
