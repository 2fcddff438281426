using Scamper.Game.App;

namespace Scamper.Game.Activities;

/// <summary>What the party's token is called, and what it looks like.</summary>
public readonly record struct PartyToken(string Name, string Sprite)
{
    public static PartyToken InSeason => DataController.instance switch
    {
        { isOpenWinterParty: true, isOpenNewYearParty: true } => new("新年金猪", "GoldenPig"),
        { isOpenWinterParty: true } => new("圣诞雪人", "Snowman"),
        _ => new("冰淇淋", "IceCream"),
    };
}
