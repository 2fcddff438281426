namespace Scamper.Game.Progression;

/// <summary>Another pet, or none (-1), now runs along.</summary>
public sealed class OnPetEquipChangeEvent() : GameEvent(EVT_TAG)
{
    public const string EVT_TAG = "OnPetEquipChangeEvent";

    public int curPetId = -1, prePetId = -1;
}
