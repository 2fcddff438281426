using Scamper.Game.Bridge;

namespace Scamper.Game.Runner;

/// <summary>The runner in the water. It is no mode: he swims in whichever mode he is, from the road's entry trigger to its exit trigger.</summary>
public sealed class Swimming
{
    const float ShieldOnLand = 8, ShieldInWater = -2;

    /// <summary>The wake of each of the two strokes.</summary>
    public Template? swimEffectPrefab, swimEffect2Prefab;

    /// <summary>The splashes of a jump's end, of the way out, and of the way in.</summary>
    public Template? swimJumpEffectPrefab, swimExitEffectPrefab, swimStartEffectPrefab;

    SceneObject? swimEffect, swimJumpEffect, swimStartEffect, swimExitEffect;

    public bool IsOn { get; private set; }

    internal void Start(PlayerControl runner)
    {
        Clear(runner);
        IsOn = true;
        runner.Steps.End();
        var stroke = runner.modeCtrl?.ChangeSwimName() ?? 0;
        swimEffect = Create(stroke != 0 ? swimEffect2Prefab : swimEffectPrefab, runner);
        swimJumpEffect = Create(swimJumpEffectPrefab, runner);
        runner.effects.PlaceShield(ShieldInWater);
        if (Master.gameMode != GameMode.NormalRun) return;
        runner.modeCtrl?.playSwimStart();
        swimStartEffect = Create(swimStartEffectPrefab, runner);
        swimStartEffect?.Replay();
    }

    internal void Exit(PlayerControl runner)
    {
        if (!IsOn) return;
        Clear(runner);
        runner.Steps.End();
        if (Master.gameMode != GameMode.NormalRun) return;
        runner.modeCtrl?.playSwimExit();
        swimExitEffect ??= Create(swimExitEffectPrefab, runner);
        swimExitEffect?.Replay();
    }

    /// <summary>Puts him on dry land without a splash.</summary>
    internal void Clear(PlayerControl runner)
    {
        if (IsOn) runner.modeCtrl?.Gait = Gait.Land;
        IsOn = false;
        foreach (var effect in (ReadOnlySpan<SceneObject?>)[swimEffect, swimJumpEffect, swimStartEffect]) effect?.Destroy();
        swimEffect = swimJumpEffect = swimStartEffect = null;
        runner.effects.PlaceShield(ShieldOnLand);
    }

    public void SetSwimEffectActive(bool active) => swimEffect?.Active = active;

    public void PlaySwimJumpEffect() => swimJumpEffect?.Replay();

    static SceneObject? Create(Template? prefab, PlayerControl runner)
    {
        var effect = prefab?.Copy(runner.Owner);
        effect?.Active = false;
        return effect;
    }
}
