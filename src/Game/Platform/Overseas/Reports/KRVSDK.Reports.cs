/*
 * Passes the game's reports on by three routes: analytics events to the IAnaly that KRVControl
 * picked, log records to __LogSender, and social-network events to Account. Nothing is stored
 * here, and only the two stream-event methods write their arguments to the engine log first.
 */
namespace Scamper.Game.Platform;

/// <summary>Log records, analytics events and social-network events.</summary>
public static partial class KRVSDK
{
    /// <summary>
    /// Looked up at every use instead of being kept, so that after KRVControl.Reset the next event
    /// gets the new implementation.
    /// </summary>
    static IAnaly Analystics => KRVControl.getAnalyImpl();

    public static void SendGPLog(string category, string action, string label) => Analystics.SendLog(category, action, label);

    public static void SendStreamEvent(string eventName, string param, bool newUserEvent)
    {
        EngineLog.Info($"SendStreamEvent:{eventName}, {param}, {newUserEvent}");
        Analystics.SendStreamEvent(eventName, param, newUserEvent);
    }

    public static void SendStreamEventJson(string eventName, string json, bool newUserEvent)
    {
        EngineLog.Info($"SendStreamEventJson:{eventName}, {json}, {newUserEvent}");
        Analystics.SendStreamEventJson(eventName, json, newUserEvent);
    }

    public static void SendViewCharges(string pageName, List<int> ids) => Analystics.SendViewCharges(pageName, ids);

    public static void SendCallCharge(string pageName, int chargeId) => Analystics.SendCallCharge(pageName, chargeId);

    public static void SendChargeSuccess(string pageName, int chargeId) => Analystics.SendChargeSuccess(pageName, chargeId);

    /// <summary>
    /// Uses the same record type as the end of a game. The result code -100 tells the two apart, as
    /// SendGameOverLog sends only 1 or 0; revives, distance and score are -1, time and coins 0.
    /// </summary>
    public static void SendStartGameLog() => __LogSender.SendPlayLog(-100, -1, -1, -1, 0, 0);

    /// <summary>
    /// A win is sent as code 1 and a loss as 0.
    /// </summary>
    public static void SendGameOverLog(bool isWin, int revieveCount, float distance, float score, int gameTimeSeconds, int coinCollection) =>
        __LogSender.SendPlayLog(isWin ? 1 : 0, revieveCount, distance, score, gameTimeSeconds, coinCollection);

    public static void SendConsumeLog(bool isBuyItem, int costCount, int coinOrDiamondId, int itemIdFor, int consumePath) =>
        __LogSender.SendConsumeLog(isBuyItem, costCount, coinOrDiamondId, itemIdFor, consumePath);

    public static void SendPageLog(bool isPage, string from, string to, string mark) => __LogSender.SendPageLog(isPage, from, to, mark);

    public static void sendFBEvent(string eventName) => Account.sendFBEvent(eventName);

    public static void sendFBEvent(string eventName, Dictionary<string, string> data) => Account.sendFBEvent(eventName, data);

    public static void sendFBEvent(string eventName, double value) => Account.sendFBEvent(eventName, value);

    /// <summary>
    /// The level travels as text: level 7 sends the one pair "fb_level" = "7".
    /// </summary>
    public static void sendCompleLevelEvent(int level) => sendFBEvent("fb_mobile_level_achieved", new Dictionary<string, string> { ["fb_level"] = $"{level}" });

    public static void sendCompletedTutorialEvent() => sendFBEvent("fb_mobile_tutorial_completion");
}
