using Scamper.Game.Runner;

namespace Scamper.Game.Spawning;

/// <summary>A pickup of a <see cref="PickupSpawnGroup"/>. It arrives, comes to the magnet, pays its rewards once, and goes back to
/// the pool by itself.</summary>
public sealed partial class PickupSpawn : SpawnBase
{
    /// <summary>The coin's number among the pool's pickups. Every group shows coins, whatever number it has stored.</summary>
    public const int CoinID = 1;

    /// <summary>Paid in this order.</summary>
    public List<PickupData> pickupDatas = [];

    Collider? col;
    bool HasHit;

    /// <summary>Whether the magnet holds it.</summary>
    public static bool canMagnet() => Magnet.IsOn;

    /// <summary>Makes the pickup collectable, or a mere decoration.</summary>
    public void Init(bool enabled)
    {
        Owner.Get<Collider>()?.Enabled = enabled;
        Enabled = enabled;
        Owner.LocalRotation = Quaternion.Identity;
        isShowEffect = false;
    }

    protected override void OnEnabled()
    {
        HasHit = false;
        isFall = false;
        curTime = 0;
        col = Owner.Get<Collider>();
        Owner.LocalRotation = Quaternion.Identity;
    }

    protected override void OnUpdate()
    {
        if (isShowEffect) Arrive();
        else if (isFall) Fall();
        else if (canMagnet())
        {
            if (PlayerControl.self is { } runner && Magnet.Reaches(Owner, runner.Owner)) Magnet.MoveToPlayer(Owner, runner);
        }
        else col?.Enabled = true;
    }

    protected override void OnEntered(Collider other)
    {
        if (!HasHit && other.IsRunner() && PlayerControl.self is { } runner) OnContackPlayer(runner);
    }

    void OnContackPlayer(PlayerControl runner)
    {
        ContinueCoinManager.PlayCoin();
        runner.effects.createAwardSpard();
        foreach (var reward in pickupDatas)
            switch (reward.type)
            {
                case GamePickUpType.积分: runner.AddScore(DoubleCoin.Of(reward.num)); break;
                case GamePickUpType.金币: runner.AddCoin(DoubleCoin.Of(reward.num)); break;
            }
        DestroySelf();
    }

    /// <summary>Lets a hazard steal the pickup. False if the magnet or another hazard was first.</summary>
    public bool OnContackTroublemaker()
    {
        if (canMagnet() || HasHit) return false;
        DestroySelf();
        return true;
    }

    /// <summary>Returns the pickup to the pool.</summary>
    public void DestroySelf()
    {
        HasHit = true;
        Init(false);
        SpawnManager.Instance?.PutbackSpawnObject(Owner);
    }
}
