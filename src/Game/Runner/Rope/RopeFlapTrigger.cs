using Scamper.Game.Bridge;
using Scamper.Game.LevelData;
using Scamper.Game.MapFlow;

namespace Scamper.Game.Runner;

/// <summary>The rope section of a road. From its volume on the view opens up; at <see cref="start"/> the swing begins, and at
/// <see cref="target"/> it is over and the view is as it was.</summary>
public sealed class RopeFlapTrigger : RoadTrigger
{
    public SceneObject? start, target;

    /// <summary>The band in which the runner can hold the rope, from this object's height.</summary>
    public float minHeight = -10, maxHeight = 10;

    /// <summary>The camera's far plane over the gap. The haze recedes by as much as the plane does.</summary>
    public float maxCameraFar = 2000;

    public bool isRestoreCamera = true;

    Atmosphere air = null!;
    float startCameraFar, triggerDisToStart, startFogStart, startFogEnd, maxDistance;
    bool isRunning, isStart;

    static Camera? Eye => CameraFollow.self?.cam;

    protected override void Meet(PlayerControl runner)
    {
        if (isRunning || start is null || target is null) return;
        isRunning = true;
        isStart = false;
        air = Atmosphere.Current;
        startCameraFar = Eye?.Far ?? maxCameraFar;
        startFogStart = air.FogStart;
        startFogEnd = air.FogEnd;
        triggerDisToStart = AheadOf(runner, start);
    }

    protected override void OnUpdate()
    {
        if (Authoring.IsOn) DrawBand();
        if (!isRunning || PlayerControl.self is not { } runner) return;
        var toStart = AheadOf(runner, start!);
        var toTarget = AheadOf(runner, target!);
        if (toTarget < 0)
        {
            Close();
            if (isRestoreCamera) CameraFollow.self?.RestoreCameraParam();
            runner.ropeFlap.OnExit();
        }
        else if (isStart) Open(far: toTarget / maxDistance, fog: toTarget / maxDistance);
        else if (toStart >= 0) Open(far: 1, fog: 1 - toStart / MathF.Max(1, triggerDisToStart));
        else if (Master.gameState == GameState.Running)
        {
            isStart = true;
            maxDistance = MathF.Max(1, toTarget);
            runner.ropeFlap.OnEnter(start!.Position, Owner.Position.Y + minHeight, Owner.Position.Y + maxHeight);
        }
    }

    protected override void OnDisabled()
    {
        if (isRunning) Close();
    }

    /// <summary>How far a point is ahead of the runner along this road. His own heading will not do: he may have been revived on the next one.</summary>
    float AheadOf(PlayerControl runner, SceneObject point) => Vector3.Dot(Owner.Forward, point.Position - runner.Owner.Position);

    /// <summary>Moves the far plane and the haze out by shares of the whole way.</summary>
    void Open(float far, float fog)
    {
        Eye?.Far = Maths.Lerp(startCameraFar, maxCameraFar, far);
        var added = air.Fog ? Maths.Lerp(0, maxCameraFar - startCameraFar, fog) : 0;
        air.FogStart = startFogStart + added;
        air.FogEnd = startFogEnd + added;
    }

    void Close()
    {
        isRunning = false;
        Open(0, 0);
    }

    void DrawBand()
    {
        if (start is null || target is null) return;
        var way = Owner.Forward * Vector3.Dot(Owner.Forward, target.Position - start.Position);
        foreach (var height in (ReadOnlySpan<float>)[minHeight, maxHeight])
            DebugLines.Line(start.Position + Maths.Up * height, start.Position + Maths.Up * height + way, GuidePen.Red);
    }
}
