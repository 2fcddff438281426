using System.Reflection;
using Scamper.Game.Bridge;
using Scamper.Game.Runner;


namespace Scamper.Tests;

/// <summary>A game in which the runner runs over a straight road, 30 units to each side of its middle lane.</summary>
public sealed class RunningGame : IDisposable
{
    readonly TestGame game = new();

    /// <param name="screens">Whether there is a meta-game that can be asked.</param>
    public RunningGame(bool screens = false)
    {
        if (screens) MobbleGameManager.getInstance().initialize(Screens.Make());
        Floor = AddBox("Floor", new(0, -50, 20_000), new(60, 100, 42_000));
        Floor.Layer = Layers.Find("Ground");
        Content.Load<Template>("Player/Runner")!.Copy().Name = "Player";
        Content.Load<Template>("Player/Camera")!.Copy();
        Start();
    }

    public SceneObject Floor { get; }
    public PlayerControl Runner => PlayerControl.self!;
    public Vector3 Place => Runner.Owner.Position;
    public string? Clip => Runner.role!.Get<ClipPlayer>()!.Current;
    public HeadlessHost Player => game.Player;
    public List<string> Errors => game.Errors;

    public void Start()
    {
        Runner.StartGame();
        Master.gameState = GameState.Running;
        Step(2);
    }

    public void Step(int frames = 1, float seconds = HeadlessHost.FrameTime) => game.Step(frames, seconds);

    public void Run(float seconds, float frameTime = HeadlessHost.FrameTime) => game.Run(seconds, frameTime);

    /// <summary>Gives a gesture and steps the frame in which the runner reads it.</summary>
    public void Do(Gesture gesture)
    {
        Runner.SetGestureId(gesture);
        Step();
    }

    public static SceneObject AddBox(string name, Vector3 place, Vector3 size)
    {
        var box = new SceneObject(name) { LocalPosition = place };
        box.Add<BoxCollider>().Size = size;
        return box;
    }

    public void Dispose() => game.Dispose();
}

/// <summary>A meta-game that answers what a test tells it to, and "no" or nothing to all else, and remembers what it was asked.</summary>
public class Screens : DispatchProxy
{
    public static Dictionary<string, object?> Answers { get; private set; } = [];
    public static List<string> Asked { get; private set; } = [];

    public static MobbleGameInf Make()
    {
        (Answers, Asked) = ([], []);
        return Create<MobbleGameInf, Screens>();
    }

    protected override object? Invoke(MethodInfo? operation, object?[]? arguments)
    {
        Asked.Add(operation!.Name);
        // A shield takes one hit.
        if (operation.Name == nameof(MobbleGameInf.DestroyHelmet)) Answers.Remove(nameof(MobbleGameInf.IsHelmet));
        if (Answers.TryGetValue(operation.Name, out var answer)) return answer;
        return operation.ReturnType is { IsValueType: true } type && type != typeof(void) ? Activator.CreateInstance(type) : null;
    }
}
