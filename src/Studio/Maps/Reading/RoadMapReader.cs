/*
 * Turns the text of a map into a RoadMap, line by line. The legend is read first, since headings
 * and rows are checked against it. Each line then goes by its form to a heading, a thing, a row or
 * an opening word. A heading opens a stretch and later rows join the last one, so the order of
 * lines decides where everything lies. Mistakes are collected while reading goes on, and thrown
 * together before the map is made.
 */
using System.Globalization;
using Scamper.Game.Spawning;

namespace Scamper.Studio.Maps;

/// <summary>Reads a map. Its first lines say something of the whole piece; then come headings, which begin with "==", each with its rows.</summary>
public sealed class RoadMapReader
{
    readonly string name;
    readonly Legend legend;
    readonly Mistakes mistakes;
    readonly List<Stretch> stretches = [];
    readonly List<RoadThing> things = [];
    float speed, origin, air = FlyerItem.Speed * FlyerItem.Speed / FlyerItem.Gravity;
    /// <summary>
    /// laneFields is 0 until the first row with lanes sets it for the whole map.
    /// </summary>
    int laneFields, standing;
    int? id;
    float? fork;

    RoadMapReader(string file)
    {
        name = Path.GetFileNameWithoutExtension(file);
        // Throws if the legend has mistakes, so those are reported alone, before the map is read.
        legend = Legend.Read(LegendOf(file));
        mistakes = new(file);
    }

    /// <exception cref="FormatException">The map has mistakes, or its legend has.</exception>
    public static RoadMap Read(string file)
    {
        var reader = new RoadMapReader(file);
        foreach (var (number, line) in MapLine.Of(file)) reader.Read(number, line);
        if (reader.stretches.Sum(stretch => stretch.Rows.Count) == 0) reader.mistakes.Add(1, "the map has no road");
        if (reader.speed <= 0) reader.mistakes.Add(1, "a line \"speed 100\" must say how fast the road is run");
        reader.mistakes.Report();
        return new(reader.name, reader.speed, reader.origin, reader.legend, reader.stretches)
        {
            Things = reader.things, NodeId = reader.id, StandingPlan = reader.standing, Air = reader.air, ForkAt = reader.fork,
        };
    }

    public static string LegendOf(string file) => Path.Combine(Path.GetDirectoryName(file)!, "legend.txt");

    void Read(int number, string line)
    {
        // The order of tests counts: a line beginning with '>' is a thing even if it has upright
        // lines in it. After the first heading, whatever fits no form is taken for a broken row,
        // so a late "speed 100" is a mistake.
        if (line.StartsWith("==", StringComparison.Ordinal)) ReadHeading(number, line[2..]);
        else if (line.StartsWith('>')) ReadThing(number, line[1..]);
        else if (line.Contains('|')) ReadRow(number, line);
        else if (stretches.Count > 0) mistakes.Add(number, "a row has the road between two upright lines: \"tt|...|tt\"");
        else if (WordAndNumber(line) is not var (word, amount) || !ReadWord(word, amount))
            mistakes.Add(number, "before the first heading there can only be speed, origin, id, standing and air, each with a number");
    }

    /// <summary>How far the rows read so far reach.</summary>
    float Along => stretches.Sum(stretch => stretch.Length);

    void ReadThing(int number, string text)
    {
        try
        {
            things.Add(RoadThing.Parse(text, number, Along));
        }
        catch (FormatException mistake)
        {
            mistakes.Add(number, mistake.Message);
        }
    }

    /// <summary>
    /// Takes exactly one space: "left 30" gives (left, 30), but two spaces between them make three
    /// parts and so null.
    /// </summary>
    static (string Word, float Number)? WordAndNumber(string text) =>
        text.Split(' ') is [var word, var value] && float.TryParse(value, CultureInfo.InvariantCulture, out var number) ? (word, number) : null;

    bool ReadWord(string word, float value)
    {
        switch (word)
        {
            case "speed": speed = value; return true;
            case "origin": origin = value; return true;
            case "id": id = (int)value; return true;
            case "standing": standing = (int)value; return true;
            case "air": air = value; return true;
            default: return false;
        }
    }

