/*
 * Shows the runner's pickup sparks, magnet and shield; award sparks circulate between
 * createAwardSpard, which takes one from the queue or copies the template, and ReleaseAwardSpard,
 * which puts it back.
 */
using Scamper.Game.Bridge;

namespace Scamper.Game.Runner;

/// <summary>The effects of pickups and of the shield.</summary>
public sealed partial class PlayerControl
{
    /// <summary>The spark of a pickup. It returns itself through <see cref="ReleaseAwardSpard"/>.</summary>
    public Template? awardSpark;

    public Template? mushSpark;

    public SceneObject? magnetObject, objShieldParticle;

    readonly Queue<SceneObject> hideSparkList = [];

    public void createAwardSpard()
    {
        var isHigh = Master.gameMode is GameMode.Fly or GameMode.CaiHong;
        if (!hideSparkList.TryDequeue(out var spark)) spark = awardSpark?.Copy();
        // A queued spark may have been destroyed meanwhile; it has then left the queue, and this
        // pickup shows none.
        if (!spark.Alive()) return;
        spark.SetParent(Owner, keepWorldPose: false);
        spark.LocalRotation = Quaternion.Identity;
        spark.Position = Owner.Position + (isHigh ? Owner.Forward * 10 + Maths.Up * 4.8f : Owner.Forward + Maths.Up * 5.8f);
        spark.Active = true;
    }

    /// <summary>
    /// Call it once per showing: a spark queued twice would be handed to two pickups.
    /// </summary>
    public void ReleaseAwardSpard(SceneObject spark) => hideSparkList.Enqueue(spark);

    public void CreatMushSpark() => mushSpark?.CopyTo(Owner.Position);

    public void StartMagnet() => MobbleGameManager.getInstance().mInf?.StartMagnet();

    public void StopMagnet()
    {
        if (magnetObject.Alive()) magnetObject.Destroy();
    }

    public void IsShowShieldParticle(bool _isShow)
    {
        if (objShieldParticle.Alive()) objShieldParticle.Active = _isShow;
    }
}
