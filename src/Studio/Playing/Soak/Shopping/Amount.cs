using System.Text.RegularExpressions;
using Scamper.Game.UIKit;

namespace Scamper.Studio.Playing;

/// <summary>So many of an item, by its name, or so many yuan.</summary>
readonly record struct Amount(string What, int Count)
{
    const string Yuan = "元";

    public bool IsMoney => What == Yuan;

    public bool IsCurrency => IsMoney || What == NameOf(ItemID.Coin) || What == NameOf(ItemID.Diamond);

    /// <summary>Whether one is all that a player can have.</summary>
    public bool IsUnique => Item?.tag is TagString.Role or TagString.Pet or TagString.Shoes;

    /// <summary>Null for money.</summary>
    public Item? Item
    {
        get
        {
            var name = What;
            return Goods.FirstOrDefault(item => item.name == name);
        }
    }

    /// <summary>Matches one amount: an icon or a name with its number after or before it, or yuan. Of "4/80" only the 80 counts.</summary>
    public static string Pattern => $@"(?:\[(?:{Names})\] ?[xX×+]?(?:\d+/)?\d+|(?:{Names}) ?[xX×：] ?\d+|\d+个?(?:{Names})|\d+ ?{Yuan}|¥\d+)";

    /// <summary>The items that a purchase can bring. A pack brings others, and a revive is used at once.</summary>
    public static IEnumerable<Item> Goods => ItemManager.instance!.getItems().Values
        .Where(item => item.tag != TagString.Gift && (ItemID)item.itemId is not (ItemID.Resurrect or ItemID.ResurrectionTicket));

    /// <summary>Longer names first, since some contain others.</summary>
    static string Names => string.Join('|', Goods.Select(item => item.name).Distinct().OrderByDescending(name => name.Length));

    public static string NameOf(ItemID item) => ItemManager.instance!.GetItem(item).name;

    public static IEnumerable<Amount> AllIn(string words) => Regex.Matches(words, Pattern).Select(match => Read(match.Value));

    /// <summary>One of each item whose icon a text shows, or if it shows none, of each role, pet and pair of shoes that it names.</summary>
    public static IEnumerable<Amount> ThingsIn(string words)
    {
        // An icon behind "3/8" counts what is being collected.
        var icons = Regex.Matches(words, $@"(?<!/\d+ )\[(?<name>{Names})\]").Select(match => match.Groups["name"].Value).ToList();
        var things = icons.Count > 0 ? icons : Regex.Matches(words, Names).Select(match => match.Value);
        return things.Select(name => new Amount(name, 1)).Where(thing => icons.Count > 0 ? !thing.IsCurrency : thing.IsUnique);
    }

    static Amount Read(string words)
    {
        var number = Regex.Matches(words, @"\d+")[^1].Value;
        return new(words[0] == '¥' ? Yuan : Regex.Match(words, $"{Names}|{Yuan}").Value, int.Parse(number));
    }

    public override string ToString() => $"{Count}{What}";
}
