namespace Scamper.Game.Obstacles;

/// <summary>A boss that also drops weapons, and is beaten by them.</summary>
public abstract class FightingBoss : Boss, IBossController
{
    public Template? weapon;

    /// <summary>The wounds that he can still take.</summary>
    public int blood = 6;

    /// <summary>The drops that are a single bomb.</summary>
    public int singleDrops = 10;

    /// <summary>The range from which a count of drops is drawn; after half of them he throws with both arms.</summary>
    public int fewestBombs = 20, mostBombs = 29;

    /// <summary>The chance in ten of a weapon with a drop, before and after that.</summary>
    public int weaponChance = 3, lateWeaponChance = 7;

    /// <summary>How far ahead of the boss a weapon is dropped.</summary>
    public float weaponAhead = 50;

    int TotalBomb;

    /// <summary>The template for the bombs of one drop.</summary>
    protected virtual Template? NextBomb => bomb;

    public override void FlyIntoScreen()
    {
        base.FlyIntoScreen();
        TotalBomb = Dice.Range(fewestBombs, mostBombs + 1);
    }

    /// <summary>A weapon has hit him.</summary>
    public void GetHurt()
    {
        if (state == State.Die) return;
        Owner.Get<BossWounds>()?.ShowNext();
        if (--blood > 0) BossManager.self?.PlayBossHurt();
        else Die();
    }

    protected virtual void Die()
    {
        state = State.Die;
        this.StopAllRoutines();
        BossManager.self?.PlayBossDie();
        BossManager.self?.Defeat();
    }

    protected override void Drop()
    {
        var isLate = bombNum > TotalBomb / 2;
        if (isLate) PlayThrow("DoubleBomb");
        else PlayOneArmThrow();
        this.StartRoutine(isLate ? CreateBomb3() : bombNum <= singleDrops ? CreateBomb1() : CreateBomb2());
    }

    IEnumerator<Wait> CreateBomb1() => Throw(isDouble: false, weaponChance);
    IEnumerator<Wait> CreateBomb2() => Throw(isDouble: true, weaponChance);
    IEnumerator<Wait> CreateBomb3() => Throw(isDouble: true, lateWeaponChance);

    IEnumerator<Wait> Throw(bool isDouble, int chance)
    {
        yield return Wait.Seconds(throwTime);
        if (NextBomb is not { } thrown) yield break;
        var lane = Runner.Lanes.curPath;
        Place(thrown, lane);
        if (isDouble) Place(thrown, AnotherLane(lane));
        if (Dice.Range(0, 10) < chance) CreateWeapon();
    }

    /// <summary>One of the two other lanes, at random.</summary>
    static int AnotherLane(int lane) => (lane + 1 + Dice.Range(1, 3)) % 3 - 1;

    public void CreateWeapon() => Place(weapon, Dice.Range(-1, 2), weaponAhead);
}
