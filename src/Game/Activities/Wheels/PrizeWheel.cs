namespace Scamper.Game.Activities;

/// <summary>The prize of one sector.</summary>
public sealed class WheelPrize
{
    /// <summary>The item and its count, as "2_1000".</summary>
    public string entry = "";

    public float probability;

    public (int Id, int Count) Goods => NumberText.Pairs(entry, fallback: -1).FirstOrDefault();
}

/// <summary>The prizes of a wheel in the order of its sectors, and the draw among them.</summary>
public sealed class PrizeWheel : Component
{
    public List<WheelPrize> prizes = [];

    /// <summary>The slot for a whole number from 0 to 99. A probability below 1 may lie between two of them, and is then never drawn.</summary>
    public int GetTargetAwardIndex(int draw)
    {
        var sum = 0f;
        var slot = prizes.FindIndex(prize => (sum += prize.probability) > draw);
        return slot < 0 ? prizes.Count - 1 : slot;
    }

    public int CalculateAward() => GetTargetAwardIndex(Dice.Percent());

    /// <summary>The chances as the draw gives them.</summary>
    public List<Odds> Chances() =>
    [
        .. prizes.Select((prize, slot) =>
            new Odds(prize.Goods.Id, prize.Goods.Count, Enumerable.Range(0, 100).Count(draw => GetTargetAwardIndex(draw) == slot))),
    ];
}
