/*
 * Turns the cursor's position into the next road. FindRow first settles the cursor on an existing
 * row, wrapping through the lists, then Resolve picks the road and moves the cursor past it, so
 * every call continues where the last one stopped. Special rows come out with their numbers
 * unchanged, for SpecialRows to replace.
 */
namespace Scamper.Game.MapFlow;

/// <summary>Resolves the row under the cursor to one road.</summary>
public sealed partial class MapRandom
{
    /// <summary>The road that comes next; none where no row yields one. Rows that name what does not exist are passed over.</summary>
    public MapConfig? GetNextMapContent()
    {
        // One try for each row of the order, so an order whose rows all resolve to nothing ends in
        // the error below instead of looping forever.
        for (var tries = mapContentArrList.Sum(list => list.mapContents.Count); tries > 0 && FindRow() is { } row; tries--)
        {
            var list = Current;
            var loop = sceneLoopCount[SceneID - 1];
            if (Resolve(row) is not { } road) continue;
            row.speeds ??= [row.speed, .. new float[SPEED_NUM - 1]];
            var isSpecial = row.type == MapType.特殊;
            return new()
            {
                type = isSpecial ? MapType.特殊 : MapType.指定,
                sceneID = list.SceneID,
                mapID = road.Map,
                obstacleID = road.Obstacles,
                decorationID = road.Decorations,
                pathID = road.Path,
                speed = row.speed,
                speeds = [.. row.speeds],
                info = isSpecial ? row.info : null,
                loop = loop,
            };
        }
        EngineLog.Error($"{this}: no row yields a road");
        return null;
    }

    /// <summary>The row under the cursor, which goes on to the next list that has one.</summary>
    MapContent? FindRow()
    {
        // Runs once more than there are lists, so the starting list is seen again from row 0. With
        // one finished list, the second pass finds its first row.
        for (var lists = mapContentArrList.Count; lists >= 0; lists--)
        {
            if (isDebug && SceneMapId >= mapContentEndID)
            {
                sceneLoopCount[SceneID - 1]++;
                GoToRow(mapContentStartID - 1);
            }
            if (!IsSceneMapFinished()) return Current.mapContents[SceneMapId];
            SetMapContentToFirst(SceneID % mapContentArrList.Count + 1);
        }
        return null;
    }

    /// <summary>The road of a row. The cursor goes on once the row has no more.</summary>
    RoadChoice? Resolve(MapContent row)
    {
        switch (row.type)
        {
            case MapType.随机:
                // Draw looks at the row before the cursor, so it must run before GoToRow.
                var road = Draw(Library(row.mapID));
                GoToRow(SceneMapId + 1);
                return road;
            case MapType.打组:
                return TakeFrom(Package(row.mapID));
            case MapType.随机组:
                var group = PackagesOf(row.mapID);
                // -1 means not drawn yet. The draw holds until GoToRow resets it, so the package
                // is run through whole.
                if (RandomPackMapId < 0) RandomPackMapId = Dice.Range(0, group.Length);
                return TakeFrom(RandomPackMapId < group.Length ? Package(group[RandomPackMapId]) : []);
            default:
                GoToRow(SceneMapId + 1);
                return new(row.mapID, row.obstacleID, row.decorationID, row.pathID);
        }
    }

    RoadChoice? TakeFrom(List<RoadChoice> package)
    {
        RoadChoice? road = ArrayMapId < package.Count ? package[ArrayMapId] : null;
        // With three roads the third call moves on; an empty package moves on at once and yields
        // null.
        if (++ArrayMapId >= package.Count) GoToRow(SceneMapId + 1);
        return road;
    }

    RoadChoice? Draw(List<RoadChoice> library)
    {
        // Only directly after another random row is the last road excluded, and only if the
        // library has a different one.
        if (!isRandomRepeat && SceneMapId > 0 && Current.mapContents[SceneMapId - 1].type == MapType.随机 && library.Exists(IsNew))
            library = library.FindAll(IsNew);
        if (library.Count == 0) return null;
        preRandomId = Dice.Pick(library);
        return preRandomId;

        bool IsNew(RoadChoice road) => road != preRandomId;
    }
}
