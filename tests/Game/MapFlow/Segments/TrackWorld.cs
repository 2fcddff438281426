using Scamper.Game;
using Scamper.Game.Bridge;
using Scamper.Game.LevelData;
using Scamper.Game.MapFlow;
using Scamper.Game.Runner;
using Scamper.Game.Spawning;
using Scamper.Game.Track;

namespace Scamper.Tests;

/// <summary>A game scene whose roads of scene 4 come from segments, with a runner who runs over them.</summary>
sealed class TrackWorld : IDisposable
{
    /// <summary>A long frame in full run, and from one lane to the next.</summary>
    const float Farthest = 20;

    public readonly TestGame Game;
    public readonly MapManager Chain;

    /// <param name="rows">The level order.</param>
    /// <param name="roads">The segments of the roads, by their numbers.</param>
    /// <param name="more">Further files of content.</param>
    public TrackWorld(string[] rows, Dictionary<int, SegmentSequence> roads, params (string Path, string Text)[] more)
    {
        Game = new([
            ("templates/startScene.xml", """
                <Object name="begin"><MapNode/>
                  <Object name="Floor" layer="Ground" position="0 -5 100"><BoxCollider Size="48 10 300"/></Object>
                  <Object name="End" position="0 0 250"/>
                </Object>
                """),
            ("templates/Player/GameModel/Player_1.xml", "<Object><ClipPlayer/></Object>"),
            ("templates/Camera.xml", File.ReadAllText(Path.Combine(Launch.Home, "content/templates/Player/Camera.xml"))), .. more]);
        foreach (var (id, segment) in roads) Store($"Road_4_{id}", DataSerializer.Serialize(segment, SegmentFactory.Instance));
        AddMaterial();
        var player = new SceneObject("Player") { Tag = "Player" };
        player.Add<CharacterController>();
        var runner = player.Add<PlayerControl>();
        (runner.speed, runner.speedMax, runner.jumpSpeed, runner.gravity, runner.MaxShift) = (80, 300, 71, 316, 15);

        new SceneObject("CameraTarget") { Parent = player }.Add<CameraTarget>();
        Content.Load<Template>("Camera")!.Copy();

        var managers = new SceneObject("Managers") { Active = false };
        Chain = managers.Add<MapManager>();
        Chain.startScene = Content.Load<Template>("startScene");
        Chain.mapRandom = new SceneObject("Order").Add<MapRandom>();
        Chain.mapRandom.mapContentArrList = [new() { SceneID = 4, mapContents = [.. rows.Select(MapContent.Parse)] }];
        managers.Active = true;
        new SceneObject("SpawnManager").Add<SpawnManager>();
        new SceneObject("Assets").Add<AssetManager>();
        // Alone, without menus, the scene starts the run itself.
        for (var frame = 0; Master.gameState != GameState.Running; frame++)
        {
            Assert.InRange(frame, 0, 100);
            Game.Step();
        }
    }

    public PlayerControl Runner => PlayerControl.self!;
    public Vector3 Place => Runner.Owner.Position;

    public static void Store(string name, byte[] segment)
    {
        var file = Path.Combine(Folders.Content, DataFile.Folder, "Segments", name + ".bytes");
        Directory.CreateDirectory(Path.GetDirectoryName(file)!);
        File.WriteAllBytes(file, segment);
    }

    public static void AddMaterial()
    {
        var materials = new SceneObject("materials");
        materials.Add<TrackMaterialFactory>();
        new SceneObject("snow") { Parent = materials }.Add<TrackMaterial>().rightRoadShoulder.Add(new() { shoulderWidth = 100 });
    }

    /// <summary>Steps until something is so, and says how long that took. Meanwhile nothing may throw the runner anywhere.</summary>
    public float RunUntil(Func<bool> isSo, float frame = HeadlessHost.FrameTime, float patience = 30)
    {
        for (var time = 0f; ; time += frame)
        {
            if (isSo()) return time;
            Assert.True(time < patience, $"at {Place} on {Chain.curMap?.Name}, {Runner.Course.characterState}");
            Assert.Equal(GameState.Running, Master.gameState);
            var last = Place;
            Game.Step(1, frame);
            Assert.True(Vector3.Distance(last, Place) < Farthest, $"from {last} to {Place}");
        }
    }

    public void Dispose() => Game.Dispose();
}
