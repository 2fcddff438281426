namespace Scamper.Game.App;

/// <summary>One prize of the egg-smashing draw.</summary>
/// <param name="probability">Its weight, out of 100.</param>
public sealed record EggRewardItem(int itemId, int num, int probability);
