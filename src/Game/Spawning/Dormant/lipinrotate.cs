namespace Scamper.Game.Spawning.Dormant;

/// <summary>Rotates an object once a second, for some time after it has been enabled.</summary>
public sealed class @lipinrotate : Component
{
    public float starttime, endtime;

    double mTime;

    protected override void OnEnabled() => mTime = Clock.ExactTime;

    protected override void OnUpdate()
    {
        var passed = Clock.ExactTime - mTime;
        if (passed > starttime && passed < endtime) Owner.Rotation = Maths.Euler(0, Clock.Delta * 360, 0) * Owner.Rotation;
    }
}
