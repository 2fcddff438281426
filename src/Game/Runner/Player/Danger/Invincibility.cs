namespace Scamper.Game.Runner;

/// <summary>The runner's protection after a hit or a revive, during which his model blinks.</summary>
public sealed class Invincibility
{
    /// <summary>The period of the blink, and its hidden part. That comes last, so that the stumble is seen first.</summary>
    const float BlinkTime = 0.5f, HiddenTime = 0.1f;

    /// <summary>Seconds of protection after a lost life, a broken shield, a bomb, and a revive or the return from a detour.</summary>
    public float afterHurt = 1, afterShield = 1.5f, afterBomb = 2, afterRevive = 3;

    readonly List<ModelView> views = [];
    float invincibleTime;
    bool isInvisible;

    public bool IsOn { get; private set; }

    internal void Start(float seconds) => (IsOn, invincibleTime) = (true, seconds);

    internal void Stop(SceneObject? role)
    {
        (IsOn, invincibleTime) = (false, 0);
        Hide(role, false);
    }

    internal void Step(SceneObject? role)
    {
        if (!IsOn) return;
        invincibleTime -= Clock.Delta;
        if (invincibleTime < 0) Stop(role);
        else Hide(role, invincibleTime % BlinkTime < HiddenTime);
    }

    void Hide(SceneObject? role, bool hide)
    {
        if (isInvisible == hide || !role.Alive()) return;
        isInvisible = hide;
        views.Clear();
        role.GetAllBelow(views, inactiveToo: true);
        foreach (var view in views) view.Hidden = hide;
    }
}
