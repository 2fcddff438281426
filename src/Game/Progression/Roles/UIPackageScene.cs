using Scamper.Game.UIKit;

namespace Scamper.Game.Progression;

/// <summary>A small stage with one role, which the subscription panel shows inside its frame. The stage stands on the canvas.</summary>
public sealed class UIPackageScene : Component
{
    /// <summary>The captain, and the clip of his act.</summary>
    const int Role = 105;
    const string Act = "Idle6";

    static UIPackageScene? instance;

    /// <summary>The role's parent, and the role's pose below it.</summary>
    public SceneObject par = null!;
    public Vector3 PlayerPos, playerScale = Vector3.One, playerQua;

    SceneObject? rolemodel;

    /// <summary>The stage is made when it is first needed. The TV edition has none.</summary>
    public static UIPackageScene? Instance =>
        instance ??= GameHelper.IsIptv ? null : Content.Load<Template>("UI/currentUI/UIPackageScene")?.Copy().Get<UIPackageScene>();

    public void Show()
    {
        rolemodel?.Get<RoleModelAnimationControl>()?.ShowObjects();
        Owner.Active = true;
    }

    public void Hides() => Owner.Active = false;

    protected override void OnEnabled()
    {
        if ((rolemodel ??= LoadRole())?.Get<ClipPlayer>() is not { } clips) return;
        clips.Stop();
        clips.Play(Act);
        clips.PlayQueued("Idle");
    }

    SceneObject? LoadRole()
    {
        if (GameModelHelper.MakeModel(ItemID.Role1, Role) is not { } model) return null;
        model.Parent = par;
        model.LocalPosition = PlayerPos;
        model.LocalScale = playerScale;
        model.LocalAngles = playerQua;
        GameHelper.GameHelperSetLayer(model, Layers.Find("UIPackage"));
        return model;
    }
}
