namespace Scamper.Game.Online;

/// <summary>No challenge, the gold arena of the VIPs, the coin arena, and the single PKs for diamonds and for coins.
/// The names are also the labels of page records.</summary>
public enum ChallengeType { 无 = 0, 黄金VIP场 = 1, 全民抢金币 = 2, 对战赢钻石 = 11, 对战赢金币 = 13 }
