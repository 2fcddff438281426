/*
 * Turns the letters beside a map's road into XML elements for a road template. Plant() walks the
 * rows, and its private overloads give each letter a name, a place on the ground, a turn and a
 * size. Decorations that StillDecoration can read are gathered as text by name and come first, in
 * one element; the others follow, one element each. Both collections are filled during the walk
 * and never emptied, so an instance serves one enumeration.
 */
using System.Globalization;
using System.Text;
using System.Xml.Linq;
using Scamper.Game;

namespace Scamper.Studio.Maps;

/// <summary>Puts what a map has beside the road into its places: each letter is a square, as long as wide.</summary>
sealed class Planting(RoadMap map, LaidRoad road)
{
    readonly RandomGenerator chance = new();
    readonly SortedDictionary<string, StringBuilder> still = new(StringComparer.Ordinal);
    readonly List<XElement> lively = [];

    public IEnumerable<XElement> Plant()
    {
        // The same map always grows the same wood.
        chance.Init(map.Scene * 1000 + map.Id + 1);
        foreach (var (row, start) in map.Rows)
        {
            Plant(row.Left, start, -1);
            Plant(row.Right, start, 1);
        }
        if (still.Count > 0) yield return new("Object", new XAttribute("name", "Land"), new XElement(nameof(ModelField), still.Select(Stand)));
        foreach (var element in lively) yield return element;
    }

    void Plant(string letters, float start, int side)
    {
        // Square 0 is next to the road: on the left, where side is -1, its middle lies at
        // -(HalfWidth + half a row's length).
        foreach (var (square, letter) in letters.Index())
            if (map.Legend.Decorations.TryGetValue(letter, out var decoration))
                Plant(decoration, start, side * (RoadShape.HalfWidth + (square + 0.5f) * MapRow.Length), side);
    }

    void Plant(Decoration decoration, float start, float aside, int side)
    {
        // The factor keeps the index in range even if chance gives 1: of 3 names, 2.9997 is cut to
        // 2.
        var name = decoration.Names[(int)(chance.value * decoration.Names.Length * 0.9999f)];
        var (way, turn, size) = (new Vector2(aside, start + MapRow.Length / 2), side * -90f, 1f);
        if (!decoration.IsBuilt)
        {
            // Shifts by up to 0.3 of a square each way. Each draw moves the sequence on, so adding
            // or reordering draws changes what is planted later.
            way += new Vector2(chance.value - 0.5f, chance.value - 0.5f) * (MapRow.Length * 0.6f);
            (turn, size) = (chance.value * 360, 0.85f + chance.value * 0.35f);
        }
        var middle = map.PoseAt(way.Y);
        var place = middle.Position + Maths.Euler(0, middle.Yaw, 0).Turn(Maths.Right) * way.X;
        place.Y = road.HeightAt(place);
        if (decoration.IsBuilt) turn += middle.Yaw;
        if (StillDecoration.Read(name) is null)
            lively.Add(new("Template", new XAttribute("path", $"{StillDecoration.Folder}/{name}"), RoadTemplate.Position(place), RoadTemplate.Angles(turn)));
        else
        {
            if (!still.TryGetValue(name, out var places)) still[name] = places = new();
            places.Append(CultureInfo.InvariantCulture, $"{place.X:0.#} {place.Y:0.##} {place.Z:0.#} {turn:0} {size:0.##}  ");
        }
    }

    static XElement Stand(KeyValuePair<string, StringBuilder> each)
    {
        var plain = StillDecoration.Read(each.Key)!;
        return new(
            nameof(ModelField.Models),
            new XAttribute(nameof(ModelStand.Model), plain.Model),
            new XAttribute(nameof(ModelStand.Shadow), plain.Shadow),
            new XAttribute(nameof(ModelStand.At), each.Value.ToString().TrimEnd()));
    }
}
