/*
 * Pairs each component that begins a state on a road with a later one that ends it, and checks the
 * stretch between them where that matters. Run picks where a thing's components come from: its own
 * prototype for road segments, the road's template for other maps. Check lists them in the order
 * of the map's things and asks EndOf what each one begins and how to recognise its end. Water and
 * rainbows are checked apart from these pairs.
 */
using Scamper.Game.Bridge;
using Scamper.Game.MapFlow;
using Scamper.Game.Runner;
using Scamper.Game.Spawning;
using Scamper.Studio.Maps;

namespace Scamper.Studio;

/// <summary>Checks that whatever a road begins, it also ends: a revive or a flyer goes on at the next road, and nothing ends by itself.</summary>
public static class StretchCheck
{
    /// <summary>The shortest seal's ride that is enjoyed, and how far water must be free, since a revive puts a swimmer back there.</summary>
    const float ShortestSealRide = 2400, HarmlessWater = 250;

    public static void Run(IEnumerable<RoadMap> maps)
    {
        foreach (var map in maps)
            if (RoadSegment.IsFor(map)) Check(map, thing => thing.Prototype);
            else if (Content.Load<Template>(RoadTemplate.PathOf(map)) is { } road) Check(map, thing => road.Prototype.FindPath(thing.ObjectName));
    }

    static void Check(RoadMap map, Func<RoadThing, SceneObject?> find)
    {
        // The order of this list decides what counts as later, also among the components of one
        // thing. A thing that can't be found adds nothing.
        List<(RoadThing Thing, Component Part)> parts =
            [.. from thing in map.Things from part in find(thing)?.GetAllBelow<Component>(inactiveToo: true) ?? [] select (thing, part)];
        foreach (var (index, (thing, part)) in parts.Index())
        {
            if (EndOf(part) is not var (name, isEnd)) continue;
            // The search starts after the component itself and takes the first match. Ends are not
            // used up, so one can serve several starts. The checks of length and way below need an
            // end, and so are skipped without one. A seal's ride from 1000 to 3300 is 2300 long
            // and is reported.
            if (parts.Skip(index + 1).FirstOrDefault(later => isEnd(later.Part)).Thing is not { } end) Complain(map, thing.Line, $"{name} that has no end");
            else if (part is TitanItem) CheckGiantsWay(map, thing, end.Along);
            else if (part is TigerDriveItem { type: TigerDriveItem.DriveAnimalType.骑海豹 } && end.Along - thing.Along < ShortestSealRide)
                Complain(map, thing.Line, $"a seal's ride of less than {ShortestSealRide} units");
        }
        foreach (var (start, end) in map.Where(land => land.IsSwum))
        {
            // Water that starts at 1000 must be free of harmful obstacles from 1000 up to, but not
            // including, 1250.
            CheckFree(map, start, start + HarmlessWater, "is in the way of a swimmer who was revived");
            if (end >= map.Length) Complain(map, map.LineAt(start), "water that has no end");
            // A bend that ends just where the water starts, or starts where it ends, does not
            // count as overlapping.
            if (map.Bends().Any(bend => bend.Start < end && bend.End > start)) Complain(map, map.LineAt(start), "water with a bend");
        }
        if (Rainbow.IsOne(map) && !parts.Exists(each => each.Part is CaiHongStatusScript { status: CaiHongStatus.CAIHONG_END }))
            Complain(map, map.LineAt(0), "a rainbow that has no end");
    }

    /// <summary>What a component begins, and how to know the one that ends it.</summary>
    static (string Name, Func<Component, bool> IsEnd)? EndOf(Component start) => start switch
    {
        TigerDriveItem => ("a ride", part => part is ScriptPlayerAction { action: PlayerAction.EndDriverTiger }),
        TitanItem => ("a giant's walk", IsBackToRunning),
        ChangeGameMode { mode: GameMode.SinglePlankBridge } => ("a walk over a plank", IsBackToRunning),
        ScriptPlayerAction { action: PlayerAction.LockShift } => ("a locked lane", part => part is ScriptPlayerAction { action: PlayerAction.UnlockShift }),
        ScriptPlayerAction { action: PlayerAction.DeletePath } => ("a closed lane", part => part is ScriptPlayerAction { action: PlayerAction.UnDeletePath }),
        CameraParameterRecorder { restoreParam: false } => ("a moved camera", part => part is CameraParameterRecorder { restoreParam: true }),
        ChangeCameraAttri gate when !IsUsualView(gate) => ("a moved camera", IsUsualView),
        TutorialStart => ("a lesson", part => part is TutorialEnd),
        ShowGuide => ("a guide's page", part => part is ScriptPlayerAction { action: PlayerAction.HideGuide or PlayerAction.EndWorldCupTutorial }),
        _ => null,
    };

    /// <summary>
    /// A shift of 360 is a full turn and so the same view as 0. EndOf uses this test both ways: a
    /// gate with another view begins a moved camera, and one with the usual view ends it.
    /// </summary>
    static bool IsUsualView(Component part) => part is ChangeCameraAttri { disMulti: 1, heightMulti: 1, shiftAngle: 0 or 360 };

    static bool IsBackToRunning(Component part) => part is ChangeGameMode { mode: GameMode.NormalRun };

    /// <summary>He can't be steered.</summary>
    static void CheckGiantsWay(RoadMap map, RoadThing giant, float end)
    {
        CheckFree(map, giant.Along, end, $"is in the way of the giant from line {giant.Line}");
        // An index in the row's text is one more than the lane's number. For a giant in lane 0, a
        // coin at index 1 is in his lane, while one at index 0 or 2 is reported.
        foreach (var (row, start) in map.Rows.Where(each => each.Start > giant.Along && each.Start < end))
            if (row.Lanes[0].Where((coins, lane) => coins != '.' && lane - 1 != giant.Lane).Any())
                map.Complain(row.Line, $"there are coins beside the lane of the giant from line {giant.Line}");
    }

    /// <summary>
    /// The start belongs to the range and the end doesn't. Each lane that Lane.Of yields is
    /// searched, and a square is reported once however many harmful obstacles it has.
    /// </summary>
    static void CheckFree(RoadMap map, float from, float to, string problem)
    {
        foreach (var lane in Lane.Of(map))
            foreach (var square in lane.Squares.Where(square =>
                square.Along >= from && square.Along < to && square.Obstacles.Exists(each => each.CheckPlayerHurt())))
                lane.Complain(square, problem);
    }

    static void Complain(RoadMap map, int line, string what) => map.Complain(line, $"here begins {what}");
}
