using Scamper.Game.Bridge;
using Scamper.Game.Runner;
using Scamper.Game.Spawning;

namespace Scamper.Game.Obstacles;

/// <summary>Base of the hazards that stand in a template road. Each starts from its authored pose whenever the road is laid.</summary>
public abstract class Hazard : Component, IRoadHazard
{
    /// <summary>Amounts that are given per frame are those of this frame rate.</summary>
    internal const float FramesPerSecond = 60;

    /// <summary>The share by which some hazards' reach grows in each second of the run, since the runner gets faster.</summary>
    const float ReachGrowth = 0.005f;

    /// <summary>Plays the clips of its model, which may carry its collider.</summary>
    public ClipPlayer? ani;

    Vector3 initLocation;
    Quaternion initRot;

    /// <summary>How near the runner must be for it to come towards him, and its speed then, in units a second; nothing for one that stays where it
    /// is. Roads are checked for a free way.</summary>
    public virtual (float Distance, float Speed) Drive => default;

    /// <summary>Whether its way may lead up and down.</summary>
    public virtual bool FollowsSlopes => false;

    /// <summary>What the runner must do to get past it; none where its size tells.</summary>
    public virtual TriggerType? Asks => null;

    /// <summary>The first collider on or below the hazard.</summary>
    protected Collider? Body { get; private set; }

    protected static bool Runs => Master.gameState == GameState.Running;
    protected static bool IsRunnerInvincible => PlayerControl.self is { invincible: true };

    /// <summary>Whether nothing solid may hold the runner: he is invincible, or dead and about to be revived.</summary>
    protected static bool IsRunnerOutOfReach => IsRunnerInvincible || Master.gameState == GameState.Die;

    /// <summary>The object whose pose is recorded and restored.</summary>
    protected virtual SceneObject Mover => Owner;

    public virtual string? BorrowedModel => null;

    public virtual void RecycleChild() { }

    public virtual void Reset() => Mover.SetLocalPose(initLocation, initRot);

    protected override void OnCreated()
    {
        (initLocation, initRot) = (Mover.LocalPosition, Mover.LocalRotation);
        Body = Owner.GetBelow<Collider>(inactiveToo: true);
    }

    protected override void OnEnabled() => Reset();

    /// <summary>In a pause it stands still, and so do its clips: it must not hit the runner in the moment in which the run goes on.</summary>
    protected sealed override void OnUpdate()
    {
        var isPaused = Master.gameState == GameState.Pause;
        ani?.Enabled = !isPaused;
        if (!isPaused) Step();
    }

    /// <summary>One frame of the hazard.</summary>
    protected virtual void Step() { }

    protected bool IsRunnerWithin(float distance) => PlayerControl.self?.Owner.IsWithin(Owner.Position, distance) == true;

    /// <summary>A distance, lengthened for the time that the run has lasted.</summary>
    internal static float Grown(float distance) => distance * (1 + ReachGrowth * (PlayerControl.self?.playTime ?? 0));

    /// <summary>Makes the collider a trigger, or solid again.</summary>
    protected void Open(bool isOpen) => Body?.IsTrigger = isOpen;

    /// <summary>Holds a model on one frame of a clip.</summary>
    /// <param name="share">The point of the clip, from 0 to 1.</param>
    protected static void Pose(ClipPlayer? clips, string clip, float share = 0)
    {
        if (clips is null || !clips.TryPlay(clip)) return;
        clips[clip].NormalisedTime = share;
        clips.Sample();
        clips.Stop();
        clips[clip].NormalisedTime = share;
    }

    /// <summary>Plays a clip while the game runs, and stops it otherwise.</summary>
    protected static void PlayWhileRunning(ClipPlayer? clips, string clip)
    {
        if (Runs) clips?.Play(clip);
        else clips?.Stop();
    }
}
