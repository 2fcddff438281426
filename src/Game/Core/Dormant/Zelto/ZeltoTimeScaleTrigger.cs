namespace Scamper.Game.Core.Dormant;

/// <summary>A volume that changes how fast the game runs for whatever enters it.</summary>
public sealed class ZeltoTimeScaleTrigger : Component
{
    [ZeltoInspectorButton("设置", nameof(SetTime)), ZeltoInspectorButton("查看", nameof(GetTime)), ZeltoInspectorLabel("速率")]
    public float timeCurr = 1;

    protected override void OnEnabled() => Owner.GetOrAdd<BoxCollider>().IsTrigger = true;

    protected override void OnEntered(Collider other) => SetTime();

    public void SetTime()
    {
        Clock.Scale = timeCurr;
        GetTime();
    }

    public void GetTime() => ZeltoLog.Log("当前播放速度", Clock.Scale);
}
