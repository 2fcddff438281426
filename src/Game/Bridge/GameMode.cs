namespace Scamper.Game.Bridge;

/// <summary>How the runner moves.</summary>
public enum GameMode
{
    None, NormalRun, SinglePlankBridge, Die, Fly, HighJump, MonkeyJump, Acc, Titan, BossFly, Guide, DriveTiger, CaiHong, FIFA, RopeFlap, WorldCup,
}
