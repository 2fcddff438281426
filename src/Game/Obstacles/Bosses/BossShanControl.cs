using Scamper.Game.MapFlow;

namespace Scamper.Game.Obstacles;

/// <summary>The mountain boss. He drops single bombs and no weapons, so he can't be beaten; he leaves when he is sent off or his road ends.</summary>
public sealed class BossShanControl : Boss
{
    /// <summary>Above the runner.</summary>
    public float height = 10;

    /// <summary>How fast he leaves, upwards and ahead, and for how many seconds.</summary>
    public float leaveSpeed = 160, leaveTime = 3;

    SceneObject? road;
    float leavingFor;

    public BossShanControl() => targetDis = 650;

    protected override float Height => Runner.Owner.Position.Y + height + leavingFor * leavingFor * leaveSpeed / leaveTime;

    public override void FlyIntoScreen()
    {
        base.FlyIntoScreen();
        road = MapManager.Instance?.curMap;
    }

    public void FlyOutOfScreen()
    {
        state = State.OutScreen;
        this.StopAllRoutines();
    }

    protected override void Travel()
    {
        // A revive skips the rest of the road, and the gate that would send him off.
        if (MapManager.Instance?.curMap != road) FlyOutOfScreen();
        if (state == State.OutScreen)
        {
            distance += leaveSpeed * Clock.Delta;
            if ((leavingFor += Clock.Delta) > leaveTime) Owner.Destroy();
        }
        base.Travel();
    }

    protected override void Drop()
    {
        PlayOneArmThrow();
        this.StartRoutine(CreateBomb1());
    }

    IEnumerator<Wait> CreateBomb1()
    {
        yield return Wait.Seconds(throwTime);
        Place(bomb, Runner.Lanes.curPath);
    }
}
