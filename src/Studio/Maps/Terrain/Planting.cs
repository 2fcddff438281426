using System.Globalization;
using System.Text;
using System.Xml.Linq;
using Scamper.Game.Spawning;

namespace Scamper.Studio.Maps;

/// <summary>Puts what a map has beside the road into its places: each letter is a square, as long as wide.</summary>
sealed class Planting
{
    /// <summary>How far what grows can stand from the middle of its square, both ways together.</summary>
    const float Freedom = MapRow.Length * 0.6f;

    readonly RandomGenerator chance = new();
    readonly SortedDictionary<string, StringBuilder> still = new(StringComparer.Ordinal);
    readonly RoadMap map;
    readonly LaidRoad road;

    public Planting(RoadMap map, LaidRoad road)
    {
        (this.map, this.road) = (map, road);
        chance.Init(map.Seed);
        foreach (var (row, start) in map.Rows)
        {
            Plant(row.Left, start, -1, 0);
            Plant(row.Right, start, 1, row.Beside.Length > 0 ? SideRoad.Aside : 0);
        }
    }

    /// <summary>What moves: it comes from the pool while the runner is near.</summary>
    public List<BuildInfo> Lively { get; } = [];

    /// <summary>Every decoration with its place.</summary>
    public List<Planted> All { get; } = [];

    /// <summary>All that stands still, as one component: the decorations, and the models that are baked for this road alone.</summary>
    public XElement Still => new(nameof(ModelField), still.SelectMany(Stands), RoadBaking.OwnModels(map).Select(model => new XElement(
        nameof(ModelField.Models), new XAttribute(nameof(ModelStand.Model), model), new XAttribute(nameof(ModelStand.At), "0 0 0 0 1"))));

    /// <param name="beyond">What lies between the road and the first letter.</param>
    void Plant(string letters, float start, int side, float beyond)
    {
        foreach (var (square, letter) in letters.Index())
            if (map.Legend.Decorations.TryGetValue(letter, out var decoration))
                Plant(decoration, start, side * (RoadShape.HalfWidth + beyond + (square + 0.5f) * MapRow.Length), side);
    }

    void Plant(Decoration decoration, float start, float aside, int side)
    {
        var name = decoration.Names[(int)(chance.value * decoration.Names.Length * 0.9999f)];
        var (along, turn, size) = (start + MapRow.Length / 2, side * -90f, 1f);
        switch (decoration.Stance)
        {
            case Stance.Grows:
                along += (chance.value - 0.5f) * Freedom;
                aside += (chance.value - 0.5f) * Freedom;
                turn = chance.value * 360;
                size = 0.85f + chance.value * 0.35f;
                break;
            case Stance.FacesTheRunner: turn *= 1.5f; break;
            case Stance.OnTheEdge: aside = side * (RoadShape.HalfWidth - 0.5f); break;
            case Stance.AcrossTheRoad:
                aside = 0;
                turn = 180;
                break;
        }
        var middle = map.PoseAt(along);
        var place = middle.Beside(aside);
        place.Y = road.SurfaceAt(place, along);
        All.Add(new(name, new(aside, place.Y - middle.Position.Y, along), turn, size));
        Stand(name, new(place, turn + middle.Yaw), size);
        if (along > map.ForkAt) Stand(name, Fork.Mirrored(new(place, turn + middle.Yaw)), size);
    }

    void Stand(string name, RoadPose pose, float size)
    {
        var (place, turn) = (pose.Position, (pose.Yaw + 720) % 360);
        if (StillDecoration.Read(name) is null)
            Lively.Add(new() { buildName = name, localPos = place, localRot = new(0, turn, 0), localScale = new(size) });
        else
        {
            if (!still.TryGetValue(name, out var places)) still[name] = places = new();
            places.Append(CultureInfo.InvariantCulture, $"{place.X:0.#} {place.Y:0.##} {place.Z:0.#} {turn:0} {size:0.##}  ");
        }
    }

    static IEnumerable<XElement> Stands(KeyValuePair<string, StringBuilder> each)
    {
        var plain = StillDecoration.Read(each.Key)!;
        return plain.Views.Select((view, i) => new XElement(
            nameof(ModelField.Models),
            view.Attributes(),
            new XAttribute(nameof(ModelStand.Shadow), i == 0 ? plain.Shadow : "0"),
            new XAttribute(nameof(ModelStand.At), each.Value.ToString().TrimEnd())));
    }
}

/// <summary>A decoration as the map places it.</summary>
/// <param name="Place">Right of the road's middle, above it, and along it.</param>
/// <param name="Turn">Degrees from the road's heading.</param>
readonly record struct Planted(string Name, Vector3 Place, float Turn, float Size);
