using Scamper.Game.Bridge;
using Scamper.Game.MapFlow;
using Scamper.Game.Runner;

namespace Scamper.Game.Obstacles;

/// <summary>Starts and ends boss fights, and sends the mountain boss in and off. It steps after the runner, to see the mode in which he ends a frame.</summary>
[Order(FrameOrder.Bosses)]
public sealed class BossManager : Component
{
    /// <summary>Seconds for which a beaten boss is still seen.</summary>
    const float DeathTime = 1;

    /// <summary>A flying boss starts this far above and behind the runner.</summary>
    const float EntryOffset = 40;

    public static BossManager? self;

    /// <summary>The flying boss, the mountain boss and the city boss.</summary>
    public Template? BossFly, BossShan, BossCity;

    /// <summary>The sound keys of the entry, of a wound and of the defeat.</summary>
    public string enterstr = "", hurtstr = "", diestr = "";

    public Sound? neverGiveUp;
    public List<BossInfo> bossConfig = [];
    public BossInfo curBossInfo = new();
    public bool isBeatCurThemeBoss;

    SoundSource m_audio = null!;
    BossShanControl? mountainBoss;

    /// <summary>The boss of the fight, until he has been removed.</summary>
    public SceneObject? boss { get; private set; }

    /// <summary>Whether a boss lives.</summary>
    public bool IsFighting { get; private set; }

    protected override void OnCreated()
    {
        self = this;
        m_audio = Owner.GetOrAdd<SoundSource>();
    }

    /// <summary>A dash, a high jump or a flight ends in the normal run; in a fight the runner returns to the fight.</summary>
    protected override void OnLateUpdate()
    {
        if (IsFighting && Master.gameMode == GameMode.NormalRun) PlayerControl.self?.SetMode(GameMode.BossFly);
    }

    /// <summary>Whether a gate may create the boss: there is one at a time, and only in the boss scene.</summary>
    public bool CanCreateBoss => !IsFighting && MapManager.Instance is { Fight.isInbossScene: true };

    public void StartBoss(BossState state)
    {
        if (state == BossState.EnterScene) MapManager.Instance?.Fight.EnterBossScene();
        if (state != BossState.BossFly) return;
        isCreateBoss();
        createBoss();
    }

    /// <summary>Whether the boss table has a row for a scene.</summary>
    public bool HasBossFor(int scene) => bossConfig.Exists(row => row.createBossSceneId == scene);

    /// <summary>Draws the row of the boss table for the current scene. False, and no change, if none is taken.</summary>
    public bool isCreateBoss()
    {
        var scene = MapManager.Instance?.mapRandom?.CountryId;
        var row = bossConfig.Find(row => row.createBossSceneId == scene && row.createBossProbability >= Dice.Percent());
        curBossInfo = row ?? curBossInfo;
        return row is not null;
    }

    /// <summary>Creates the boss of the current row. If he can't be made, the fight ends, so that the journey goes on.</summary>
    public void createBoss()
    {
        boss = curBossInfo.bossType switch
        {
            BossType.ForestBoss => CopyAboveRunner(BossFly),
            BossType.CityBoss when MapManager.Instance?.curMap?.FindPath("BornPos") is { } born => CopyTo(BossCity, born.Position, born.Rotation),
            _ => null,
        };
        if (boss?.Get<IBossController>() is { } controller)
        {
            IsFighting = true;
            controller.FlyIntoScreen();
            return;
        }
        EngineLog.Error($"The boss {curBossInfo.bossType} can't be made: his template, its controller or the road's \"BornPos\" is missing");
        EndBoss();
    }

    /// <summary>The boss has taken his last wound. He is removed when his fall has been seen.</summary>
    public void Defeat()
    {
        if (!IsFighting) return;
        if (PlayerControl.self is { isDefeatBoss: false }) MobbleGameManager.Meta?.DefeatBoss();
        EndFight();
        this.CallLater(nameof(RemoveBoss), DeathTime);
    }

    /// <summary>Ends the fight without a defeat and removes every boss at once, as on the way to the menu.</summary>
    public void EndBoss()
    {
        EndFight();
        RemoveBoss();
        if (mountainBoss.Alive()) mountainBoss.Owner.DestroyNow();
    }

    void EndFight()
    {
        IsFighting = false;
        // A mode that has begun meanwhile runs to its own end.
        PlayerControl.self?.End(GameMode.BossFly);
        MapManager.Instance?.Fight.LeaveBossScene();
        PlayerControl.self?.isDefeatBoss = true;
        isBeatCurThemeBoss = true;
    }

    void RemoveBoss()
    {
        this.CancelCalls(nameof(RemoveBoss));
        if (boss.Alive()) boss.DestroyNow();
        boss = null;
    }

    /// <summary>Lets the mountain boss bomb the road under the runner. He is no fight: the mode and the map chain stay as they are.</summary>
    public void StartMountainBoss()
    {
        if (mountainBoss.Alive()) return;
        mountainBoss = CopyAboveRunner(BossShan)?.Get<BossShanControl>();
        if (mountainBoss is null) EngineLog.Error("The mountain boss can't be made: his template or its controller is missing");
        mountainBoss?.FlyIntoScreen();
    }

    public void SendMountainBossOff()
    {
        if (mountainBoss.Alive()) mountainBoss.FlyOutOfScreen();
    }

    static SceneObject? CopyAboveRunner(Template? template) =>
        PlayerControl.self?.Owner is { } runner ? CopyTo(template, runner.Position + (runner.Up - runner.Forward) * EntryOffset, runner.Rotation) : null;

    static SceneObject? CopyTo(Template? template, Vector3 position, Quaternion rotation)
    {
        var copy = template?.CopyTo(position);
        copy?.Rotation = rotation;
        return copy;
    }

    public void PlayBossEnter() => Play(enterstr);
    public void PlayBossHurt() => Play(hurtstr);
    public void PlayBossDie() => Play(diestr);

    void Play(string key) => MusicManager.PlayOneShot(m_audio, key, false, 0);
}
