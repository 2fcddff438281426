namespace Scamper.Game.Online;

/// <summary>One card of the entry panel: the best prize, and the fee or the mark that the player has joined.</summary>
public sealed class ChallengeUIItem : Component
{
    public ChallengeType type;
    public SceneObject objPrice = null!, objJoined = null!;
    public ChallengeRewardShow prize = null!, fee = null!;

    /// <summary>What an arena shows in the place of a fee.</summary>
    public SceneObject objFree = null!;

    public void Refresh()
    {
        var challenge = ChallengeManager.instance!;
        var duel = challenge.duels.Find(type);
        objJoined.Active = duel?.IsPaid ?? challenge.arenas.Find(type)!.IsJoined;
        objPrice.Active = !objJoined.Active;
        fee.Owner.Active = duel is not null;
        objFree.Active = duel is null;
        prize.Show(challenge.PrizeOf(type));
        if (duel is not null) fee.Show(((int)duel.currency, duel.fee));
    }
}
