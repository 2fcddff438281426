/*
 * Keeps returned chunk objects switched off in a queue and hands them out again before it makes
 * new ones.
 */
namespace Scamper.Game.Track.Dormant;

/// <summary>The pool of chunk objects.</summary>
public sealed class TrackChunkBehaviorPool : MonoBehaviorSingleton<TrackChunkBehaviorPool>
{
    readonly Queue<TrackChunkBehavior> pool = new();

    protected override void Initialize()
    {
        Owner.SetPose(Vector3.Zero, Quaternion.Identity);
        Owner.LocalScale = Vector3.One;
    }

    /// <summary>The one that came back first, or a new one.</summary>
    public TrackChunkBehavior GetInstance()
    {
        if (pool.TryDequeue(out var behavior))
        {
            behavior.Owner.Active = true;
            return behavior;
        }
        var made = new SceneObject();
        made.SetParent(Owner);
        return made.Add<TrackChunkBehavior>();
    }

    /// <summary>
    /// Hand back each chunk only once, or the queue would hold it twice and give it to two users.
    /// </summary>
    public void ReturnInstance(TrackChunkBehavior behavior)
    {
        // Cleared before it waits, so GetInstance only has to switch it on.
        behavior.Clear();
        behavior.Owner.Active = false;
        pool.Enqueue(behavior);
    }
}
