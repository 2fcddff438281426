/*
 * Takes the account SDK's text messages, logs them, parses them and passes the result to callback.
 * While that is null, a message is logged and goes no further, apart from the package list, which
 * goes to KRVSDK, and the invalid-code tip, which goes to KRVSDK.mInf.
 */
using System.Runtime.CompilerServices;

namespace Scamper.Game.Platform;

/// <summary>Receives the messages of the overseas account SDK.</summary>
public sealed class SDKCallbackInf : Component
{
    /// <summary>Gets the parsed messages. This edition installs none.</summary>
    public SDKCallback? callback { get; set; }

    public void onGotPackListData(string text) => KRVSDK.TakePackageList(Logged(text));

    public void onMailCountChanged(string text)
    {
        // Text that isn't a whole number is logged and then dropped.
        if (int.TryParse(Logged(text), out var count)) callback?.OnMailCountChanged(count);
    }

    public void UseUIMode(string text)
    {
        if (int.TryParse(Logged(text), out var mode)) callback?.UseUIMode(mode);
    }

    public void jumpPage(string text)
    {
        EngineLog.Info("SDKCallbackInf jumpPage : " + text);
        callback?.JumpPage(text);
    }

    public void giveUserReward(string text)
    {
        // A failed reply gives null and stops here, but an empty reward list is still passed on.
        if (GRewardItem.ParseList(Logged(text)) is { } rewards) callback?.OnGotServerData(text, rewards);
    }

    public void reduceUserItems(string text)
    {
        // Needs two fields or more: 7 and 3 take three of item 7, and further fields are ignored.
        if (NumberText.Fields(Logged(text), fallback: 0) is [var item, var count, ..])
            callback?.OnGotServerData(text, [new() { itemId = item, count = count, type = GRewardType.消耗物品 }]);
    }

    public void onGotCDKey(string text)
    {
        // giveUserReward gets the raw text and parses it again, so an accepted code is logged
        // under both names.
        if (JsonExtension.ParseObject(Logged(text)) is { } reply && reply.optString("status") != "0") giveUserReward(text);
        else KRVSDK.mInf?.ShowTips("Invalid Code");
    }

    public void commonMethod(string text)
    {
        var call = JsonExtension.ParseObject(text);
        EngineLog.Info($"SDKCallbackInf commonMethod:{call.optString("method")},{call.optString("param")}");
    }

    protected override void OnCreated() => Owner.Survives = true;

    /// <summary>
    /// The compiler fills in the caller's name, so call this directly from the message's own
    /// method.
    /// </summary>
    static string Logged(string text, [CallerMemberName] string method = "")
    {
        EngineLog.Info($"SDKCallbackInf {method}:{text}");
        return text;
    }
}
