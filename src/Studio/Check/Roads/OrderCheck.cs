/*
 * Reads the scene lists out of each MapRandom in the content's templates and logs an error for
 * rows that would fail when run. Run passes each list to Check, which tests the order of the rows
 * first and then each road that they yield. RoadsOf turns a row into its roads for both Check and
 * FastestPaces, and counts the rows' library and package numbers from 1. FastestPaces reports no
 * errors: it only gathers the highest speed by scene and road.
 */
using Scamper.Game.MapFlow;
using Scamper.Studio.Maps;

namespace Scamper.Studio;

/// <summary>Looks for rows of the level orders that cannot be run: roads and obstacle plans that do not exist, and speeds that do not fit.</summary>
public static class OrderCheck
{
    /// <summary>Twice the runner's own speed: he cannot run faster.</summary>
    const float Fastest = 160;

    public static void Run(IReadOnlyList<RoadMap> maps)
    {
        foreach (var (path, order, list) in Lists()) Check(path, order, list, maps);
    }

    /// <summary>The fastest pace at which each road comes that a level order names.</summary>
    public static Dictionary<(int Scene, int Road), float> FastestPaces() =>
        (from each in Lists()
         from row in each.List.mapContents
         from road in RoadsOf(each.Order, row)
         group road.speed by (each.List.SceneID, road.mapID)).ToDictionary(speeds => speeds.Key, speeds => speeds.Max());

    /// <summary>
    /// Works lazily and yields one entry for each scene list, so an order with three lists comes
    /// three times. Inactive objects count too, and a template without a MapRandom yields nothing.
    /// </summary>
    static IEnumerable<(string Path, MapRandom Order, MapContentArr List)> Lists() =>
        from path in Content.Paths<Template>()
        from order in Content.Find<Template>(path)?.Prototype.GetAllBelow<MapRandom>(inactiveToo: true) ?? []
        from list in order.mapContentArrList
        select (path, order, list);

    /// <summary>Checks the rows of one scene.</summary>
    public static void Check(string file, MapRandom order, MapContentArr list, IReadOnlyList<RoadMap> maps)
    {
        // Ids run from 0 up to and including Substitutes. The scene test is part of the loop's
        // condition, so the detours' scene leaves at once and needs no substitutes.
        for (var id = 0; id <= RoadChooser.Substitutes && list.SceneID != RunUpCheck.Scene; id++)
            if (Find(id) is null) Complain($"there is no {Name(id)}, which can stand in for others");
        if (list.mapContents is [] or [.., { type: MapType.特殊 }]) Complain("the last row must be a road");
        // The row reached after the skip must still exist. With 10 rows, a special row at index 7
        // that skips 2 gives 7 + 1 + 2 = 10 and is reported, while a skip of 1 gives 9, the last
        // row. For map IDs 1 to 3 the larger of the two skips counts.
        foreach (var (index, row) in list.mapContents.Index().Where(each => each.Item.type == MapType.特殊))
            if (index + 1 + Math.Max(row.obstacleID, row.mapID is 1 or 2 or 3 ? row.decorationID : 0) >= list.mapContents.Count)
                Complain($"row {index + 1} of scene {list.SceneID} skips past the last row");
        // Two rows can come after such a row: the very next one, and the one after the skip. A
        // road that doesn't exist compares as null and passes here, since the loop below reports
        // it.
        foreach (var (index, row) in list.mapContents.Index().Where(each => each.Item is { type: MapType.特殊, mapID: 4 or 5 }))
            foreach (var next in list.mapContents.Where((_, place) => place == index + 1 || place == index + 1 + row.obstacleID))
                foreach (var road in RoadsOf(order, next).Where(road => Find(road.mapID)?.Plans < RoadChooser.AntagonistLessonPlan))
                    Complain($"{Name(road.mapID)} can follow a role row, and so needs the lesson's plans 1 and 4");
        // The chain stops at a road's first fault, so the later tests can rely on a map that
        // exists. A speed of 160 still passes. A plan number above the map's count is reported
        // only if the map has plans at all: with 3 plans, 4 is too many.
        foreach (var row in list.mapContents.SelectMany(row => RoadsOf(order, row)))
            if (row.speed is <= 0 or > Fastest) Complain($"{Name(row.mapID)} has the speed {row.speed}, not one up to {Fastest}");
            else if (Find(row.mapID) is not { } map) Complain($"there is no {Name(row.mapID)}");
            else if (row.obstacleID > map.Plans && map.Plans > 0) Complain($"{Name(row.mapID)} has no obstacle plan {row.obstacleID}");
            else if (RoadSegment.IsFor(map) && row.obstacleID < 1)
                Complain($"{Name(row.mapID)} has its coins and power-ups in its obstacle plans, and so is bare with plan {row.obstacleID}");
            else if (RoadSegment.IsFor(map) && row.decorationID != 1)
                Complain($"{Name(row.mapID)} has its land in decoration plan 1, not in {row.decorationID}");
            else if (!RoadSegment.IsFor(map) && map.Bends().Any() && row.speed != map.Speed)
                Complain($"{Name(row.mapID)} has bends, which are run at {map.Speed}, not at {row.speed}");

        RoadMap? Find(int id) => maps.FirstOrDefault(map => map.Scene == list.SceneID && map.Id == id);

        string Name(int id) => $"Road_{list.SceneID}_{id}";

        void Complain(string what) => EngineLog.Error($"{file}: {what}");
    }

    /// <summary>The roads that a row can yield.</summary>
    public static IEnumerable<MapContent> RoadsOf(MapRandom order, MapContent row) => row.type switch
    {
        MapType.随机 => order.mapLib[row.mapID - 1].GetMapContentArray(row.speed),
        MapType.打组 => order.mapPackage[row.mapID - 1].GetMapContentArray(row.speed),
        MapType.随机组 => order.mapPackageIDsArr[row.mapID - 1].packages.Split(',')
            .SelectMany(id => order.mapPackage[int.Parse(id) - 1].GetMapContentArray(row.speed)),
        MapType.特殊 => [],
        _ => [row],
    };
}
