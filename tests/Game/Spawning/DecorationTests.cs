/*
 * Checks the older kind of decoration list, in which a BuildGroup borrows objects from the pool by
 * name and puts them below a named root. Lay builds a road with one such list, and Standing reads
 * the places of the decorations that are active. A list that isn't static follows the runner's
 * distance, while a static one ignores it. The other tests let single decorations move or idle,
 * store the table of opponents, and turn placed objects into lists and back.
 */
using Scamper.Game.MapFlow;
using Scamper.Game.Spawning;
using Scamper.Game.Spawning.Dormant;

namespace Scamper.Tests;

/// <summary>Decorations that come from the pool when the runner is near, and what they do then.</summary>
public sealed class DecorationTests : IDisposable
{
    readonly RunningGame game = new();
    readonly SpawnManager pool = new SceneObject("SpawnManager").Add<SpawnManager>();

    public DecorationTests()
    {
        _ = new SceneObject("Managers").Add<MapManager>();
        foreach (var name in new[] { "蘑菇", "小鸟" })
        {
            // Name and template are added together, so both lists keep them at the same index.
            pool.buildNames.Add(name);
            pool.builds.Add(Content.Load<Template>("装饰物/" + name));
        }
    }

    public void Dispose() => game.Dispose();

    BuildGroup Lay(bool isStatic, params (string Name, float Ahead)[] decorations)
    {
        // The road stays inactive until the list is filled in, so that the group already has its
        // configuration when it is enabled.
        var road = new SceneObject("Road") { Active = false, LocalPosition = game.Place, LocalRotation = Maths.Euler(0, 0, 0) };
        _ = new SceneObject("Lively") { Parent = road, LocalPosition = new(30, 0, 0) };
        var group = road.Add<BuildGroup>();
        var infos = decorations.Select(each => new BuildInfo { buildName = each.Name, localPos = new(0, 0, each.Ahead) });
        group.buildCfgs.Add(new() { rootName = "Lively", isStatic = isStatic, infos = [.. infos] });
        road.Active = true;
        return group;
    }

    /// <summary>
    /// Sorted, so that the order in which the pool lends the objects doesn't matter.
    /// </summary>
    IEnumerable<float> Standing => Scenes.FindAll<BuildComponent>().Select(each => MathF.Round(each.Owner.LocalPosition.Z)).Order();

    [Fact]
    public void DecorationsAreBorrowedAheadOfTheRunnerAndGivenBackBehindHim()
    {
        // The name 没有 is not in the pool; its entry is passed over without an error.
        var group = Lay(false, ("蘑菇", 100), ("蘑菇", 1190), ("没有", 100), ("蘑菇", 1400));
        game.Step();
        Assert.Equal([100, 1190], Standing);
        // Passed, but still in sight of the camera.
        game.Run(240 / 80f);
        Assert.Equal([100, 1190, 1400], Standing);
        // At 80 a second the first decoration is 140 behind after the first run and still stands.
        // After 20 more it is 160 behind and has gone back.
        game.Run(20 / 80f);
        Assert.Equal([1190, 1400], Standing);
        Assert.Equal((1, "蘑菇"), (pool.IdleCount, Scenes.FindAll<BuildComponent>()[0].Owner.Name));
        group.HideBuilds();
        game.Step();
        Assert.Empty(Standing);
        Assert.Equal(3, pool.IdleCount);
        Assert.Empty(game.Errors);
    }

    [Fact]
    public void AStaticListStandsAsLongAsItsRoad()
    {
        var group = Lay(true, ("蘑菇", -500), ("蘑菇", 5000));
        for (var turn = 0; turn < 3; turn++)
        {
            game.Run(1);
            Assert.Equal([-500, 5000], Standing);
            group.HideBuilds();
            group.Owner.Active = false;
            group.Owner.Active = true;
        }
        // Inactive ones count as well, so hiding and showing the road three times must not make
        // more than the two.
        Assert.Equal(2, Scenes.FindAll<BuildComponent>(true).Count);
    }

