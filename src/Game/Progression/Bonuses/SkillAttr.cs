namespace Scamper.Game.Progression;

/// <summary>A row of "SkillConfig". A skill's id is its position; what it does is decided where that id is tested.</summary>
public sealed class SkillAttr
{
    public int id, type;
    public string describe = "";
}
