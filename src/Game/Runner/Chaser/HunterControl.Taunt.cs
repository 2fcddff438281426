namespace Scamper.Game;

/// <summary>How he enjoys it when the runner has lost.</summary>
public sealed partial class HunterControl
{
    /// <summary>How near he comes to a dead runner, and how fast.</summary>
    public float tauntDistance = 30, tauntSpeed = 100;

    /// <summary>From here the camera looks on while he laughs, and how fast it gets there.</summary>
    public SceneObject? cameraTarget;
    public float cameraDamping = 5;

    /// <summary>The share of his laugh after which it is heard.</summary>
    public float tauntSoundkeyframe;

    bool startTaunt, isTauntSoundPlayed;

    /// <summary>The runner is dead. False where there is no way to him.</summary>
    public bool OnStartTaunt()
    {
        if (CanFollow && (Owner.Active || SetStartPoint()) && HasGround(Runner.Owner, mustHave: true) && HasGround(Owner, mustHave: false))
        {
            GetReady(HunterState.Taunt);
            return true;
        }
        ZeltoLog.Log("Hunter taunt false");
        Hide();
        return false;
    }

    void GoOnTaunting()
    {
        if (cameraTarget.Alive() && CameraFollow.self is { } camera) LeadRound(camera.Owner, cameraTarget);
        if (modeCtrl?.IsTaunting == true)
        {
            if (isTauntSoundPlayed || modeCtrl.TauntAnimNormalTime < tauntSoundkeyframe) return;
            isTauntSoundPlayed = true;
            MusicManager.PlayOneShotUI("qorvTaunt", false, 0);
            return;
        }
        isPause = true;
        Runner.HunterTauntFailed();
    }

    /// <summary>Brings the camera closer to its place by one frame: round the runner, who stays in view all the way.</summary>
    void LeadRound(SceneObject camera, SceneObject target)
    {
        // It sets out gently.
        var share = cameraDamping * Clock.Delta * MathF.Min(1, 3 * modeCtrl!.TauntAnimNormalTime);
        var middle = target.Position + target.Forward * Vector3.Dot(target.Forward, Runner.Owner.Position - target.Position);
        var away = Maths.Lerp(Vector3.Distance(camera.Position, middle), Vector3.Distance(target.Position, middle), share);
        var way = Maths.Slerp(Maths.Look(middle - camera.Position), target.Rotation, share).Turn(Maths.Forward);
        camera.SetPose(middle - way * away, Maths.Lerp(camera.Rotation, Maths.Look(way), 10 * cameraDamping * Clock.Delta));
    }

    /// <summary>Puts the camera's place to the side where there is more road, and takes away what lies between there and the runner.</summary>
    static void ClearView(SceneObject target)
    {
        if (target.LocalPosition.X > 0 == Runner.curPath > 0)
        {
            target.LocalPosition *= new Vector3(-1, 1, 1);
            target.LocalAngles *= new Vector3(1, -1, -1);
        }
        var (from, to) = (target.Position, Runner.Owner.Position);
        var near = new List<Collider>();
        Contacts.Overlap((from + to) / 2, Vector3.Distance(from, to) / 2, near, Layers.Mask("Item", "Obstacle"));
        foreach (var thing in near)
            if (thing.Owner.GetAbove<ObstacleComponent>() is { } obstacle) obstacle.Owner.Active = false;
            else if (thing.Owner.Components.Any(static part => part is Coins or PickupSpawn or RoadTreat)) thing.Owner.Active = false;
    }
}
