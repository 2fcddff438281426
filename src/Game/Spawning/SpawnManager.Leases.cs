namespace Scamper.Game.Spawning;

/// <summary>Obstacles can go back by themselves before their road gives them back. By then they may stand on another road.</summary>
public sealed partial class SpawnManager
{
    // Of what is lent now.
    readonly Dictionary<SceneObject, int> turns = [];
    int turn;

    public bool HasLent(SceneObject obj) => turns.ContainsKey(obj);

    /// <summary>The right of whoever has just taken the thing.</summary>
    public SpawnLease LeaseOf(SceneObject obj) => new(obj, turns.GetValueOrDefault(obj));

    /// <summary>Takes the thing back, unless it has gone to somebody else meanwhile.</summary>
    public void Putback(SpawnLease lease)
    {
        if (lease.Object.Alive() && LeaseOf(lease.Object) == lease) PutbackSpawnObject(lease.Object);
    }

    SceneObject Lend(SceneObject obj)
    {
        turns[obj] = ++turn;
        return obj;
    }
}
