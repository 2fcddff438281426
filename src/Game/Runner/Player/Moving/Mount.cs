using Scamper.Game.MapFlow;

namespace Scamper.Game.Runner;

/// <summary>What carries the runner through a flight or a ride. His role hangs from a part of it meanwhile.</summary>
sealed class Mount(PlayerControl runner)
{
    /// <summary>None where its template is missing.</summary>
    public SceneObject? Body { get; private set; }

    /// <summary>Makes a mount below the runner.</summary>
    public void Create(Template? prefab)
    {
        Body = prefab?.Copy(runner.Owner);
        Body?.AttachTo(runner.Owner);
        runner.effects.ShowShadow(false);
    }

    /// <summary>Hangs the role below a part of the mount.</summary>
    public void Seat(SceneObject? seat, Vector3 offset)
    {
        if (seat is null || !runner.role.Alive()) return;
        runner.role.AttachTo(seat);
        runner.role.LocalPosition = offset;
    }

    /// <summary>Puts the role back below the runner.</summary>
    public void DispatchFlyer()
    {
        if (runner.role.Alive()) runner.role.AttachTo(runner.Owner);
    }

    /// <summary>Takes the role off the mount, and destroys the mount.</summary>
    public void Leave()
    {
        DispatchFlyer();
        runner.effects.ShowShadow(!QualityManager.isLow);
        if (Body.Alive()) Body.HideAndDestroy();
        Body = null;
    }
}
