namespace Scamper.Game.Football;

/// <summary>The outcome of a shot, drawn at the kick. The flight and the dive only act it out.</summary>
/// <param name="Entry">The place of the entry to which the ball flies in the catch table, from 0.</param>
/// <param name="KeeperEntry">That of the entry to which the keeper dives.</param>
/// <param name="Goal">The kind of goal; none for a save.</param>
public readonly record struct ShotOutcome(int Entry, int KeeperEntry, ShootBallType? Goal)
{
    /// <param name="shootGoalRatio">The chance of a goal.</param>
    /// <param name="lastType">The kind that holds where the rates leave a gap.</param>
    public static ShotOutcome Draw(ShotSetup setup, int entries, float shootGoalRatio, ShootBallType lastType)
    {
        var entry = Dice.Range(0, entries);
        var isShootGoal = Dice.Value < shootGoalRatio;
        if (!setup.isShootIn && (setup.isSavedOut || !isShootGoal)) return new(entry, entry, null);
        var type = CheckShootInType(setup.shootInRates) ?? lastType;
        if (type != ShootBallType.扑错方向) return new(entry, entry, type);
        return entries < 2
            ? new(entry, entry, Dice.Range(0, 2) != 0 ? ShootBallType.人球一起进网 : ShootBallType.扑对方向有时间差)
            : new(entry, (entry + Dice.Range(1, entries)) % entries, type);
    }

    static ShootBallType? CheckShootInType(List<ShootInRate> rates)
    {
        var draw = Dice.Value;
        foreach (var kind in rates)
            if ((draw -= kind.rate) < 0) return kind.type;
        return null;
    }
}
