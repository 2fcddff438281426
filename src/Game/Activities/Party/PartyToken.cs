using Scamper.Game.App;

namespace Scamper.Game.Activities;

/// <summary>What the party's token is called, and what it looks like.</summary>
public readonly record struct PartyToken(string Name, string Sprite)
{
    /// <summary>The token of the party that is open or was open last.</summary>
    public static PartyToken Latest => PartyWindows.Latest switch
    {
        { NewYear: true } => new("新年金猪", "GoldenPig"),
        { Winter: true } => new("圣诞雪人", "Snowman"),
        _ => new("冰淇淋", "IceCream"),
    };
}
