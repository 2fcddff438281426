using Scamper.Game.Bridge;
using Scamper.Game.MapFlow;

namespace Scamper.Game.Spawning;

/// <summary>Things that a road can have beside its coins.</summary>
public sealed partial class ObjectUtil
{
    static readonly string[] skillTags = ["magnet", "invincible"];

    /// <summary>Holds the places where a power-up can lie.</summary>
    public SceneObject? skill;

    SceneObject[] item_pos = [];

    public void ShowSkill(bool show)
    {
        if (!show || item_pos.Length == 0 || MobbleGameManager.Meta?.GetSkill(Dice.Pick(skillTags)) is not { } item) return;
        var place = Dice.Pick(item_pos);
        item.SetPose(place.Position, place.Rotation);
        item.Active = true;
        borrowedItems.Add(SpawnManager.Instance!.LeaseOf(item));
    }

    /// <summary>Puts a piece of a puzzle high above the beginning of the road.</summary>
    public void ShowPuzzle()
    {
        if (MobbleGameManager.Meta?.IsCreatePuzzle() == true && Owner.Get<MapNode>()?.StartPoint is { } start)
            Lay(AssetManager.self!.CreatePuzzle(), null, start.Position + start.Up * 10);
    }
}
