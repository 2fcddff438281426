using Scamper.Game.Bridge;
using Scamper.Game.MapFlow;
using Scamper.Game.Progression;
using Scamper.Game.UIKit;

namespace Scamper.Game.Runner;

/// <summary>The runner's role model and shoes.</summary>
public sealed partial class PlayerControl
{
    const string RoleModels = "Player/GameModel/Player_";

    /// <summary>The fallback for a role without a model.</summary>
    const int FirstModel = 1;

    /// <summary>The models of those who usually chase.</summary>
    const int Tinker = 6, Sawrick = 9;

    readonly Dictionary<int, SceneObject> tempShoesEffect = [];

    /// <summary>The role's model.</summary>
    public SceneObject? role { get; private set; }
    public ModelControl? modeCtrl { get; private set; }

    // Models are counted from 1, the roles of the meta-game from 0.
    static int ModelNumber => MobbleGameManager.getInstance().mInf?.GetRoleId() + 1 ?? AssetManager.self?.roleId ?? FirstModel;

    /// <summary>Whether the role is one of the antagonists. They have voices of their own, and are not chased.</summary>
    public bool IsRoleQorv() =>
        GameHelper.isGame && RoleManager.instance is { RoleCount: > 0 } roles ? !roles.isMobble(ModelNumber - 1) : ModelNumber is Tinker or Sawrick;

    /// <summary>Puts a model in the place of the present one: this one, or that of the chosen role.</summary>
    public void createRole(SceneObject? newModel)
    {
        role?.Destroy();
        role = newModel ?? (MobbleGameManager.getInstance().mInf is { } game ? game.CreateRole() : CopyModel(ModelNumber)) ?? CopyModel(FirstModel);
        modeCtrl = null;
        if (!role.Alive()) return;
        role.AttachTo(Owner);
        role.Active = true;
        ballPoint = CommonTools.FindChildByName(role, "ball");
        modeCtrl = role.Add<ModelControl>();
        if (MobbleGameManager.getInstance().mInf is { } screens) SetShoes(role, screens.IsShoesUnlock());
    }

    static SceneObject? CopyModel(int number)
    {
        if (Content.Load<Template>(RoleModels + number)?.Copy() is not { } model) return null;
        model.Name = "PlayerModel";
        model.Send("Init");
        return model;
    }

    /// <summary>Shows the shoes of the role or hides them, together with the effect that they have.</summary>
    public void SetShoes(SceneObject obj, bool isUnlock)
    {
        if (MobbleGameManager.getInstance().mInf is not { } screens) return;
        screens.SetShoesShowAndHide(obj, isUnlock);
        foreach (var other in tempShoesEffect.Values) other.Active = false;
        var key = screens.GetRoleId();
        if (!tempShoesEffect.TryGetValue(key, out var effect))
        {
            if (screens.GenerateShoeEffect() is not { } made) return;
            tempShoesEffect[key] = effect = made;
            effect.AttachTo(Owner);
        }
        effect.Active = isUnlock;
    }

    /// <summary>Called when the runner picks up the shoes that he lacked.</summary>
    public void SetShoesShowToHide()
    {
        if (MobbleGameManager.getInstance().mInf is not { } screens || role is null) return;
        screens.GetShoesShowTip();
        SetShoes(role, true);
        screens.SetShoesInGameId();
    }
}
