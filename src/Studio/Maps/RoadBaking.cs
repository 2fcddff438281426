using System.Text;

namespace Scamper.Studio.Maps;

/// <summary>Bakes the maps: those of scene 4 into segments, all others into templates with their meshes.</summary>
static class RoadBaking
{
    public static string MapFolder => Path.Combine(Game.Launch.Home, "content", "maps");

    [BakedList]
    public static IEnumerable<Baked> Roads() => Directory.EnumerateFiles(MapFolder, "Road_*.txt", SearchOption.AllDirectories).Order(StringComparer.Ordinal).SelectMany(Files);

    static IEnumerable<Baked> Files(string file)
    {
        RoadMap map;
        try
        {
            map = RoadMapReader.Read(file);
        }
        catch (FormatException mistake)
        {
            // Told where all that cannot be baked is told.
            return [new(Path.ChangeExtension(Path.GetRelativePath(MapFolder, file), null), () => throw mistake, file)];
        }
        string[] sources = [file, RoadMapReader.LegendOf(file), Path.Combine(Game.Launch.Home, "content", "templates", "Track", "Materials.xml")];
        var path = RoadTemplate.PathOf(map);
        return map.Stretches.Select(stretch => stretch.Surface).Distinct()
            .SelectMany<string, string>(surface => [LaidRoad.FloorOf(surface), LaidRoad.LandOf(surface)])
            .Select(name => new Baked($"models/{path}/{name}.glb", () => Lay(map, road => Glb.Write(road.Meshes[name].Mesh)), sources))
            .Concat(map.Stretches.Any(stretch => RoadWords.Lands[stretch.Land].Water > 0) ? [new($"models/{path}/water.glb", () => Lay(map, road => Glb.Write(road.Water)), sources)] : [])
            .Append(new($"models/{path}/walls.glb", () => Lay(map, road => Glb.Write(road.Walls)), sources))
            .Append(new($"templates/{path}.xml", () => Lay(map, road => Encoding.UTF8.GetBytes(RoadTemplate.Write(map, road).ToString())), sources));
    }

    static byte[] Lay(RoadMap map, Func<LaidRoad, byte[]> write) => RoadYard.Use(() =>
    {
        using var road = new LaidRoad(map);
        return write(road);
    });
}
