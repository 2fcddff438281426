using Scamper.Game.Bridge;

namespace Scamper.Game.Runner;

/// <summary>The revives that the pet and some roles grant, each once in a run.</summary>
sealed class BonusRevives
{
    int petReviveNum, roleReviveNum;

    public bool HasAny => HasPetRevive || HasRoleRevive;

    bool HasPetRevive => petReviveNum == 0 && MobbleGameManager.Meta?.IsSurrection() == true;

    bool HasRoleRevive => roleReviveNum == 0 && MobbleGameManager.Meta?.GetRoleId() is 6 or 7 or 8;

    /// <summary>Uses up the pet's revive, or else the role's. False if none is left.</summary>
    public bool TryUse()
    {
        if (HasPetRevive) petReviveNum++;
        else if (HasRoleRevive) roleReviveNum++;
        else return false;
        return true;
    }

    public void Reset() => (petReviveNum, roleReviveNum) = (0, 0);
}
