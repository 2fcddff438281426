namespace Scamper.Game.MapFlow;

/// <summary>How many copies of each road have to be ready, so that none is made while the runner waits for it.</summary>
public sealed partial class MapRandom
{
    /// <summary>Adds the roads of all scenes to a table.</summary>
    public void GetAllMapID(RoadCopies table)
    {
        foreach (var list in mapContentArrList) Count(list, table);
    }

    public void GetCurrentSceneMapID(RoadCopies table) => Count(Current, table);

    public void GetNextSceneMapID(RoadCopies table) => Count(mapContentArrList[SceneID % mapContentArrList.Count], table);

    /// <summary>The roads of one list, counted from 1; after the last one the first comes again.</summary>
    public RoadCopies GetSceneMapID(int SceneID)
    {
        var table = new RoadCopies();
        Count(mapContentArrList[SceneID > mapContentArrList.Count ? SceneID - mapContentArrList.Count - 1 : SceneID - 1], table);
        return table;
    }

    void Count(MapContentArr list, RoadCopies table)
    {
        var maps = table.Of(list.SceneID);
        // The roads that may lie behind a row's: those of the row before it, and of the one before that.
        int[] last = [0], beforeLast = [0];
        foreach (var row in list.mapContents)
        {
            var packages = row.type switch
            {
                MapType.指定 => [[row.mapID]],
                MapType.随机 => [.. Library(row.mapID).Select(road => (int[])[road.Map])],
                MapType.打组 => [Maps(row.mapID)],
                MapType.随机组 => [.. PackagesOf(row.mapID).Select(Maps)],
                _ => (int[][])[],
            };
            foreach (var map in packages.SelectMany(package => package)) Add(map, row.type is MapType.随机 or MapType.随机组);
            int[] ends = [.. packages.Where(package => package.Length > 0).Select(package => package[^1]).Distinct()];
            if (ends.Length > 0) (beforeLast, last) = (last, ends);
        }

        int[] Maps(int package) => [.. Package(package).Select(road => road.Map)];

        void Add(int map, bool isRandom)
        {
            if (!maps.TryGetValue(map, out var info))
            {
                maps[map] = new(map, 1);
                return;
            }
            foreach (var second in beforeLast)
                foreach (var first in last)
                {
                    // A draw that never repeats itself needs no copy for that.
                    if (!isRandomRepeat && isRandom && map == first && last.Length > 1) continue;
                    if (map != first && map != second) info.num = Math.Max(info.num, 2);
                    else if (first == second) info.num = 3;
                }
        }
    }
}
