using System.Runtime.InteropServices;
using Scamper.Game.Bridge;

namespace Scamper.Game.Runner;

/// <summary>The chaser's running, in which he repeats the runner's moves.</summary>
public sealed partial class HunterControl
{
    readonly List<HunterModeInfo> modeList = [];
    HunterMode curMode;
    int curPath;
    float curOffX, doingJumpTime, doingSlideTime;
    bool isJump, isSlide;

    /// <summary>Units a second, upwards.</summary>
    float rise;

    /// <summary>Queues a move of the runner for the chaser to repeat; ignored while he is out of sight.</summary>
    public void AddHunterMode(HunterMode mode)
    {
        if (Owner.Active) modeList.Add(new() { mode = mode, distance = behind, curPath = Runner.curPath });
    }

    float GetCurSpeed()
    {
        var pace = Runner.speed * Runner.speedMulti();
        return hunterState switch
        {
            HunterState.IntoScreen => pace + maxEnterSpeed,
            HunterState.BackoutScreen => MathF.Max(0, pace - maxExitSpeed),
            HunterState.Taunt => startTaunt ? 0 : tauntSpeed,
            _ => pace,
        };
    }

    void Run()
    {
        if (!isJump && !isSlide)
        {
            // playRun does nothing once the runner is dead.
            if (hunterState == HunterState.Taunt) modeCtrl?.playNormalRun();
            else modeCtrl?.playRun();
        }
        var way = GetCurSpeed() * Clock.Delta;
        behind = MathF.Max(hunterState == HunterState.Taunt ? tauntDistance : minDistance, behind - way);
        MoveAlongTrail(rise * Clock.Delta);
        ApproachLane();
        Jump();
        Slide();
        TakeNextMode(way);
    }

    /// <summary>Takes the queued moves that have fallen due. Of several the last one counts.</summary>
    void TakeNextMode(float way)
    {
        curMode = HunterMode.None;
        for (var i = 0; i < modeList.Count;)
        {
            if (!CollectionsMarshal.AsSpan(modeList)[i].CheckDistance(way))
            {
                i++;
                continue;
            }
            (curMode, curPath) = (modeList[i].mode, modeList[i].curPath);
            modeList.RemoveAt(i);
        }
    }

    void ApproachLane()
    {
        switch (curMode)
        {
            case HunterMode.Left: modeCtrl?.playJumpLeft(); break;
            case HunterMode.Right: modeCtrl?.playJumpRight(); break;
            case HunterMode.HitLeft: modeCtrl?.playHitLeft(); break;
            case HunterMode.HitRight: modeCtrl?.playHitRight(); break;
        }
        var lane = Master.gameState == GameState.Running ? curPath * Runner.MaxShift : Runner.curOffX;
        curOffX = Maths.Lerp(curOffX, lane, Clock.Delta * Runner.GetShiftSpeed());
        if (MathF.Abs(curOffX - lane) < PlayerControl.InLane) curOffX = lane;
    }

    void Jump()
    {
        if (curMode == HunterMode.Jump && !isJump)
        {
            isSlide = false;
            isJump = true;
            doingJumpTime = 0;
            modeCtrl?.playJump();
        }
        if (controller.Grounded && doingJumpTime > PlayerControl.ShortestJump) isJump = false;
        if (isJump)
        {
            doingJumpTime += Clock.Delta;
            rise = Runner.GetJumpSpeed() - 0.5f * Runner.GetGravity() * doingJumpTime;
        }
        else if (controller.Grounded) (rise, doingJumpTime) = (-PlayerControl.GroundPress, 0);
        else rise -= Runner.GetGravity() * Clock.Delta;
    }

    void Slide()
    {
        if (curMode == HunterMode.Slide && !isSlide)
        {
            isSlide = true;
            isJump = false;
            doingSlideTime = 0;
            modeCtrl?.playSlide(0);
        }
        if (!isSlide) return;
        doingSlideTime += Clock.Delta;
        isSlide = doingSlideTime <= (modeCtrl?.SlideLength ?? 0);
        rise = -0.5f * Runner.GetGravity() * doingSlideTime - PlayerControl.SlideFall;
    }
}
