/*
 * Sends named game events through KRVSDK. Plain events and level events go out as a stream event
 * and an FB event and show a test toast, while events with JSON values go to the stream only.
 * First-visit events pass through SendOnce, which keeps a flag in Settings so that they are not
 * sent again.
 */
using System.Text.Json.Nodes;

namespace Scamper.Game.Platform.Dormant;

/// <summary>Ready-made analytics events.</summary>
public static class GameEvents
{
    /// <summary>From this level on there are no social events of single levels.</summary>
    const int SocialLevels = 100;

    public static bool isTagSend(string tag) => Settings.GetInt("tag_" + tag) == 1;

    public static void setTagSend(string tag) => Settings.SetInt("tag_" + tag, 1);

    public static void sendEnterMainPage() => SendOnce("FirstLoginScreen");

    public static void sendEnterLevelPage() => SendOnce("FirstLoginLevel");

    public static void sendEnterRolePage() => SendOnce("FirstLoginRole");

    public static void sendStartTutorial() => Send("StartTutorial");

    public static void sendEndTutorial()
    {
        Send("EndTutorial");
        KRVSDK.sendCompletedTutorialEvent();
    }

    public static void sendGameStart(int level) => SendLevel("zLevelStart", level);

    /// <summary>
    /// A win reports the completed level to KRVSDK first and then sends zLevelSuccess; a loss sends
    /// only zLevelFail.
    /// </summary>
    public static void sendGameResult(int level, bool result)
    {
        if (result) KRVSDK.sendCompleLevelEvent(level);
        SendLevel(result ? "zLevelSuccess" : "zLevelFail", level);
    }

    public static void sendLevelUp(string character, long level) => SendJson("level_up", new() { ["character"] = character, ["level"] = level });

    public static void sendSpendVirtualCurrency(string itemName, string virtualCurrencyName, double value) =>
        SendJson("spend_virtual_currency", new() { ["item_name"] = itemName, ["value"] = value, ["virtual_currency_name"] = virtualCurrencyName });

    public static void sendEarnVirtualCurrency(string virtualCurrencyName, double value) =>
        SendJson("earn_virtual_currency", new() { ["value"] = value, ["virtual_currency_name"] = virtualCurrencyName });

    /// <summary>
    /// The flag is stored before sending, so an event whose sending fails is not tried again.
    /// </summary>
    static void SendOnce(string tag)
    {
        if (isTagSend(tag)) return;
        setTagSend(tag);
        Send(tag);
    }

    static void Send(string name)
    {
        KRVSDK.SendStreamEvent(name, "", false);
        KRVSDK.sendFBEvent(name);
        KRVSDK.showTestToast(name);
    }

    /// <summary>
    /// Level 99 sends the stream event with "lv_99" and the FB event "zLevelStart_99"; level 100
    /// sends only the stream event, with "lv_100". The toast shows in both cases.
    /// </summary>
    static void SendLevel(string name, int level)
    {
        KRVSDK.SendStreamEvent(name, $"lv_{level}", false);
        if (level < SocialLevels) KRVSDK.sendFBEvent($"{name}_{level}");
        KRVSDK.showTestToast(name);
    }

    static void SendJson(string name, JsonObject values) => KRVSDK.SendStreamEventJson(name, values.ToJson(), false);
}
