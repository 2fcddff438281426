using Scamper.Game.MapFlow;
using Scamper.Game.Obstacles;

namespace Scamper.Game.Tools;

/// <summary>Carries the settings of a placeholder's hazard, and its collision box, over to the model that replaces it.</summary>
static class HazardSettings
{
    /// <summary>The controllers in the order in which they are looked for, with the fields that are carried.</summary>
    static readonly (Type Controller, string[] Fields)[] Hazards =
    [
        (typeof(MonkeyWalkControl), [nameof(ItemControl.distance), nameof(MonkeyWalkControl.inScreen), nameof(ItemControl.speed)]),
        (typeof(SongshukickCtrol), [nameof(ItemControl.distance), nameof(SongshukickCtrol.isRoll), nameof(ItemControl.speed)]),
        (typeof(MoveObstacleCtrol), [nameof(ItemControl.distance), nameof(ItemControl.speed)]),
        (typeof(TigerControl), [nameof(ItemControl.distance), nameof(ItemControl.speed)]),
        (typeof(TigerControl1), [nameof(ItemControl.distance), nameof(ItemControl.speed)]),
        (typeof(GunMuControll), [nameof(ItemControl.distance), nameof(GunMuControll.animName), nameof(ItemControl.speed)]),
    ];

    /// <summary>The two parts of a swinging monkey, which may stand anywhere below the placeholder.</summary>
    static readonly (Type Controller, string[] Fields)[] MonkeyParts =
    [
        (typeof(MonkeyJump), [nameof(MonkeyJump.forwardSpeed), nameof(MonkeyJump.gravity), nameof(MonkeyJump.upSpeed)]),
        (typeof(StartMonkeyJump), [nameof(StartMonkeyJump.gravity), nameof(StartMonkeyJump.upSpeed)]),
    ];

    /// <param name="isMole">Whether the model carries both the walker's and the kicker's controller, and keeps only the placeholder's.</param>
    /// <returns>False, after a log line, where the model lacks a controller or a box that the placeholder has.</returns>
    public static bool Carry(SceneObject placeholder, SceneObject model, bool isMole)
    {
        var candidates = isMole ? Hazards[..2] : Hazards;
        foreach (var (controller, fields) in candidates)
        {
            if (On(placeholder, controller) is not { } source) continue;
            if (isMole) On(model, candidates.First(other => other.Controller != controller).Controller)?.DestroyNow();
            return Copy(source, On(model, controller), fields);
        }
        return isMole || Below(placeholder, typeof(MonkeyJump)) is null
            || MonkeyParts.All(part => Below(placeholder, part.Controller) is not { } source || Copy(source, Below(model, part.Controller), part.Fields));
    }

    static bool Copy(Component source, Component? target, string[] fields)
    {
        var box = source.Owner.Get<BoxCollider>();
        var targetBox = target?.Owner.Get<BoxCollider>();
        if (target is null || box is not null && targetBox is null)
        {
            EngineLog.Error($"{source.Owner}: the new model has no {(target is null ? source.GetType().Name : nameof(BoxCollider))}");
            return false;
        }
        foreach (var field in fields.Select(name => source.GetType().GetField(name)!)) field.SetValue(target, field.GetValue(source));
        if (box is null) EngineLog.Info(source.Owner.Name + "碰撞盒没找到！");
        else
        {
            targetBox!.IsTrigger = box.IsTrigger;
            targetBox.Centre = box.Centre;
            targetBox.Size = box.Size;
        }
        return true;
    }

    static Component? On(SceneObject at, Type controller) => at.Components.FirstOrDefault(controller.IsInstanceOfType);

    static Component? Below(SceneObject at, Type controller) => at.GetAllBelow<Component>(inactiveToo: true).Find(controller.IsInstanceOfType);
}
