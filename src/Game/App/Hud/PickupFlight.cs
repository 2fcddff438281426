namespace Scamper.Game.App;

/// <summary>An icon that flies from the runner to a counter of the HUD. One flies at a time.</summary>
public sealed class PickupFlight : Component
{
    public SceneObject icon = null!;

    /// <summary>The icon's local position at the start.</summary>
    public Vector3 startPos;

    public float moveTime = 2;

    public bool IsFlying => icon.Active;

    /// <summary>Hiding the HUD cuts a flight off; the next one must be free to start.</summary>
    protected override void OnEnabled() => icon.Active = false;

    /// <summary>Calls back when the icon lands, or at once if it cannot fly now.</summary>
    public void Fly(Vector3 target, Action? landed = null)
    {
        if (IsFlying || !Running) landed?.Invoke();
        else this.StartRoutine(Move(target, landed));
    }

    IEnumerator<Wait> Move(Vector3 target, Action? landed)
    {
        icon.Active = true;
        icon.MoveTo(target, moveTime, startPos);
        yield return Wait.Seconds(moveTime);
        icon.Active = false;
        landed?.Invoke();
    }
}
