namespace Scamper.Game.Spawning;

/// <summary>The pickup's arrival at its place.</summary>
public sealed partial class PickupSpawn
{
    SpawnGroupEffectType effectType;
    Vector3 place;
    bool isShowEffect, isFall;
    float curTime, time, height, startSpeed, gravity, shift, forward;

    /// <summary>Starts the pickup's arrival at its present position.</summary>
    /// <param name="startSpeed">Upwards, on a curve.</param>
    /// <param name="height">How far above its place it starts.</param>
    /// <param name="time">How long it takes; 0 is no time at all.</param>
    /// <param name="shift">On a curve, how far to the right of its place it starts, and below, how far ahead.</param>
    public void SetParabolaAttribute(SpawnGroupEffectType effectType, float startSpeed, float height, float time, float shift, float forward)
    {
        isShowEffect = effectType != SpawnGroupEffectType.原地生成 && time > 0;
        if (!isShowEffect) return;
        this.effectType = effectType;
        this.startSpeed = startSpeed;
        this.height = height;
        this.time = time;
        this.shift = shift;
        this.forward = forward;
        // The gravity that lands the pickup at its place just when the time is over.
        gravity = (-height - startSpeed * time) * 2 / (time * time);
        curTime = 0;
        place = Owner.LocalPosition;
        Owner.LocalPosition = place + Offset();
    }

    void Arrive()
    {
        curTime += Clock.Delta;
        isShowEffect = curTime < time;
        Owner.LocalPosition = isShowEffect ? place + Offset() : place;
    }

    /// <summary>How far it is from its place now, along its own axes.</summary>
    Vector3 Offset()
    {
        var left = 1 - curTime / time;
        return effectType == SpawnGroupEffectType.匀速下落
            ? new(0, height * left, 0)
            : new(shift * left, height + (startSpeed + gravity * curTime / 2) * curTime, forward * left);
    }

    /// <summary>Lets the pickup fall from its present position.</summary>
    public void SetFallAttribute(float startSpeed, float gravity, float height)
    {
        this.startSpeed = startSpeed;
        this.gravity = gravity;
        this.height = height;
        isFall = true;
    }

    void Fall()
    {
        var drop = MathF.Min(height, (startSpeed + gravity * Clock.Delta / 2) * Clock.Delta);
        height -= drop;
        startSpeed += gravity * Clock.Delta;
        Owner.Position -= Maths.Up * drop;
        isFall = height > 0;
    }
}
