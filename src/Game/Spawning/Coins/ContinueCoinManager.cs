using Scamper.Game.Bridge;

namespace Scamper.Game.Spawning;

/// <summary>Counts the coins of a streak, so that their sounds climb the scale. A long streak goes up and down it.</summary>
public sealed class ContinueCoinManager : Component
{
    /// <summary>The steps of the scale.</summary>
    const int Top = 7;

    public static ContinueCoinManager? instance;

    /// <summary>A row ends after so many seconds without a coin.</summary>
    public float stopContinueTime = 1;

    bool isContinueCoin;
    int musicIndex;
    float time;

    protected override void OnCreated() => instance = this;

    /// <summary>The sound of one more coin.</summary>
    public static void PlayCoin() => MusicManager.self?.PlayCoin(instance?.Count() ?? 0);

    /// <summary>Counts a coin, and says which step of the scale it has, from 1.</summary>
    public int Count()
    {
        isContinueCoin = true;
        time = 0;
        return Top - Math.Abs(Top - 1 - musicIndex++ % (2 * Top - 2));
    }

    protected override void OnUpdate()
    {
        if (Master.gameState != GameState.Running || !isContinueCoin) return;
        time += Clock.Delta;
        if (time > stopContinueTime)
        {
            isContinueCoin = false;
            musicIndex = 0;
            time = 0;
        }
    }
}
