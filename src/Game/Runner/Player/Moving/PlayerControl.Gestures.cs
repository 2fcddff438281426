using Scamper.Game.Bridge;
using Scamper.Game.MapFlow;

namespace Scamper.Game.Runner;

/// <summary>The pending gesture, and the locks that roads put on gestures.</summary>
public sealed partial class PlayerControl
{
    /// <summary>The value of <see cref="dirtPath"/> while no lane is closed.</summary>
    const int NoPath = -2;

    /// <summary>A jump or slide that has lasted this long keeps the next gesture for its end.</summary>
    const float BufferTime = 0.6f;

    Gesture m_gestureId;
    int dirtPath = NoPath;
    bool isLockShift, isLockAction;

    /// <summary>A new gesture takes the place of one that still waits.</summary>
    public void SetGestureId(Gesture g)
    {
        if (g is Gesture.up or Gesture.down && LockShiftAction()) return;
        if (g == Gesture.down && MapManager.Instance?.IsWorldCupDribbleMode() == true) return;
        m_gestureId = g;
    }

    public Gesture GetGestureId() => m_gestureId;

    public void MoveLeft() => SetGestureId(Gesture.left);

    public void MoveRight() => SetGestureId(Gesture.right);

    public void LockShift() => isLockShift = true;

    public void UnlockShift() => isLockShift = false;

    public bool IsLockShift() => isLockShift;

    /// <summary>Forbids jumps and slides.</summary>
    public void LockAction() => isLockAction = true;

    public void UnLockAction() => isLockAction = false;

    /// <summary>Sends him to a lane and keeps him there.</summary>
    public void LockShiftPath(int path)
    {
        curPath = path;
        isLockShift = true;
        HunterControl.self?.AddHunterMode(HunterMode.None);
    }

    /// <summary>Closes a lane.</summary>
    public void DeletePath(int path) => dirtPath = path;

    public void UnDeletePath() => dirtPath = NoPath;
}
