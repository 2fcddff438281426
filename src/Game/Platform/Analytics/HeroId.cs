using static Scamper.Game.Core.GameDataManager;

namespace Scamper.Game.Platform;

/// <summary>The text by which an analytics record names what the player runs with, or what he is buying.</summary>
static class HeroId
{
    /// <summary>Role, pet, weapon and mount, each with its level, and the game mode.</summary>
    public static string InRun()
    {
        var role = getCurrentRoleId();
        if (role <= 0) Log.w("roleId < 0 ? " + role);
        var mount = getCurrentRiderId() <= 0 && getCurrentSnowboardId() > 0 ? getCurrentSnowboardId() : getCurrentRiderId();
        return $"{WithLevel(role)}_{WithLevel(getCurrentPetId())}_{WithLevel(getVali(G_DataType.Weapon_Id))}_{WithLevel(mount)}_{GetCurrentGameMode()}";
    }

    public static string Of(PayLogInfo intent) => $"{intent.type}_{intent.itemId}_{intent.level}_0_0_{GetCurrentGameMode()}";

    static string WithLevel(int itemId) => $"{itemId}_{(itemId > 0 ? Inventory.LevelOf((ItemID)itemId) : -1)}";
}