    [Fact]
    public void MovingDecorationsStartWhenTheRunnerIsNear()
    {
        Lay(false, ("小鸟", 300));
        game.Step();
        var bird = Scenes.FindComponent<BuildComponent>()!;
        var (start, player) = (bird.Owner.Position, bird.anim!);
        game.Run(1.5f);
        // The runner has come 120 of the 300. The clip is already set to play but is held at time
        // 0 until the bird starts.
        Assert.Equal((start, true, 0), (bird.Owner.Position, player.IsPlaying("FlyAway"), player["FlyAway"].Time));
        game.Run(1);
        Assert.True(bird.Owner.Position.Y > start.Y + 10);
        Assert.InRange(player["FlyAway"].Time, 0.5f, 1);
        bird.Owner.Active = false;
        bird.Owner.Position = game.Place + new Vector3(0, 0, 400);
        bird.Owner.Active = true;
        game.Step(2);
        // A bird that is laid again must begin its flight anew and not go on from the middle of
        // the clip.
        Assert.Equal(0, player["FlyAway"].Time);
    }

    [Theory]
    [InlineData(0)]
    [InlineData(30)]
    [InlineData(1000)]
    public void AMovingDecorationReachesItsTarget(float acceration)
    {
        var mover = new SceneObject("Stone").Add<BuildComponent>();
        (mover.target, mover.speed, mover.acceration, mover.activeDis) = (new(0, 30, 40), 20, acceration, 10_000);
        // The way is 50 long (30 and 40 at right angles) and takes 2.5 s at 20 a second. A frame
        // covers 1.4, which doesn't divide 50, so the last step has to end on the target and not
        // beyond it.
        game.Run(2.6f, 0.07f);
        Assert.Equal(new(0, 30, 40), mover.Owner.Position);
    }

    [Fact]
    public void AnIdlerGoesOnAfterItWasPutAway()
    {
        var rabbit = Content.Load<Template>("装饰物/小兔")!.Copy();
        var player = rabbit.Get<ClipPlayer>()!;
        HashSet<string> seen = [];
        for (var i = 0; i < 20; i++)
        {
            game.Run(1.1f);
            Assert.True(player.IsAnyPlaying);
            seen.Add(player.Current!);
            // Goes off and on again in every third turn; in the others it simply stays active.
            rabbit.Active = i % 3 > 0;
            rabbit.Active = true;
        }
        Assert.Equal(["Idle1", "Idle2"], seen.Order());
    }

    [Fact]
    public void TheTableOfOpponentsKeepsWhatIsWritten()
    {
        var table = new SceneObject("Opponents").Add<OppnnentManager>();
        table.configs = [new(), new() { OpponentLife = 3, limitMinTime = 1.5f, LimitMaxTime = 40 }];
        table.CreateOpponentCFG();
        // Emptied so that the values below must come from what CreateOpponentCFG has stored.
        table.configs = [];
        table.loadOpponentCFG();
        Assert.Equal((1, 3, 1.5f, 40), (table.getCurOpponentLife(0), table.getCurOpponentLife(1), table.getCurLimitMinTime(1), table.getCurLimitMaxTime(1)));
    }

    [Fact]
    public void AuthorsTurnPlacedDecorationsIntoListsAndBack()
    {
        var group = Lay(false);
        var root = group.Owner.FindPath("Lively")!;
        foreach (var (name, ahead) in new[] { ("蘑菇", 10f), ("蘑菇 (1)", 20f), ("蘑菇 (2)", 20f), ("小鸟", 20f) })
            _ = new SceneObject(name) { Parent = root, LocalPosition = new(0, 0, ahead) };
        group.CreateBuildInfos();
        Assert.Empty(root.Children);
        var stored = group.GetBuildInfoData(0);
        // The copy number is cut from the name. The two mushrooms at 20 then have the same name
        // and place and become one entry, while the bird at that place stays. The 30 is the root's
        // own offset, so places are stored relative to the road.
        Assert.Equal(
            [("蘑菇", new Vector3(30, 0, 10)), ("蘑菇", new(30, 0, 20)), ("小鸟", new(30, 0, 20))],
            stored.Select(info => (info.buildName!, info.localPosition)));
        group.CreateBuilds();
        Assert.Equal(["蘑菇", "蘑菇", "小鸟"], root.Children.Select(child => child.Name));
    }
}
