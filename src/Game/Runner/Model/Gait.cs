namespace Scamper.Game.Runner;

/// <summary>The clips for what a character runs on, swims in or rides.</summary>
/// <param name="Run">The loop that plays between actions.</param>
/// <param name="Jumps">One of them is drawn for each jump.</param>
/// <param name="HitLeft">Against the edge of the road.</param>
sealed record Gait(string Run, string[] Jumps, string Slide, string Left, string Right, string HitLeft, string HitRight)
{
    public static readonly Gait Land = new("Run", ["Jump", "Jump_rotate"], "Slide", "JumpLeft", "JumpRight", "HitLeftWall", "HitRightWall");

    public static readonly Gait Water = new("游泳_狗刨式", ["游泳上跳"], "游泳下滑", "游泳左滑", "游泳右滑", "游泳左滑", "游泳右滑");

    public static readonly Gait Seal = new("骑海豹_骑行", ["骑海豹_上跳"], "骑海豹_骑行", "骑海豹_左滑", "骑海豹_右滑", "骑海豹_左滑", "骑海豹_右滑");

    public static readonly Gait Tiger = new("DriveTiger", ["DriveTiger"], "DriveTiger", "DriveTiger", "DriveTiger", "DriveTiger", "DriveTiger");

    public static readonly Gait Ball = new("带球跑", ["上跳"], "Slide", "带球左移", "带球右移", "HitLeftWall", "HitRightWall");
}
