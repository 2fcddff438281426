using System.Text.Json.Nodes;
using Scamper.Game.Platform;

namespace Scamper.Game.Ads;

/// <summary>The loaders' limits, which the configuration sets and the state file keeps.</summary>
static class PoolSizes
{
    const int DefaultSize = 3, DefaultResetMinutes = 5;

    /// <summary>The minutes after which a unit that was held back may be tried again.</summary>
    public static int ResetDelay => DataHelper.GetInt("resetDelay", DefaultResetMinutes);

    /// <summary>The failed loads after which a unit is held back.</summary>
    public static int RetryTimes(AdType pool) => DataHelper.GetInt($"retryTimes_{(int)pool}", DefaultSize);

    public static int BatchSize(AdType pool) => DataHelper.GetInt($"batchSize_{(int)pool}", DefaultSize);

    public static int ReadyCacheSize(AdType pool) => DataHelper.GetInt($"readyCacheSize_{(int)pool}", DefaultSize);

    public static void StoreResetDelay(JsonObject document) => DataHelper.SetInt("resetDelay", document.optInt("resetDelay", DefaultResetMinutes));

    public static void Store(AdType pool, JsonObject json)
    {
        DataHelper.SetInt($"retryTimes_{(int)pool}", json.optInt("retryTimes", DefaultSize));
        DataHelper.SetInt($"batchSize_{(int)pool}", json.optInt("batchSize", DefaultSize));
        DataHelper.SetInt($"readyCacheSize_{(int)pool}", json.optInt("cacheSize", DefaultSize));
    }
}
