using Scamper.Game.MapFlow;

namespace Scamper.Game.Runner;

/// <summary>A character of the intro. He stands still until he is given a path; at the trigger "shoot" he fires.</summary>
public sealed class StartPlayerCtrl : Component
{
    const string ShootClip = "Start";
    const float TurnRate = 80, ShotTime = 0.8f, VanishTime = 0.3f;

    public bool isSawri, isTobbin;

    /// <summary>The prop in his left hand, and the effect that is switched on when he fires.</summary>
    public Template? weapon;
    public SceneObject? shot;

    SplineController? splineCtrl;
    ClipPlayer? ani;
    float playTime;
    bool isPause;

    public void SetSplineRun(SplineController path)
    {
        // The road may have been laid in this very frame, before the path has started by itself.
        path.Setup();
        splineCtrl = path;
        ani = Owner.GetBelow<ClipPlayer>();
        if (Owner.FindBelow("HandLeft") is { } hand) weapon?.Copy(hand);
        // He must not be seen at the place where he was created.
        Owner.SetPose(path.GetPointAtTime(0), path.GetQuaternionAtTime(0));
    }

    protected override void OnUpdate()
    {
        if (splineCtrl is null || isPause) return;
        playTime += Clock.Delta;
        SplineRun(splineCtrl);
    }

    protected override void OnEntered(Collider other)
    {
        if (other.Owner.Name != "shoot" || ani is null) return;
        isPause = isSawri;
        this.StartRoutine(PlayShoot(ani));
    }

    void SplineRun(SplineController path)
    {
        var heading = path.GetQuaternionAtTime(playTime);
        Owner.SetPose(path.GetPointAtTime(playTime), isSawri ? heading : Maths.Lerp(Owner.Rotation, heading, Clock.Delta * TurnRate));
        ani?.Play(isTobbin ? "Mobble2Run" : "Run");
    }

    IEnumerator<Wait> PlayShoot(ClipPlayer clips)
    {
        clips.Play(ShootClip);
        yield return Wait.Seconds(ShotTime);
        MusicManager.self?.PlayGunShoot();
        shot?.Active = true;
        yield return Wait.Seconds(clips[ShootClip].Length - ShotTime);
        isPause = false;
        shot?.Active = false;
        Owner.Parent?.Get<StartScene>()?.PlayCamera("sceneCamera2");
        if (PlayerControl.self?.IsRoleQorv() != true) yield break;
        yield return Wait.Seconds(VanishTime);
        Owner.Active = false;
    }
}
