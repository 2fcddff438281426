namespace Scamper.Game.Progression;

/// <summary>A row of "FightValueConfig": the power rating of a role or a pet.</summary>
public sealed class FightValueData
{
    public int itemid;
    public string name = "";
    public int baseCombatValue, addLevelValue;
}
