using Scamper.Game.Bridge;

namespace Scamper.Game.Runner;

/// <summary>The effects of the running shoes: one for each role that has run, of which at most the present role's shows.</summary>
sealed class ShoeEffects
{
    readonly Dictionary<int, SceneObject> tempShoesEffect = [];

    public void Show(MobbleGameInf game, SceneObject runner, bool show)
    {
        foreach (var other in tempShoesEffect.Values) other.Active = false;
        var roleId = game.GetRoleId();
        if (!tempShoesEffect.TryGetValue(roleId, out var effect))
        {
            if (game.GenerateShoeEffect() is not { } made) return;
            tempShoesEffect[roleId] = effect = made;
            effect.AttachTo(runner);
        }
        effect.Active = show;
    }
}