    /// <summary>Surface, land and place go on until another heading changes them; bends and slopes do not.</summary>
    void ReadHeading(int number, string text)
    {
        var (surface, land, place) = stretches is [.., var last] ? (last.Surface, last.Land, last.Place) : ("", "", "");
        float turn = 0, rise = 0;
        // Surfaces and lands are tried before the legend's words, so a name that is also a section
        // of the legend sets the surface or land, not the place.
        foreach (var phrase in text.Split(',', StringSplitOptions.TrimEntries | StringSplitOptions.RemoveEmptyEntries))
            if (RoadWords.Surfaces.ContainsKey(phrase)) surface = phrase;
            else if (RoadWords.Lands.ContainsKey(phrase)) land = phrase;
            else if (phrase == Fork.Word) fork = Along;
            else if (legend.Obstacles.ContainsKey(phrase)) place = phrase;
            else if (WordAndNumber(phrase) is var (way, amount))
                switch (way)
                {
                    case "left": turn = -amount; break;
                    case "right": turn = amount; break;
                    case "up": rise = amount; break;
                    case "down": rise = -amount; break;
                    default: Complain(phrase); break;
                }
            else Complain(phrase);
        if (surface.Length == 0 || land.Length == 0)
            mistakes.Add(number, "the first heading must name the road and the land, such as \"== sand, meadow\"");
        else if (RoadSegment.IsFor(name) && RoadWords.Lands[land] is { Water: not 0 } or { HasFloor: false })
            mistakes.Add(number, $"the land of scene {RoadSegment.Scene} cannot be \"{land}\"");
        else if (RoadSegment.IsFor(name) && RoadWords.Surfaces[surface].Floor is not null)
            mistakes.Add(number, $"roads of scene {RoadSegment.Scene} cannot be \"{surface}\"");
        else if (!RoadSegment.IsFor(name) && surface is RoadWords.River or RoadWords.Pipes)
            mistakes.Add(number, $"only roads of scene {RoadSegment.Scene} can be {surface}");
        // Holds for the heading that has just set the fork, and for another that follows without
        // rows between. Checked before this stretch is added, so that its own bend does not count
        // as one before the fork.
        if (fork == Along && (turn >= 0 || RoadSegment.IsFor(name) || stretches.Exists(before => before.Turn != 0)))
            mistakes.Add(number, "a fork bends left, after a straight beginning of a template road");
        // Added even after a mistake, so that the rows below have a stretch to go to.
        stretches.Add(new(surface, land, place, turn, rise));

        void Complain(string phrase)
        {
            var words = RoadWords.Surfaces.Keys.Concat(RoadWords.Lands.Keys).Union(legend.Obstacles.Keys.Where(word => word.Length > 0));
            mistakes.Add(number, $"\"{phrase}\" means nothing here. There are {string.Join(", ", words)}, and left, right, up and down with a number");
        }
    }

    void ReadRow(int number, string line)
    {
        var fields = line.Split('|');
        if (stretches.Count == 0)
        {
            mistakes.Add(number, "the first row needs a heading above it, such as \"== sand, meadow\"");
            // Leaves here because the row would have no last stretch to join.
            return;
        }
        if (fields.Length < 3) mistakes.Add(number, "the road stands between two upright lines");
        // The left side is turned round so that on both sides the first letter is next to the
        // road: "ab|...|cd" gives "ba" and "cd".
        var (left, lanes, right) = (string.Concat(fields[0].Reverse()), fields[1..^1], fields[^1]);
        // For "|...|x..||...|..x|" the empty field is at 2, so two fields go to each road.
        string[] beside = [];
        // Two upright lines, one after the other, stand between two roads.
        if (Array.IndexOf(lanes, "") is > 0 and var gap) (lanes, beside) = (lanes[..gap], lanes[(gap + 1)..]);
        if (beside.Length > 0 && !RoadSegment.IsFor(name)) mistakes.Add(number, $"only roads of scene {RoadSegment.Scene} can have a second one beside them");
        if (laneFields == 0) laneFields = lanes.Length;
        foreach (var road in (string[][])(beside.Length == 0 ? [lanes] : [lanes, beside])) CheckLanes(number, road);
        foreach (var letter in left + right)
            if (letter is not (' ' or '.') && !legend.Decorations.ContainsKey(letter)) mistakes.Add(number, $"the legend has no '{letter}' beside the road");
        // Only the first field of the main road can hold things. Along still ends before this row,
        // so the row must be added afterwards; letters 0 to 2 become lanes -1 to 1.
        foreach (var (lane, letter) in (lanes.FirstOrDefault() ?? "").Index())
            if (legend.Things.TryGetValue(letter, out var thing)) things.Add(new(thing, number, Along + MapRow.Length / 2) { Lane = lane - 1 });
        stretches[^1].Rows.Add(new(number, left, lanes, beside, right));
    }

    void CheckLanes(int number, string[] lanes)
    {
        if (lanes.Length != laneFields) mistakes.Add(number, $"there are {lanes.Length} fields of lanes here, and {laneFields} in the first row");
        foreach (var (place, lane) in lanes.Index())
            if (lane.Length != 3) mistakes.Add(number, $"\"{lane}\" should be three letters, one for each lane");
            else foreach (var letter in lane) CheckLane(number, letter, isCoins: place == 0);
    }

    void CheckLane(int number, char letter, bool isCoins)
    {
        if (letter == '.') return;
        if (isCoins && !CoinRows.IsCoins(letter) && !legend.Things.ContainsKey(letter))
            mistakes.Add(number, $"the first lanes are for coins, 'o', 'O' and 'A', and for what the legend has among them, not '{letter}'");
        // A letter must stand in the general list even if a land, surface or place has its own
        // meaning for it, because Legend.ObstaclesOn falls back on that list.
        if (!isCoins && !legend.Obstacles[""].ContainsKey(letter)) mistakes.Add(number, $"the legend has no '{letter}' on the road");
    }
}
