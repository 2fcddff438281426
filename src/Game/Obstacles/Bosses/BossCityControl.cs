using Scamper.Game.Runner;

namespace Scamper.Game.Obstacles;

/// <summary>The boss in the car. He swerves onto the road from the left and drives ahead of the runner.</summary>
public sealed class BossCityControl : FightingBoss
{
    const string Entry = "CityBossShow";

    /// <summary>Each drop is of one of these.</summary>
    public List<Template> bombs = [];

    /// <summary>The vehicle, with the clips "Turn" and "Idle".</summary>
    public SceneObject? car;

    /// <summary>Where he glides on his entry, seen from where he is created.</summary>
    public Vector3 glide = new(120, 0, 200);

    /// <summary>The share of the remaining glide that he covers in a frame, and that of his entry clip after which he attacks.</summary>
    public float glideShare = 0.03f, entryShare = 0.45f;

    /// <summary>Above the road.</summary>
    public float height = 3;

    Vector3 intoScreenPos;

    protected override float Height => intoScreenPos.Y + height;
    protected override Template? NextBomb => bombs.Count > 0 ? Dice.Pick(bombs) : null;

    public override void FlyIntoScreen()
    {
        base.FlyIntoScreen();
        intoScreenPos = Owner.Position + Owner.Rotation.Turn(glide);
        // He travels this high, so the entry must too, or he would hop at its end.
        Owner.Position += Maths.Up * height;
        var carAni = car?.Get<ClipPlayer>();
        carAni?.Play("Turn");
        carAni?.PlayQueued("Idle");
        this.StartRoutine(playBossAni());
    }

    IEnumerator<Wait> playBossAni()
    {
        PlayThrow(Entry);
        yield return Wait.Seconds(entryShare * (bossAni?[Entry].Length ?? 0));
        distance = -Owner.DistanceAhead(Runner.Owner.Position);
        BeginAttack();
    }

    protected override void Enter() =>
        Owner.Position = Maths.Lerp(intoScreenPos with { Y = Height }, Owner.Position, MathF.Pow(1 - glideShare, Hazard.FramesPerSecond * Clock.Delta));

    protected override void Travel()
    {
        if (state == State.Attack) CloseIn();
        base.Travel();
    }
}
