namespace Scamper.Game.Obstacles;

/// <summary>Makes the obstacle transparent for a while, once the runner has avoided it.</summary>
public sealed partial class ObstacleComponent
{
    public TriggerEffectType triggerEffectType;
    public TriggerEffectRangeType triggerEffectRangeType;

    /// <summary>The radius within which other obstacles show their effect too.</summary>
    public float triggerEffectRange;

    /// <summary>The part that becomes transparent, its alpha, and the seconds that this lasts.</summary>
    public SceneObject? triggerEffect;
    public float triggerEffectAlpha = 1, triggerEffectTime = 3;

    List<MeshView>? triggerEffectRenderers;
    bool showTriggerEffect;

    void EnableTriggerEffect()
    {
        if (!showTriggerEffect) return;
        showTriggerEffect = false;
        SetTriggerEffectAlpha(1);
        this.StopRoutine(nameof(UpdateTriggerEffect));
    }

    public void ShowTriggerEffect()
    {
        if (!showTriggerEffect && triggerEffectType != TriggerEffectType.无) this.StartRoutine(UpdateTriggerEffect());
    }

    IEnumerator<Wait> UpdateTriggerEffect()
    {
        if (!triggerEffect.Alive()) yield break;
        showTriggerEffect = true;
        SetTriggerEffectAlpha(triggerEffectAlpha);
        yield return Wait.Seconds(triggerEffectTime);
        showTriggerEffect = false;
        SetTriggerEffectAlpha(1);
    }

    public void SetTriggerEffectAlpha(float alpha)
    {
        if (triggerEffectType == TriggerEffectType.无 || !triggerEffect.Alive()) return;
        foreach (var view in triggerEffectRenderers ??= triggerEffect.GetAllBelow<MeshView>(inactiveToo: true)) view.OwnMaterial.Alpha = alpha;
    }
}
