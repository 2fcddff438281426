/*
 * Records which clips an obstacle plays while the runner passes, and compares their order with the
 * one expected for its kind of animation. The obstacle is built by hand, switched on and
 * initialised; the loop then steps the game and reports the touch and the end of the way at fixed
 * frames. A second test checks that sound switched on after waking is still heard.
 */
using Scamper.Game.Obstacles;

namespace Scamper.Tests;

/// <summary>Which clips an obstacle plays as the runner comes, touches it and goes. A fox stands in for it, since he has many.</summary>
public sealed class ObstacleClipTests : IDisposable
{
    const string Idle = "Run", Active = "Jump", Other = "JumpInSky";

    readonly RunningGame game = new(screens: true);

    public void Dispose() => game.Dispose();

    /// <summary>The runner is near after 0.8 seconds, and touches it half a second later; a second later its way has ended.</summary>
    [Theory]
    [InlineData(ObstacleAnimType.无, Idle, "-")]
    [InlineData(ObstacleAnimType.待机循环, "JumpRight", "JumpRight - JumpRight -")]
    [InlineData(ObstacleAnimType.待机循环加距离触发, Idle, "Run Jump -")]
    [InlineData(ObstacleAnimType.播放一次加距离触发, Idle, "- Jump -")]
    [InlineData(ObstacleAnimType.距离触发加待机循环, Idle, "- Jump Run")]
    [InlineData(ObstacleAnimType.待机循环加碰撞触发, Idle, "Run Jump -")]
    [InlineData(ObstacleAnimType.随机动画, Idle, "JumpInSky")]
    [InlineData(ObstacleAnimType.循环抵达目标点触发, Idle, "Run Jump")]
    [InlineData(ObstacleAnimType.距离触发加循环抵达目标点静止, Idle, "- Run -")]
    [InlineData(ObstacleAnimType.距离触发加随机动画, Idle, "- Jump JumpInSky Jump JumpInSky")]
    [InlineData(ObstacleAnimType.距离触发一个动画, Idle, "- Jump -")]
    [InlineData(ObstacleAnimType.待机列表循环, Idle, "Run Jump - JumpRight -")]
    [InlineData(ObstacleAnimType.待机循环加距离触发加待机循环, Idle + "," + Other, "Run Jump - JumpInSky")]
    public void EachKindOfAnimationHasItsOrder(ObstacleAnimType type, string idle, string expected)
    {
        // It stands 100 ahead and 15 to the side, so he passes without hitting it. At about 80
        // units a second he comes within the 35 of activeAnimDis after (100 - 35) / 80 = 0.8
        // seconds. It stays inactive until its fields are filled in.
        var thing = new SceneObject("Dancer") { LocalPosition = game.Place + new Vector3(15, 0, 100), Active = false };
        var body = new SceneObject("Body") { Parent = thing, LocalPosition = default };
        body.Add<ModelView>().Model = Content.Load<Model>("Brannoc");
        var clips = body.Add<ClipPlayer>();
        clips.Clips.Add(Content.Load<Model>("FoxMoves")!);
        var obstacle = thing.Add<ObstacleComponent>();
        (obstacle.obstacleTrans, obstacle.triggerResult, obstacle.animType) = (body, TriggerResult.不销毁加角色受伤, type);
        (obstacle.animClip, obstacle.activeAnimClip, obstacle.idleAnimNames) = (new() { name = idle }, new() { name = Active }, [Other]);
        (obstacle.activeAnimDis, obstacle.standDelay, obstacle.minRandomTime, obstacle.maxRandomTime) = (35, 1.3f, 0.5f, 0.5f);
        // These entries give the case 待机列表循环 its order: Run first, Jump from 0.3, a pause,
        // JumpRight from 1.5 and a pause again.
        obstacle.animClipArry = [new() { name = "Run" }, new() { name = Active, startTime = 0.3f }, new() { name = "JumpRight", startTime = 1.5f }];
        // Played once, this clip comes to an end by itself, which the random cases need to show it
        // between others.
        clips[Other].Wrap = WrapMode.Once;
        // The touch below hurts him, so he needs lives to spare for the run to go on.
        game.Runner.life = 9;
        thing.Active = true;
        obstacle.Init();
        // Some clips begin anywhere, also at their very end.
        if (clips.Current is { } first) clips[first].NormalisedTime = 0.3f;

        var played = new List<string>();
        for (var frame = 0; frame < 150; frame++)
        {
            // Frame 78 is 1.3 seconds at 60 frames a second. The touch is reported directly, since
            // he never runs into the obstacle.
            if (frame == 78 && type == ObstacleAnimType.待机循环加碰撞触发) obstacle.GetObstacle(game.Runner);
            // The end of the way, at 2.3 seconds, is reported to every kind. Those that do not
            // wait for it must go on as they were.
            if (frame == 138) obstacle.onGetTargetPos();
            game.Step();
            var clip = clips.Current ?? "-";
            // Only changes are noted, with "-" for no clip. Thus Run for 48 frames, then Jump,
            // then silence becomes "Run Jump -".
            if (played.LastOrDefault() != clip) played.Add(clip);
        }
        Assert.Equal(expected, string.Join(' ', played));
    }

    [Fact]
    public void AnObstacleThatWasPooledInSilenceIsHeardOnceTheSoundIsOn()
    {
        var music = new SceneObject("Music").Add<MusicManager>();
        music.isMusic = false;
        var thing = new SceneObject("Bell") { LocalPosition = game.Place + new Vector3(15, 0, 60), Active = false };
        var obstacle = thing.Add<ObstacleComponent>();
        obstacle.obstacleTrans = new("Body") { Parent = thing, LocalPosition = default };
        (obstacle.audioType, obstacle.audioClip) = (ObstacleAudioType.距离触发, Content.Load<Sound>("Audios/Cymbals"));
        // It wakes while the sound is off, and Init follows only after it is on. A decision about
        // sound made for good at waking would leave it silent.
        thing.Active = true;

        music.isMusic = true;
        obstacle.Init();
        var isHeard = false;
        // The source is asked after each step, as a short sound may have ended before the last
        // one.
        for (var frame = 0; frame < 60; frame++, isHeard |= obstacle.audioSource!.IsPlaying) game.Step();
        Assert.True(isHeard);
    }
}
