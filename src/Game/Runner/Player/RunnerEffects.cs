namespace Scamper.Game.Runner;

/// <summary>The runner's shadow, and the effects of hits, speed, pickups and the shield.</summary>
public sealed class RunnerEffects
{
    static readonly Vector3 AccSparkPos = new(0, -0.8f, 60);

    /// <summary>The blob shadow on the ground below him.</summary>
    public ContactShadow? shadow;

    /// <summary>The effects of a smashed obstacle and of a bomb, and what carries the likeness of a smashed obstacle away.</summary>
    public Template? CollisionSmoke, bombSpark, debris;

    /// <summary>The place of the smoke in the camera's space.</summary>
    public Vector3 smokePos;

    /// <summary>The speed sparks of a dash, a flight or a ride.</summary>
    public Template? accSpark;

    /// <summary>The spark of a pickup. It returns itself through <see cref="ReleaseAwardSpard"/>.</summary>
    public Template? awardSpark;

    public Template? mushSpark;

    public SceneObject? magnetObject, objShieldParticle;

    readonly Queue<SceneObject> hideSparkList = [];
    PlayerControl runner = null!;
    SceneObject? smoke, accSparks;

    internal void Init(PlayerControl runner) => this.runner = runner;

    /// <summary>Shows the smoke of a hit in front of the camera, reusing one effect.</summary>
    public void CreateCollisionSmoke()
    {
        if (!smoke.Alive()) smoke = CopyBeforeCamera(CollisionSmoke, smokePos);
        smoke?.Replay();
    }

    internal void ShowAccSpark(bool show)
    {
        if (show && !accSparks.Alive()) accSparks = CopyBeforeCamera(accSpark, AccSparkPos);
        if (accSparks.Alive()) accSparks.Active = show;
    }

    static SceneObject? CopyBeforeCamera(Template? template, Vector3 place)
    {
        var effect = Camera.Main is { } camera ? template?.Copy(camera.Owner) : null;
        effect?.SetLocalPose(place, Quaternion.Identity);
        return effect;
    }

    internal void ShowShadow(bool show)
    {
        if (shadow.Alive()) shadow.Enabled = show;
    }

    public void createAwardSpard()
    {
        if (!hideSparkList.TryDequeue(out var spark)) spark = awardSpark?.Copy();
        if (!spark.Alive()) return;
        var body = runner.Owner;
        var place = runner.Movement.SparkPlace;
        spark.SetParent(body, keepWorldPose: false);
        spark.LocalRotation = Quaternion.Identity;
        spark.Position = body.Position + body.Forward * place.Z + Maths.Up * place.Y;
        spark.Active = true;
    }

    public void ReleaseAwardSpard(SceneObject spark) => hideSparkList.Enqueue(spark);

    public void CreatMushSpark() => mushSpark?.CopyTo(runner.Owner.Position);

    public void StopMagnet()
    {
        if (magnetObject.Alive()) magnetObject.Destroy();
    }

    public void IsShowShieldParticle(bool _isShow)
    {
        if (objShieldParticle.Alive()) objShieldParticle.Active = _isShow;
    }

    /// <summary>Puts the shield around a runner who stands on the ground, or lies in the water.</summary>
    internal void PlaceShield(float height)
    {
        if (objShieldParticle.Alive()) objShieldParticle.LocalPosition = new(0, height, 0);
    }
}
