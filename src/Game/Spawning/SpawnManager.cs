namespace Scamper.Game.Spawning;

/// <summary>The object pool of obstacles, decorations and pickups. Returned objects wait inactive under their template's name; the borrower activates and
/// places them.</summary>
public sealed partial class SpawnManager : Component
{
    /// <summary>The parking place of new objects.</summary>
    static readonly Vector3 Parking = new(0, 1000, 0);

    static SpawnManager? instance;

    /// <summary>The names of all obstacles. Roads know an obstacle by its place in this list: only ever add at the end.</summary>
    public List<string> prefabNames = [];

    /// <summary>The obstacles in the same order; none where no road needs one.</summary>
    public List<Template?> prefabs = [];

    /// <summary>Things to collect; the first is the coin.</summary>
    public List<Template?> pickups = [];
    public List<Template?> props = [];

    /// <summary>The decorations and their names.</summary>
    public List<Template?> builds = [];
    public List<string> buildNames = [];

    readonly Dictionary<string, Queue<SceneObject>> objectDicPool = [];

    public static SpawnManager? Instance => instance ??= Scenes.Find("SpawnManager")?.Get<SpawnManager>();

    protected override void OnCreated() => instance = this;

    /// <summary>Raised for every object that the pool hands out, with whether it had to be copied first.</summary>
    public event Action<SceneObject, bool>? Lent;

    /// <summary>The number of objects in the pool.</summary>
    public int IdleCount => objectDicPool.Values.Sum(idle => idle.Count);

    public void PutbackSpawnObject(SceneObject? obj)
    {
        if (!obj.Alive()) return;
        if (!this.Alive())
        {
            obj.Destroy();
            return;
        }
        obj.Name = obj.Name.Replace("(Clone)", "");
        obj.Active = false;
        obj.Parent = Owner;
        if (!objectDicPool.TryGetValue(obj.Name, out var idle)) objectDicPool[obj.Name] = idle = new();
        if (!idle.Contains(obj)) idle.Enqueue(obj);
        turns.Remove(obj);
    }

    /// <summary>The copy of a template that has waited longest, or else a new one; none where there is no template.</summary>
    public SceneObject? GetSpawnObjectByPrefab(Template? prefab)
    {
        if (prefab is null) return null;
        if (objectDicPool.TryGetValue(prefab.ObjectName, out var idle))
            while (idle.TryDequeue(out var obj))
            {
                if (!obj.Alive()) continue;
                obj.Parent = null;
                return Lend(obj, isCopy: false);
            }
        return Lend(prefab.CopyTo(Parking), isCopy: true);
    }

    public SceneObject? GetSpawnObject(SpawnType type, int spawnID)
    {
        if (spawnID < 1) ZeltoLog.Log("there is no such number", type, spawnID);
        return GetSpawnObjectByPrefab(TemplateOf(type, spawnID));
    }

    /// <summary>An obstacle by its number.</summary>
    public SceneObject? GetSpawnObject(int ID)
    {
        var prefab = TemplateOf(SpawnType.障碍物, ID);
        if (prefab is null) ZeltoLog.Log("ID: " + ID + " 的障碍物不存在！");
        return GetSpawnObjectByPrefab(prefab);
    }

    /// <summary>A decoration by its name.</summary>
    public SceneObject? GetBuildObject(string name) => GetSpawnObjectByPrefab(GetBuildPrefab(name));

    public Template? GetBuildPrefab(string name)
    {
        foreach (var build in builds)
            if (build?.ObjectName == name) return build;
        return null;
    }

    /// <summary>The number of an obstacle; 0 for a name that is none.</summary>
    public int GetObstacleID(string name) => prefabNames.IndexOf(name) + 1;

    Template? TemplateOf(SpawnType type, int number)
    {
        var templates = type switch
        {
            SpawnType.障碍物 => prefabs,
            SpawnType.收集物 => pickups,
            SpawnType.道具 => props,
            _ => [],
        };
        return number >= 1 && number <= templates.Count ? templates[number - 1] : null;
    }
}
