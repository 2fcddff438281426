namespace Scamper.Game.Obstacles;

/// <summary>Makes a part of an obstacle transparent for a while, once the runner has avoided it.</summary>
sealed class ObstacleFade(ObstacleComponent obstacle)
{
    List<MeshView>? triggerEffectRenderers;
    bool showTriggerEffect;

    bool HasEffect => obstacle.triggerEffectType != TriggerEffectType.无 && obstacle.triggerEffect.Alive();

    /// <summary>Makes the part opaque again, each time that the obstacle is shown.</summary>
    public void EnableTriggerEffect()
    {
        if (!showTriggerEffect) return;
        End();
        obstacle.StopRoutine(nameof(UpdateTriggerEffect));
    }

    public void Start()
    {
        if (!showTriggerEffect && HasEffect) obstacle.StartRoutine(UpdateTriggerEffect());
    }

    public void SetAlpha(float alpha)
    {
        if (!HasEffect) return;
        triggerEffectRenderers ??= obstacle.triggerEffect!.GetAllBelow<MeshView>(inactiveToo: true);
        foreach (var view in triggerEffectRenderers) view.OwnMaterial.Alpha = alpha;
    }

    IEnumerator<Wait> UpdateTriggerEffect()
    {
        showTriggerEffect = true;
        SetAlpha(obstacle.triggerEffectAlpha);
        yield return Wait.Seconds(obstacle.triggerEffectTime);
        End();
    }

    void End()
    {
        showTriggerEffect = false;
        SetAlpha(1);
    }
}
