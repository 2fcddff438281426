using Scamper.Game.LevelData;
using Scamper.Game.Track;

namespace Scamper.Tests;

/// <summary>Level data that lies in scenes: read when its component is created, and edited through objects that stand for its parts.</summary>
public sealed class SerializedSceneTests : IDisposable
{
    readonly TestGame game = new(("none", ""));

    public SerializedSceneTests()
    {
        new SceneObject("materials").Add<TrackMaterialFactory>();
        new SceneObject("snow").SetParent(Scenes.Find("materials"));
        Scenes.Find("snow")!.Add<TrackMaterial>();
    }

    public void Dispose() => game.Dispose();

    public sealed class Holder : DataSerializableBehavior
    {
        IDataSerializable? record;
        public override IDataSerializableFactory GetFactory() => SegmentFactory.Instance;
        public override IDataSerializable? GetDataSerializable() => record;
        public override void SetDataSerializable(IDataSerializable? data) => record = data;
    }

    static SegmentSequence Road() => new() { chunks = [[Chunk(10), Chunk(20)], [Chunk(30)]] };

    static TrackChunk Chunk(float length) => TrackChunk.GetStraightChunk(length, null);

    static Holder Hold(SegmentSequence road)
    {
        var holder = new SceneObject("road").Add<Holder>();
        holder.SetDataSerializable(road);
        return holder;
    }

    static IEnumerable<float> Lengths(DataSerializableBehavior holder) =>
        ((SegmentSequence)holder.GetDataSerializable()!).chunks!.SelectMany(track => track).Select(chunk => chunk.LastWaypoint().position.Z);

    [Fact]
    public void ACopiedTemplateHasItsRecordAtOnce()
    {
        var holder = Hold(Road());
        holder.encodedData = holder.SaveEncodedData();
        Assert.Equal([10, 20, 30], Lengths(holder.Owner.Copy().Get<Holder>()!));
        Assert.Equal("", new SceneObject("empty").Add<Holder>().SaveEncodedData());
    }

    [Fact]
    public void ARecordThatCannotBeWrittenKeepsItsOldText()
    {
        var holder = Hold(Road());
        var old = holder.encodedData = holder.SaveEncodedData();
        var road = (SegmentSequence)holder.GetDataSerializable()!;
        road.obstacles = [new() { obstacleInfoList = [new() { idleAnimNames = [.. Enumerable.Range(0, 10001).Select(number => $"{number}")] }] }];
        Assert.Equal(old, holder.SaveEncodedData());
        Assert.NotEmpty(game.Errors);
    }

    [Fact]
    public void TheRecordFollowsTheObjectsThatStandForItsParts()
    {
        Authoring.IsOn = true;
        var stored = new List<string>();
        DataSerializableBehavior.editorEvent = holder => stored.Add(holder.encodedData = holder.SaveEncodedData());
        var holder = Hold(Road());
        holder.CreateProxyObjects();
        var tracks = holder.GetArrayBehavior("chunks")!.Owner;
        Assert.Equal(("Chunks", "0-Chunks,1-Chunks"), (tracks.Name, string.Join(',', tracks.Children.Select(row => row.Name))));
        var first = tracks.Children[0];
        Assert.Equal("0-TrackChunk,1-TrackChunk", string.Join(',', first.Children.Select(chunk => chunk.Name)));
        game.Step(3);
        // The second chunk stands where the first one ends.
        Assert.Equal(10, first.Children[1].LocalPosition.Z, 1e-3f);

        // Moving a waypoint, changing the order, and taking a chunk away all end up in the record.
        first.Children[1].FindBelow("1-TrackWaypoint")!.LocalPosition = new(0, 0, 25);
        game.Step();
        first.Children[0].Name = "7-TrackChunk";
        tracks.Children[1].Children[0].DestroyNow();
        game.Step(2);
        Assert.Equal([25, 10], Lengths(holder));
        holder.UpdateData();
        Assert.Equal([25, 10], Lengths(holder));
        Assert.NotEmpty(stored);
        Assert.Empty(game.Errors);

        holder.RemoveProxyObjects();
        Assert.Empty(holder.Owner.Children);
    }

    /// <summary>Pickups stand in the scene at once, obstacles and decorations only when an author asks for them.</summary>
    [Fact]
    public void SavingAPlanKeepsDescriptionsThatAreNotInTheScene()
    {
        var road = Road();
        road.obstacles =
            [new() { obstacleInfoList = [new() { obstacleID = 3 }], propSpawnInfos = [new() { spawnID = 2 }], pickupGroups = [new() { spawnID = 1 }] }];
        road.builds = [new() { buildList = [new() { buildName = "Tree" }] }];
        var holder = Hold(road);
        holder.CreateProxyObjects();
        holder.SaveProxyObjects(true);
        Assert.Equal(
            (3, 2, 1),
            (road.obstacles[0].obstacleInfoList![0].obstacleID, road.obstacles[0].propSpawnInfos![0].spawnID, road.obstacles[0].pickupGroups![0].spawnID));
        Assert.Equal("Tree", road.builds[0].buildList![0].buildName);
        Assert.Empty(game.Errors);
    }

    [Fact]
    public void ProxiesAreOrderedByTheNumbersInTheirNames()
    {
        var holder = Hold(Road());
        holder.CreateProxyObjects();
        var node = holder.GetArrayBehavior("chunks")!.Owner.Children[0].Get<DataSerializableArrayBehavior>()!;
        node.AddEmptyProxy();
        string[] names = ["10-a", "2-b", "x"];
        for (var i = 0; i < names.Length; i++) node.Owner.Children[i].Name = names[i];
        Assert.Equal(["x", "2-b", "10-a"], node.GetSortedProxies().Select(proxy => proxy.Owner.Name));
        node.RenameProxyObjects();
        Assert.Equal([2, 1, 0], node.Owner.Children.Select(child => int.Parse(child.Name[..1])));
    }
}
