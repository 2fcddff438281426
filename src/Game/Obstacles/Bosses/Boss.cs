using Scamper.Game.Bridge;
using Scamper.Game.MapFlow;
using Scamper.Game.Runner;

namespace Scamper.Game.Obstacles;

/// <summary>Base of the three bosses: each travels ahead of the runner over the middle lane and drops bombs at ever shorter intervals.</summary>
[Order(FrameOrder.Bosses)]
public abstract class Boss : Component
{
    public enum State { None, FlyInto, Attack, Die, OutScreen }

    /// <summary>The damping rate at which the boss approaches its distance, per second.</summary>
    const float Closing = 2;

    /// <summary>The model that carries the throwing clips.</summary>
    public SceneObject? boss;

    public Template? bomb;

    /// <summary>How far ahead of the runner the boss stays.</summary>
    public float targetDis = 350;

    /// <summary>Seconds between two drops: at first, how much less after each, and at least.</summary>
    public float attackGap = 2, attackGapStep = 0.05f, shortestAttackGap = 1.2f;

    /// <summary>Seconds of a flying entry, and from the start of a throwing clip until the bomb is let go.</summary>
    public float entryTime = 1, throwTime = 0.5f;

    float time;

    public State state { get; protected set; }

    /// <summary>The present distance ahead of the runner.</summary>
    protected float distance { get; set; }

    /// <summary>The drops so far.</summary>
    protected int bombNum { get; private set; }

    protected ClipPlayer? bossAni { get; private set; }
    protected static PlayerControl Runner => PlayerControl.self!;

    /// <summary>The height at which the boss travels.</summary>
    protected abstract float Height { get; }

    public virtual void FlyIntoScreen() => state = State.FlyInto;

    protected override void OnCreated() => bossAni = boss?.Get<ClipPlayer>();

    /// <summary>The boss steps after the runner: a place that is a frame old would make him judder.</summary>
    protected override void OnLateUpdate()
    {
        if (Master.gameState != GameState.Running || state == State.None) return;
        if (state == State.FlyInto) Enter();
        else Travel();
        if (state != State.Attack || (time += Clock.Delta) <= attackGap) return;
        time = 0;
        attackGap = MathF.Max(shortestAttackGap, attackGap - attackGapStep);
        bombNum++;
        Drop();
    }

    /// <summary>One frame of the entry.</summary>
    protected virtual void Enter()
    {
        if ((time += Clock.Delta) > entryTime) BeginAttack();
        CloseIn();
        TakePlace();
    }

    /// <summary>One frame after the entry.</summary>
    protected virtual void Travel() => TakePlace();

    /// <summary>Plays a throwing clip and starts the routine that places its bombs.</summary>
    protected abstract void Drop();

    protected void BeginAttack()
    {
        time = 0;
        state = State.Attack;
        BossManager.self?.PlayBossEnter();
    }

    protected void CloseIn() => distance = Maths.Lerp(distance, targetDis, Closing * Clock.Delta);

    void TakePlace()
    {
        var runner = Runner.Owner;
        Owner.Position = (runner.Position - runner.Right * Runner.Lanes.curOffX + runner.Forward * distance) with { Y = Height };
    }

    protected void PlayThrow(string clip)
    {
        bossAni?.CrossFade(clip, 0.1f);
        bossAni?.CrossFadeQueued("FlyIdle");
    }

    protected void PlayOneArmThrow() => PlayThrow(Dice.Range(0, 2) == 1 ? "RightBomb" : "LeftBomb");

    /// <summary>Puts a copy of a template onto the current road, below the boss and in a lane.</summary>
    protected void Place(Template? template, int lane, float ahead = 0)
    {
        if (template is null || MapManager.Instance?.curMap is not { } road) return;
        var copy = template.CopyTo(Owner.Position + Runner.Owner.Right * (Runner.MaxShift * lane) + Owner.Forward * ahead);
        copy.Parent = road;
        copy.LocalRotation = Quaternion.Identity;
    }
}
