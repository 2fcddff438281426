using static Scamper.Studio.Shapes;

namespace Scamper.Studio.Maps;

/// <summary>Sweeps the profiles of sculpted land along a road, into one mesh of flat facets with their colours in the vertices.</summary>
sealed class Relief
{
    /// <summary>Both ends are closed by a face that reaches this far down, so that no gap shows beside lower land.</summary>
    const float CapDepth = 140;

    /// <summary>How much lighter or darker one facet is than the next.</summary>
    const float Mottle = 0.07f;

    readonly RandomGenerator chance = new();
    readonly RoadMap map;
    readonly MeshData mesh;

    /// <summary>A profile in its place. <paramref name="Stray"/> is 0 at the ends of a road, where the next one must fit.</summary>
    readonly record struct Section(Profile Profile, float Along, float Stray, float Sunk = 0);

    Relief(RoadMap map, MeshData mesh) => (this.map, this.mesh) = (map, mesh);

    public static void Add(MeshData mesh, RoadMap map)
    {
        var relief = new Relief(map, mesh);
        relief.chance.Init(map.Seed);
        foreach (var side in (ReadOnlySpan<int>)[-1, 1])
            foreach (var sections in relief.Sections(side)) relief.Sweep(sections, side);
    }

    /// <summary>The sections of each unbroken length of sculpted land. Where the profile changes, two stand in one place, with a step between them.</summary>
    IEnumerable<List<Section>> Sections(int side)
    {
        List<Section> sections = [];
        Profile? last = null;
        for (var along = 0f; along <= map.Length; along += MapRow.Length)
        {
            var sides = along < map.Length ? map.StretchAt(along).Terrain.Relief : null;
            var next = side < 0 ? sides?.Left : sides?.Right;
            var stray = last is null || next is null ? 0 : 1;
            if (last is null && next is not null) sections.Add(new(next, along, 0, CapDepth));
            if (last is not null) sections.Add(new(last, along, stray));
            if (next is not null && next != last) sections.Add(new(next, along, stray));
            if (last is not null && next is null)
            {
                yield return [.. sections, new(last, along, 0, CapDepth)];
                sections.Clear();
            }
            last = next;
        }
    }

    void Sweep(List<Section> sections, int side)
    {
        var points = sections.ConvertAll(section => Points(section, side));
        for (var i = 1; i < sections.Count; i++)
            for (var band = 0; band + 1 < Profile.Points; band++)
            {
                var (from, to) = (sections[i - 1].Profile[band], sections[i].Profile[band]);
                // The road itself covers the first band, unless that drops away.
                if (band == 0 && from.Height == 0 && to.Height == 0) continue;
                // A step shows the colour of the higher land, and rock rather than cloud.
                var look = to.IsSoft || !from.IsSoft && from.Height > to.Height ? from : to;
                Vector3 a = points[i - 1][band], b = points[i][band], c = points[i][band + 1], d = points[i - 1][band + 1];
                if (sections[i - 1].Along == sections[i].Along && from.IsSoft != to.IsSoft)
                {
                    if (from.IsSoft) AddCliff(b, c, a, d, side > 0);
                    else AddCliff(a, d, b, c, side < 0);
                    continue;
                }
                if (side < 0) (b, d) = (d, b);
                var colour = Mottled(look);
                mesh.AddFace(colour, look.IsSoft ? Maths.Up : null, a, b, c);
                mesh.AddFace(look.Rough > 0 ? Mottled(look) : colour, look.IsSoft ? Maths.Up : null, a, c, d);
            }
    }

    /// <summary>The face of rock across a road's gap, in layers, so that it reads as a cliff and not as more ground.</summary>
    void AddCliff(Vector3 top, Vector3 topOutside, Vector3 foot, Vector3 footOutside, bool isTurned)
    {
        var from = 0f;
        foreach (var (to, colour) in Profiles.Strata)
        {
            Vector3 a = Maths.Lerp(top, foot, from), b = Maths.Lerp(top, foot, to);
            Vector3 c = Maths.Lerp(topOutside, footOutside, to), d = Maths.Lerp(topOutside, footOutside, from);
            if (isTurned) (b, d) = (d, b);
            mesh.AddFace(Rgb(colour), null, a, b, c);
            mesh.AddFace(Rgb(colour), null, a, c, d);
            from = to;
        }
    }

    Vector3[] Points(Section section, int side) => [.. Enumerable.Range(0, Profile.Points).Select(point =>
    {
        var contour = section.Profile[point];
        var stray = contour.Rough * section.Stray;
        var pose = map.PoseAt(section.Along + Spread() * stray);
        return pose.Beside(side * (contour.Aside + Spread() * stray)) + Maths.Up * (contour.Height + Spread() * stray * 0.6f - section.Sunk);
    })];

    Vector3 Mottled(Contour contour) => Rgb(contour.Colour) * (contour.IsSoft ? 1 : 1 - Mottle * chance.value);

    float Spread() => chance.value * 2 - 1;
}
