/*
 * Turns the map text files into a list of bakes, each with a target, a function that makes its
 * bytes, and the source files it depends on. Roads reads every map at once, but FilesOf only
 * decides from the map which targets it needs. The costly work waits until a target's function
 * runs: Lay then builds a LaidRoad inside RoadYard.Use, takes the bytes from it and disposes it,
 * so targets share the map but no laid road.
 */
using System.Text;
using System.Xml.Linq;
using Scamper.Game;

namespace Scamper.Studio.Maps;

/// <summary>Bakes each map into the template of a road and the meshes that it wears, or into a segment where the game builds its roads itself.</summary>
static class RoadBaking
{
    static string Folder => Path.Combine(Launch.Home, "content", "maps");

    /// <summary>
    /// Legends are text files in the same tree and are left out, since they are no maps. Ordinal
    /// sorting keeps the order the same under every culture.
    /// </summary>
    static IEnumerable<string> Files => Directory.EnumerateFiles(Folder, "*.txt", SearchOption.AllDirectories)
        .Where(file => file != RoadMapReader.LegendOf(file)).Order(StringComparer.Ordinal);

    public static IEnumerable<RoadMap> Maps() => Files.Select(RoadMapReader.Read);

    [BakedList]
    public static IEnumerable<Baked> Roads() => Files.SelectMany(file =>
    {
        try
        {
            // Only the reading is guarded here: FilesOf is an iterator, so its body runs after
            // this return, outside the try.
            return FilesOf(RoadMapReader.Read(file), file);
        }
        catch (FormatException mistake)
        {
            // The mistake is thrown while baking, where all failures are reported.
            return [new(Path.GetRelativePath(Folder, file), () => throw mistake, file)];
        }
    });

    /// <summary>The models that are baked for one road, and stand at its origin.</summary>
    public static IEnumerable<string> OwnModels(RoadMap map)
    {
        // These two conditions must stay the same as those in FilesOf, or a road would name a
        // model that was not baked.
        if (HasRelief(map)) yield return $"{RoadTemplate.PathOf(map)}/{LaidRoad.ReliefName}";
        if (!Rainbow.IsOne(map)) yield return $"{RoadTemplate.PathOf(map)}/{LaidRoad.ShadowsName}";
    }

    static bool HasRelief(RoadMap map) => HillFlanks.AreNeeded(map) || CaveFlanks.AreNeeded(map) || map.Stretches.Any(IsSculpted);

    static bool IsSculpted(Stretch stretch) => stretch.Terrain.Relief is not null;

    static IEnumerable<Baked> FilesOf(RoadMap map, string file)
    {
        string[] sources = [file, RoadMapReader.LegendOf(file), TemplateFile.Of("Track/Materials")];
        string[] allSources = [.. sources, .. map.Legend.Files, .. ThingFiles(map)];
        var path = RoadTemplate.PathOf(map);
        if (HasRelief(map)) yield return Mesh(LaidRoad.ReliefName, road => road.Relief);
        if (!Rainbow.IsOne(map))
            yield return Laid($"models/{path}/{LaidRoad.ShadowsName}.glb", road => BakedShadows.Write(map, road), BakedShadows.ModelFiles(map));
        // Road_4_12 gets a table and a land template and stops here, while Road_4_90 goes on to
        // the meshes and template below. Relief and shadows come before this, as both kinds use
        // them.
        if (RoadSegment.IsFor(map))
        {
            yield return Laid($"tables/{RoadSegment.PathOf(map)}.bytes", road => RoadSegment.Write(map, road));
            yield return Laid($"templates/{StillDecoration.Folder}/{RoadSegment.LandOf(map)}.xml", road => Text(RoadSegment.WriteLand(map, road)));
            yield break;
        }
        var solid = map.Stretches.Where(stretch => stretch.Terrain.HasFloor).ToList();
        var floors = solid.Select(stretch => LaidRoad.FloorOf(stretch.Surface));
        var lands = solid.Where(stretch => !IsSculpted(stretch)).Select(stretch => LaidRoad.LandOf(stretch.Surface));
        // Union drops repeats, so stretches of sand, snow and sand give one mesh for each word and
        // no target twice.
        foreach (var name in floors.Union(lands)) yield return Mesh(name, road => road.Meshes[name].Mesh);
        yield return Mesh(LaidRoad.WallsName, road => road.Walls);
        // Not only above 0: water at -1.5 covers the road and needs its mesh too.
        if (map.Stretches.Any(stretch => stretch.Terrain.Water != 0)) yield return Mesh(LaidRoad.WaterName, road => road.Water);
        if (Rainbow.IsOne(map)) yield return new($"models/{path}/{Rainbow.MeshName}.glb", () => Glb.Write(Rainbow.Band(map)), sources);
        yield return Laid($"templates/{path}.xml", road => Text(RoadTemplate.Write(map, road)));

        Baked Laid(string target, Func<LaidRoad, byte[]> write, params IEnumerable<string> others) =>
            new(target, () => Lay(map, write), [.. allSources, .. others]) { Stage = BakeStage.Roads };

        Baked Mesh(string name, Func<LaidRoad, MeshData> choose) =>
            new($"models/{path}/{name}.glb", () => Lay(map, road => Glb.Write(choose(road))), sources) { Stage = BakeStage.Roads };
    }

    /// <summary>Coins in the air hang along ways that the things' templates and the runner's decide.</summary>
    static IEnumerable<string> ThingFiles(RoadMap map) => map.Things.Count == 0 ? []
        : map.Things.Where(thing => thing.IsTemplate).Select(thing => RoadThing.FileOf(thing.Name)).Distinct().Append(TemplateFile.Of("Player/Runner"));

    static byte[] Text(XElement element) => Encoding.UTF8.GetBytes(element.ToString());

    static byte[] Lay(RoadMap map, Func<LaidRoad, byte[]> write) => RoadYard.Use(() =>
    {
        using var road = new LaidRoad(map);
        return write(road);
    });
}
