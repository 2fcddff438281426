/*
 * Turns each kind of report into a list of Java setter names and values, which Send writes to the
 * log implementation from KRVControl. Play, consume and payment records also carry the player's
 * level, asked from the game's callback object at the moment of sending.
 */
using Scamper.Game.Platform.KRVSDKPAY;

namespace Scamper.Game.Platform;

/// <summary>Builds the overseas layer's log records.</summary>
public static class __LogSender
{
    /// <summary>
    /// The casts cut off fractions, so a score of 12.9 is sent as 12.
    /// </summary>
    public static void SendPlayLog(int code, int revieveCount, float distance, float score, int gameTimeSeconds, int coinCollection) =>
        Send(LogType.死亡日志, ("setDeathScore", (int)score), ("setDeathDistance", (int)distance), ("setDeathRoadName", Level(isMax: false)),
            ("setDeathRevieveCount", revieveCount), ("setDeathCoinCollection", coinCollection), ("setDeathGameTime", gameTimeSeconds),
            ("setDeathResult", code));

    public static void SendConsumeLog(bool isBuyItem, int costCount, int coinOrDiamondId, int itemIdFor, int consumePath) =>
        Send(LogType.消费日志, ("setConsumeHeroId", Purpose(isBuyItem, itemIdFor)), ("setConsumeCardNum", coinOrDiamondId), ("setConsumeItemId", itemIdFor),
            ("setConsumeDiamondNum", costCount), ("setConsumePath", consumePath), ("setConsumeMaxLevel", Level(isMax: true)));

    /// <summary>
    /// The price is taken from the chosen store's item, so an id that the store lacks is logged as
    /// an error and no record is sent.
    /// </summary>
    public static void SendPaymentLog(bool isBuyItem, int chargeId, int itemIdFor, int consumePath)
    {
        if (APXPayConfig.GetPayItem(chargeId) is not { } item) EngineLog.Error($"sendPaymentLog Exception ====there is no charge {chargeId}");
        else
            Send(LogType.计费日志, ("setChargeId", chargeId), ("setChargeHeroId", Purpose(isBuyItem, itemIdFor)), ("setChargeMoney", item.chargeAmount),
                ("setChargeLevel", Level(isMax: false)), ("setChargePath", consumePath), ("setChargeMaxLevel", Level(isMax: true)));
    }

    public static void SendPageLog(bool isPage, string from, string to, string mark) =>
        Send(LogType.页面跳转日志, ("setPageType", isPage ? 1 : 2), ("setPageFrom", from), ("setPageTo", to), ("setPageRemark", mark));

    /// <summary>
    /// The order is fixed: open the record, fill it, send it, with the same type number at both
    /// ends. On a device Log_CN calls each setter by its name, so the strings must match the Java
    /// methods exactly.
    /// </summary>
    static void Send(LogType type, params ReadOnlySpan<(string Setter, object Value)> fields)
    {
        var log = KRVControl.getLogImpl();
        log.InitLog((int)type);
        foreach (var (setter, value) in fields) log.Set(setter, value);
        log.SendLog((int)type);
    }

    /// <summary>
    /// Joins the number of the pay reason and the item id with an underscore, so both fit in one
    /// field.
    /// </summary>
    static string Purpose(bool isBuyItem, int itemId) => $"{(int)(isBuyItem ? PayReason.Buy : PayReason.Upgrade_Role)}_{itemId}";

    /// <summary>
    /// Gives 0 while mInf is null, which it is until KRVSDK.Init.
    /// </summary>
    static int Level(bool isMax) => KRVSDK.mInf?.GetGameLevel(isMax) ?? 0;
}
