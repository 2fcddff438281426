using System.Text;
using Scamper.Game;

namespace Scamper.Studio.Maps;

/// <summary>Bakes each map into the template of a road, and the meshes that it wears.</summary>
static class RoadBaking
{
    static string Folder => Path.Combine(Launch.Home, "content", "maps");

    static IEnumerable<string> Files => Directory.EnumerateFiles(Folder, "*.txt", SearchOption.AllDirectories)
        .Where(file => file != RoadMapReader.LegendOf(file)).Order(StringComparer.Ordinal);

    public static IEnumerable<RoadMap> Maps() => Files.Select(RoadMapReader.Read);

    [BakedList]
    public static IEnumerable<Baked> Roads() => Files.SelectMany(file =>
    {
        try
        {
            return Things(RoadMapReader.Read(file), file);
        }
        catch (FormatException mistake)
        {
            // It is told where all is told that cannot be baked.
            return [new(Path.GetRelativePath(Folder, file), () => throw mistake, file)];
        }
    });

    static IEnumerable<Baked> Things(RoadMap map, string file)
    {
        var path = RoadTemplate.PathOf(map);
        string[] sources = [file, RoadMapReader.LegendOf(file), Path.Combine(Launch.Home, "content", "templates", "Track", "Materials.xml")];
        foreach (var surface in map.Stretches.Select(stretch => stretch.Surface).Distinct())
            foreach (var name in (string[])[LaidRoad.FloorOf(surface), LaidRoad.LandOf(surface)]) yield return Mesh(name, road => road.Meshes[name].Mesh);
        yield return Mesh(LaidRoad.WallsName, road => road.Walls);
        if (map.Stretches.Any(stretch => RoadWords.Lands[stretch.Land].Water > 0)) yield return Mesh(LaidRoad.WaterName, road => road.Water);
        yield return new($"templates/{path}.xml", () => Lay(map, road => Encoding.UTF8.GetBytes(RoadTemplate.Write(map, road).ToString())), [.. sources, .. map.Legend.Files]) { ComesLast = true };

        Baked Mesh(string name, Func<LaidRoad, MeshData> choose) => new($"models/{path}/{name}.glb", () => Lay(map, road => Glb.Write(choose(road))), sources);
    }

    static byte[] Lay(RoadMap map, Func<LaidRoad, byte[]> write) => RoadYard.Use(() =>
    {
        using var road = new LaidRoad(map);
        return write(road);
    });
}
