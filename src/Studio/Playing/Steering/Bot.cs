using Scamper.Game.App;
using Scamper.Game.Bridge;
using Scamper.Game.MapFlow;
using Scamper.Game.Obstacles;
using Scamper.Game.Runner;
using Scamper.Game.Spawning;
using Scamper.Game.UIKit;
using Scamper.Studio.Maps;

namespace Scamper.Studio.Playing;

/// <summary>An automatic player. It uses only what a player sees (obstacles, how to pass them, and coins), and acts only by pressing keys.</summary>
public sealed class Bot(HeadlessHost host, Skill skill)
{
    /// <summary>Further than one and a half lanes to the side there is another road, or none.</summary>
    internal const float RoadWidth = 22;

    /// <summary>Coins are worth a sidestep if they come within these seconds.</summary>
    const float CoinsFrom = 0.3f, CoinsTo = 1.5f;

    /// <summary>A power-up that he has passed by less than this can still be touched.</summary>
    const float Reach = 8;

    /// <summary>Two sets of keys for up, down, left and right. The bot takes them in turn, since a key is not free again in the very next frame.</summary>
    static readonly Key[,] Keys = { { Key.Up, Key.W }, { Key.Down, Key.S }, { Key.Left, Key.A }, { Key.Right, Key.D } };

    readonly RopeHand hand = new(host);
    readonly RoadLine line = new();
    readonly Foresight foresight = new();
    readonly List<Collider> seen = [];
    readonly int items = Layers.Mask("Item");

    Dangers? dangers;
    int keySet;

    // The gesture that the bot has decided on, and the seconds until its hand makes it.
    Gesture waiting;
    float untilGesture;

    // Seconds since the bot's last look at the road, and since the runner's slide began.
    float sinceLook, slideTime;

    public Greed Greed { get; set; }

    /// <inheritdoc cref="RopeHand.Delay"/>
    public float RopeDelay
    {
        get => hand.Delay;
        set => hand.Delay = value;
    }

    /// <summary>How far beyond its mark the power meter's marker is when he shoots.</summary>
    public float ShotAim { get; set; }

    /// <summary>Plays for one frame.</summary>
    public void Step(float seconds = HeadlessHost.FrameTime)
    {
        Act(seconds);
        host.Step(1, seconds);
    }

    /// <summary>Presses what the coming frame needs, and leaves stepping it to the caller.</summary>
    public void Act(float seconds = HeadlessHost.FrameTime)
    {
        var isAtRope = PlayerControl.self is { } swinger && hand.Play(swinger.ropeFlap, seconds);
        // The bot does not steer while a mushroom throws the runner.
        if (Master.gameState != GameState.Running || Master.gameMode == GameMode.HighJump || isAtRope) waiting = Gesture.none;
        else if (PlayerControl.self is { } runner && MapManager.Instance is { } chain) Play(runner, chain, seconds);
        if (Master.gameMode == GameMode.FIFA && GameUI.instnce?.football.m_powerMeter is { Running: true } meter && meter.PastMark >= ShotAim) Press(Key.Space);
    }

    void Play(PlayerControl runner, MapManager chain, float seconds)
    {
        slideTime = runner.Steps.isSlide ? slideTime + seconds : 0;
        sinceLook += seconds;
        // Better too early than too late, where frames are long.
        if (waiting == Gesture.none && sinceLook + seconds / 2 > Foresight.Moment)
        {
            sinceLook = 0;
            waiting = Think(runner, chain);
            untilGesture = skill.Delay * Dice.Value;
        }
        if (waiting == Gesture.none) return;
        untilGesture -= seconds;
        if (untilGesture > 0) return;
        Press(Dice.Value < skill.Slips ? (Gesture)Dice.Range((int)Gesture.up, (int)Gesture.right + 1) : waiting);
        waiting = Gesture.none;
    }

    void Press(Gesture gesture)
    {
        // A remote has only the arrows.
        keySet = GameHelper.IsIptv ? 0 : 1 - keySet;
        Press(Keys[(int)gesture - (int)Gesture.up, keySet]);
    }

    void Press(Key key)
    {
        host.KeyDown(key);
        host.KeyUp(key);
    }

    Gesture Think(PlayerControl runner, MapManager chain)
    {
        line.Follow(chain);
        foresight.Clear();
        var (here, speed) = (line.PlaceOf(runner.Owner.Position).Along, runner.speed * runner.speedMulti());
        if (Master.gameMode is GameMode.Fly or GameMode.CaiHong) return Wish(runner, here, speed);
        foresight.FeetBusyFor = runner.DashLeft;
        (dangers ??= new(line, foresight, skill)).Look(runner, chain, here, speed);
        // On a path a slide waits for the end of a jump.
        foresight.CanDive = runner.Course.characterState is CharacterState.旧版道路普通模式 or CharacterState.新版道路普通模式;
        return foresight.Choose(runner.Lanes.curPath, runner.Steps.isJump ? runner.Steps.doingJumpTime : -1, runner.Steps.isSlide ? slideTime : -1, Wish(runner, here, speed));
    }

    /// <summary>A step towards the next coins, or towards or away from what the road offers.</summary>
    Gesture Wish(PlayerControl runner, float here, float speed)
    {
        var (nearest, lane, isOffer) = (float.MaxValue, runner.Lanes.curPath, false);
        seen.Clear();
        Physics.Overlap(runner.Owner.Position, CoinsTo * speed, seen, items);
        foreach (var item in seen)
        {
            var (along, aside) = line.PlaceOf(item.Owner.Position);
            var (ahead, itemLane) = (along - here, (int)MathF.Round(aside / ObstaclePlans.LaneWidth));
            // In a fight nothing matters more than a weapon.
            if (item.Owner.Get<WeaponControl>() is { isActive: false } && ahead > 0) return Towards(itemLane, runner);
            var isItemOffer = Greed != Greed.AsTheyCome && IsOffer(item.Owner);
            if (MathF.Abs(aside) >= RoadWidth || ahead <= (isItemOffer ? -Reach : CoinsFrom * speed)) continue;
            // An offer goes before coins; of two of a kind, the nearer one does.
            if (isItemOffer == isOffer ? ahead < nearest : isItemOffer)
            {
                nearest = ahead;
                lane = itemLane;
                isOffer = isItemOffer;
            }
        }
        if (!isOffer || Greed != Greed.TakesNone) return Towards(lane, runner);
        return lane == runner.Lanes.curPath ? Towards(lane == 0 ? 1 : 0, runner) : Gesture.none;
    }

    /// <summary>Whether an item is a power-up or a mount, and not merely something to collect.</summary>
    static bool IsOffer(SceneObject item) => item.Get<Coins>() is null && item.Get<PickupSpawn>() is null && item.Get<RoadTreat>() is null;

    static Gesture Towards(int lane, PlayerControl runner) => lane < runner.Lanes.curPath ? Gesture.left : lane > runner.Lanes.curPath ? Gesture.right : Gesture.none;
}
