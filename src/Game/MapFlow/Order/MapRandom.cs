namespace Scamper.Game.MapFlow;

/// <summary>A level order: for each scene the rows that say which roads come, with what on them and how fast. Its cursor walks from row to row,
/// from scene to scene, and then round again. Its object's name is also that of its preloading lists.</summary>
public sealed partial class MapRandom : Component
{
    const int SPEED_NUM = 2;

    public List<MapContentArr> mapContentArrList = [];
    public List<MapLib> mapLib = [], mapPackage = [];
    public List<MapGroup> mapPackageIDsArr = [];

    /// <summary>The list with which a run begins, counted from 1. Authors raise it to start in a later country.</summary>
    public int firstList = 1;

    /// <summary>Whether a random row may come out like the one before it.</summary>
    public bool isRandomRepeat = true;

    /// <summary>For developers: keeps to some rows of a list, counted from 1.</summary>
    public bool isDebug;
    public int mapContentStartID, mapContentEndID;

    /// <summary>The cursor: the list, counted from 1, and the row, counted from 0.</summary>
    public int SceneID = 1;
    public int SceneMapId { get; private set; }

    // Where the cursor stands inside a package, and which package of a group was drawn.
    int ArrayMapId, RandomPackMapId;
    int[] sceneLoopCount = [];
    RoadChoice? preRandomId;

    /// <summary>The place where a run begins in the present list; none is the usual one.</summary>
    public Template? StartScene => Current.startScene;

    /// <summary>The scene whose roads the present list names. <see cref="SceneID"/> is only the list's number.</summary>
    public int CountryId => Current.SceneID;

    MapContentArr Current => mapContentArrList[SceneID - 1];

    protected override void OnCreated()
    {
        // An order without libraries, packages or groups has one example of each, for authors to start from.
        if (mapLib is []) mapLib = [new() { info = "纯岩石" }];
        if (mapPackage is []) mapPackage = [new() { maps = "1_16,1_17", info = "连续螃蟹难" }];
        if (mapPackageIDsArr is []) mapPackageIDsArr = [new() { packages = "1,2", info = "连续螃蟹难" }];
        ResetMapRandom();
    }

    /// <summary>Goes back to where a run begins.</summary>
    public void ResetMapRandom()
    {
        sceneLoopCount = new int[mapContentArrList.Count];
        if (!isDebug) SceneID = firstList;
        GoToRow(isDebug ? Math.Max(0, mapContentStartID - 1) : 0);
    }

    public MapConfig? SkipMap(int skipNum)
    {
        SceneMapId += skipNum;
        return GetNextMapContent();
    }

    /// <summary>Takes a given row next, both numbers counted from 1; none where there is no such row.</summary>
    public MapConfig? GotoNewSceneAndMap(int sceneId, int mapId)
    {
        if (sceneId < 1 || sceneId > mapContentArrList.Count || mapId < 1 || mapId > mapContentArrList[sceneId - 1].mapContents.Count) return null;
        SceneID = sceneId;
        GoToRow(mapId - 1);
        return GetNextMapContent();
    }

    /// <summary>Leaves the scene as run through, and goes to the start of another one.</summary>
    public void SetMapContentToFirst(int sceneID)
    {
        sceneLoopCount[SceneID - 1]++;
        SceneID = sceneID;
        GoToRow(0);
    }

    public bool IsSceneMapFinished() => SceneMapId >= Current.mapContents.Count;

    public int GetSceneMapID() => SceneMapId;

    public int GetFirstSceneID() => CountryId;

    public int GetSceneMapCount(int sceneID)
    {
        if (sceneID >= 1 && sceneID <= mapContentArrList.Count) return mapContentArrList[sceneID - 1].mapContents.Count;
        EngineLog.Error("sceneID：" + sceneID + "无效！");
        return 0;
    }

    /// <summary>The number of a scene's list, from 1; none where the order has no such scene.</summary>
    public int? ListOf(int scene)
    {
        var index = mapContentArrList.FindIndex(list => list.SceneID == scene);
        return index < 0 ? null : index + 1;
    }

    public int[] GetAllSceneID() => [.. mapContentArrList.Select(list => list.SceneID)];

    /// <summary>How many roads a list yields in one pass.</summary>
    public int GetRoadCount(int id) => mapContentArrList[id - 1].mapContents.Sum(row => row.type switch
    {
        MapType.打组 => Package(row.mapID).Count,
        MapType.随机组 => PackagesOf(row.mapID).Sum(package => Package(package).Count),
        _ => 1,
    });

    void GoToRow(int row)
    {
        SceneMapId = row;
        ArrayMapId = 0;
        RandomPackMapId = -1;
    }

    List<RoadChoice> Library(int number) => Find(mapLib, number, "随机库")?.Roads ?? [];

    List<RoadChoice> Package(int number) => Find(mapPackage, number, "组")?.Roads ?? [];

    int[] PackagesOf(int group) =>
        [.. (Find(mapPackageIDsArr, group, "随机组")?.packages ?? "").Split(',', StringSplitOptions.RemoveEmptyEntries).Select(int.Parse)];

    /// <summary>An entry by its number from 1; a wrong number is logged.</summary>
    static T? Find<T>(List<T> list, int number, string kind) where T : class
    {
        if (number >= 1 && number <= list.Count) return list[number - 1];
        EngineLog.Error($"打组ID超过组数量: {kind} {number}");
        return null;
    }
}
