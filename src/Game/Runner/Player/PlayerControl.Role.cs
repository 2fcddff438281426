using Scamper.Game.Bridge;
using Scamper.Game.MapFlow;
using Scamper.Game.Progression;
using Scamper.Game.UIKit;

namespace Scamper.Game.Runner;

/// <summary>The runner's role model, and its shoes.</summary>
public sealed partial class PlayerControl
{
    const string RoleModels = "Player/GameModel/Player_";

    /// <summary>The fallback for a role without a model.</summary>
    const int FirstModel = 1;

    /// <summary>The models of the antagonists.</summary>
    const int Tinker = 6, Sawrick = 9;

    readonly ShoeEffects shoeEffects = new();

    /// <summary>The role's model.</summary>
    public SceneObject? role { get; private set; }
    public ModelControl? modeCtrl { get; private set; }

    // Models are counted from 1, the roles of the meta-game from 0.
    static int ModelNumber => MobbleGameManager.Meta?.GetRoleId() + 1 ?? AssetManager.self?.roleId ?? FirstModel;

    /// <summary>Whether the role is one of the antagonists. They have voices of their own, and are not chased.</summary>
    public bool IsRoleQorv() =>
        GameHelper.isGame && RoleManager.instance is { RoleCount: > 0 } roles ? !roles.isMobble(ModelNumber - 1) : ModelNumber is Tinker or Sawrick;

    /// <summary>Replaces the role's model by the given one, or else by that of the chosen role.</summary>
    public void createRole(SceneObject? newModel)
    {
        role?.Destroy();
        var game = MobbleGameManager.Meta;
        role = newModel ?? (game is null ? CopyModel(ModelNumber) : game.CreateRole()) ?? CopyModel(FirstModel);
        modeCtrl = null;
        if (!role.Alive()) return;
        role.AttachTo(Owner);
        role.Active = true;
        Footballer.BallPoint = CommonTools.FindChildByName(role, "ball");
        modeCtrl = role.Add<ModelControl>();
        if (game is not null) SetShoes(role, game.IsShoesUnlock());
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
        if (MobbleGameManager.Meta is not { } game) return;
        game.SetShoesShowAndHide(obj, isUnlock);
        shoeEffects.Show(game, Owner, isUnlock);
    }

    /// <summary>Called when the runner picks up the shoes that he lacked.</summary>
    public void SetShoesShowToHide()
    {
        if (MobbleGameManager.Meta is not { } game || role is null) return;
        game.GetShoesShowTip();
        SetShoes(role, true);
        game.SetShoesInGameId();
    }
}
