namespace Scamper.Game.Football;

/// <summary>The names of the clips that a shot plays, besides those in its tables.</summary>
public static class FootballClips
{
    public const string CameraAnim_Ready = "WorldCup_Shoot", CameraAnim_Player = "WorldCup_Player", CameraAnim_GoalKeeper = "WorldCup_Goalkeeper";

    /// <summary>The number of a catch entry follows, from 1.</summary>
    public const string CameraAnim_Shoot = "WorldCup_Shoot_";

    public const string GoalKeeperShiftMoveName = "左右移动", KeeperIdle = "守门待机", Cheer = "欢呼", Defeat = "失败";
    public const string NetStand = "stand", NetShoot = "shoot";
}
