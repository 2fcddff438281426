namespace Scamper.Game.Spawning;

/// <summary>Leases: an obstacle can return itself before its road returns it, and may stand on another road by then.</summary>
public sealed partial class SpawnManager
{
    // The loan number of each object that is lent now.
    readonly Dictionary<SceneObject, int> turns = [];
    int turn;

    public bool HasLent(SceneObject obj) => turns.ContainsKey(obj);

    /// <summary>The lease of an object that has just been taken.</summary>
    public SpawnLease LeaseOf(SceneObject obj) => new(obj, turns.GetValueOrDefault(obj));

    /// <summary>The leased object; none once the lease has expired.</summary>
    public SceneObject? Leased(SpawnLease lease) => lease.Object.Alive() && LeaseOf(lease.Object) == lease ? lease.Object : null;

    /// <summary>Takes the object back, unless it has been lent again meanwhile.</summary>
    public void Putback(SpawnLease lease) => PutbackSpawnObject(Leased(lease));

    SceneObject Lend(SceneObject obj, bool isCopy)
    {
        turns[obj] = ++turn;
        Lent?.Invoke(obj, isCopy);
        return obj;
    }
}
