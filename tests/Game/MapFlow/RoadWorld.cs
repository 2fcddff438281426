using Scamper.Game.Bridge;
using Scamper.Game.MapFlow;
using Scamper.Game.Runner;
using Scamper.Game.Spawning;

namespace Scamper.Tests;

/// <summary>A game scene of the smallest kind: straight roads of scene 1, a level order, and a runner who is pushed along them.</summary>
public sealed class RoadWorld : IDisposable
{
    public readonly TestGame Game;
    public readonly SceneObject Runner;
    public readonly MapManager Chain;

    /// <param name="rows">The level order.</param>
    /// <param name="roads">Which roads of scene 1 there are.</param>
    /// <param name="more">Further files of content.</param>
    public RoadWorld(string[] rows, int[] roads, params (string Path, string Text)[] more)
    {
        Game = new([
            ("templates/startScene.xml", """<Object name="begin"><MapNode/><Object name="End" position="0 0 200"/></Object>"""),
            ("templates/Player/GameModel/Player_1.xml", "<Object><ClipPlayer/></Object>"),
            ("templates/Coin.xml", """<Object name="Coin"/>"""),
            .. roads.Select(Road), .. more]);
        Runner = new SceneObject("Player") { Tag = "Player" };
        Runner.Add<CharacterController>();
        Runner.Add<PlayerControl>().speed = 80;

        var managers = new SceneObject("Managers") { Active = false };
        Chain = managers.Add<MapManager>();
        Chain.startScene = Content.Load<Template>("startScene");
        Chain.mapRandom = new SceneObject("Order").Add<MapRandom>();
        Chain.mapRandom.mapContentArrList = [new() { mapContents = [.. rows.Select(MapContent.Parse)] }];
        managers.Active = true;
        new SceneObject("SpawnManager").Add<SpawnManager>();
        var assets = new SceneObject("Assets") { Active = false };
        assets.Add<AssetManager>().PropCoin = Content.Load<Template>("Coin");
        assets.Active = true;
    }

    public static (string, string) Road(int id) => Road(id, """<Object name="Start"><RoadStart/><BoxCollider IsTrigger="true" Size="90 150 4"/></Object>""");

    /// <summary>A road that bends and climbs a little from joint to joint.</summary>
    public static (string, string) Road(int id, string contents) => ($"templates/scene1/Road_1_{id}.xml", $"""
        <Object name="Road_1_{id}">
          <MapNode ThemeID="1" ID="{id}"/>
          {contents}
          <Object name="End" position="{id} {5 - id} {1000 + id}" angles="0 {(id - 3) * 7} 0"/>
        </Object>
        """);

    public IEnumerable<SceneObject> Laid => Scenes.FindAll<MapNode>().Select(node => node.Owner);

    public void Load()
    {
        Game.Run(0.5f);
        Assert.True(AssetManager.self!.IsLoadingComplete());
        // The tests move the runner themselves.
        Master.gameState = GameState.Pause;
    }

    /// <summary>One frame in which the runner gets closer to the end of the road under him.</summary>
    public void Push(float speed, float seconds)
    {
        var end = Chain.curMap!.Get<MapNode>()!.EndPoint!;
        var way = end.Position - Runner.Position;
        // Past the end he goes on as it leads.
        var direction = Vector3.Dot(way, end.Forward) > speed * seconds ? way.Normalized() : end.Forward;
        Runner.Position += direction * speed * seconds;
        Game.Step(1, seconds);
    }

    /// <summary>Pushes the runner until he has left some more roads behind.</summary>
    public void Pass(int roads, float speed = 300)
    {
        var target = Chain.passMapCount + roads;
        for (var way = 0f; Chain.passMapCount < target; way += speed / 30)
        {
            Assert.InRange(way, 0, 1400 * roads);
            Push(speed, 1 / 30f);
        }
    }

    public void Dispose() => Game.Dispose();
}
