using Scamper.Game.MapFlow;
using Scamper.Game.Runner;
using Scamper.Game.Spawning;

namespace Scamper.Tests;

/// <summary>A template road with hazards from their real templates, which can be put away and laid again.</summary>
sealed class HazardRoad : IDisposable
{
    readonly ObstacleRoad world = new(screens: true);

    /// <param name="turn">The road's yaw. The runner runs straight ahead whatever it is.</param>
    public HazardRoad(float turn = 0)
    {
        world.Pool.builds = [.. ((string[])["猴子", "松鼠", "猛虎", "奔虎", "乌鸦", "推土机", "雪糕车"]).Select(name => Content.Load<Template>("装饰物/" + name))];
        Root = new("Road") { Active = false, LocalAngles = new(0, turn, 0) };
        Root.Add<MapNode>();
        Root.Add<BuildGroup>();
    }

    public SceneObject Root { get; }
    public RunningGame Game => world.Game;
    public PlayerControl Runner => world.Runner;
    public SpawnManager Pool => world.Pool;
    public int LivesLost => 100 - Runner.life;

    /// <summary>Adds a hazard before the road is laid. The template's own pose counts as an offset, as in a map.</summary>
    public SceneObject Add(string name, float ahead, float side = 0)
    {
        var hazard = Content.Load<Template>(name.Contains('/') ? name : "Hazards/" + name)!.Copy(Root);
        hazard.LocalPosition += new Vector3(side, 0, ahead);
        return hazard;
    }

    public void Lay() => Root.Active = true;

    /// <summary>Does what the chain does with a road that has been passed, and brings the runner back to its start.</summary>
    public void LayAgain()
    {
        Root.Get<BuildGroup>()!.HideBuilds();
        Root.Active = false;
        Runner.Owner.Get<CharacterController>()!.Teleport(Vector3.Zero);
        Lay();
    }

    /// <summary>Runs until a collider is so near ahead.</summary>
    public void RunUpTo(SceneObject hazard, float distance)
    {
        var body = hazard.GetBelow<Collider>(inactiveToo: true)!.Owner;
        for (var frame = 0; body.Position.Z - Game.Place.Z > distance; frame++, Game.Step()) Assert.True(frame < 1000, "the runner is held up");
    }

    public void Dispose() => world.Dispose();
}
