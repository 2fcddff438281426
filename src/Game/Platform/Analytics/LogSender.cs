/*
 * Gathers run, spending, payment, item and page data and hands it to the log SDK. Initialize
 * subscribes to payment results and item count changes, which lead to sendPaymentLog and
 * sendConsumeLog; the other records start from direct calls. Those two read curPayLog, the shared
 * intent that SaveIntentPayInfo must fill before the purchase or spending happens. The records all
 * leave through the private Send.
 */
using System.Text.Json.Nodes;
using static Scamper.Game.Core.G_DataType;
using static Scamper.Game.Core.GameDataManager;

namespace Scamper.Game.Platform;

/// <summary>Builds the analytics records. Offline, only page records are sent.</summary>
public sealed class LogSender : Component
{
    const int StartOfRun = -100;

    /// <summary>
    /// Stays in place after a record is sent, so later spending without a new intent is logged with
    /// the same item and path.
    /// </summary>
    static PayLogInfo curPayLog = new();

    /// <summary>
    /// Hands out the live object: the next SaveIntentPayInfo changes it in place, while Forget
    /// leaves it behind and starts a new one.
    /// </summary>
    public static PayLogInfo LastPayInfo => curPayLog;
    public static int CurLevel => CurrentGaming ? getVali(Game_Level) : NoLevel;
    /// <summary>
    /// Four GameLevel items give 5; without an item manager, or before level mode is entered, it is
    /// 0.
    /// </summary>
    public static int MaxLevel => ItemManager.instance is not null && HasEnterLevelMode ? ItemManager.CountOf(ItemID.GameLevel) + 1 : 0;

    public bool IsHaveInternet => Device.HasNetwork();

    static ILog Sdk => ServerLibControl.getLog();

    /// <summary>Notes what the next purchase or spending is for.</summary>
    public static void SaveIntentPayInfo(PayReason reason, int itemId, int itemLevel, int param2, PayPos path, string extra)
    {
        curPayLog.type = (int)reason;
        curPayLog.itemId = itemId;
        curPayLog.level = itemLevel;
        curPayLog.pos = param2;
        curPayLog.extra = extra;
        curPayLog.path = (int)path;
        curPayLog.time = (int)Clock.Real;
    }

    /// <summary>
    /// Call it once per component: a second call would add OnPayResult again and log a payment
    /// twice.
    /// </summary>
    public void Initialize()
    {
        PaymentManager.instance.onPayResult += OnPayResult;
        GameEventDispatcher.addListener(ItemCountChangeEvent.ITEM_COUNT_CHAGE_EVENT_TAG, OnItemCountListener);
        Sdk.doInitLog();
    }

    public void SendStartGameLog() => sendPlayLog(StartOfRun);

    public void sendPlayLog(bool isSuccess) => sendPlayLog(isSuccess ? 1 : 0);

    public void sendPlayLog(int code)
    {
        if (!IsHaveInternet) return;
        // Each spent item becomes a string of id and count, so 3 of item 12 and 1 of item 15 give
        // ["12_3","15_1"].
        var cost = new JsonArray([.. getCostItems().Values.Select(item => JsonValue.Create($"{item.itemId}_{item.Count}"))]).ToJson();
        var hero = HeroId.InRun();
        var score = getVali(Score_Game);
        var stars = getVali(Game_Star);
        var coins = getVali(Coin_Collection);
        var distance = RankManager.RunDistance;
        var level = getVali(Game_Level);
        var revives = getVali(Resurrect_Count);
        var path = getVali(游戏难度);
        var diamonds = ItemManager.CountOf(ItemID.Diamond);
        var items = Inventory.Text;
        var time = (int)DynamicData.RunTime;
        Log.d("游戏星级：" + stars);
        Send(LogType.死亡日志, () => Sdk.sendPlayLog(hero, score, stars, coins, distance, level, revives, cost, diamonds, code, items, time, path),
            ("setDeathHeroId", hero), ("setDeathScore", score), ("setDeathGameStar", stars), ("setDeathCoinCollection", coins),
            ("setDeathDistance", distance), ("setDeathRoadName", level), ("setDeathRevieveCount", revives), ("setDeathItemCosts", cost),
            ("setDeathDiamondNum", diamonds), ("setDeathResult", code), ("setDeathItems", items), ("setDeathGameTime", time), ("setDeathPath", path));
    }

    /// <param name="itemId">What was bought; 0 or less takes the item of the intent.</param>
    public void sendConsumeLog(int cost, int costItemId, int itemId)
    {
        if (!IsHaveInternet) return;
        var hero = HeroId.Of(curPayLog);
        // OnItemCountListener passes -1, so its records take the item from the intent.
        var item = itemId > 0 ? itemId : curPayLog.itemId;
        var path = curPayLog.path;
        Send(LogType.消费日志, () => Sdk.sendConsumeLog(curPayLog.type == (int)PayReason.Buy, hero, costItemId, item, CurLevel, cost, path, MaxLevel),
            ("setConsumeHeroId", hero), ("setConsumeCardNum", costItemId), ("setConsumeItemId", item), ("setConsumeDistance", CurLevel),
            ("setConsumeDiamondNum", cost), ("setConsumePath", path), ("setConsumeMaxLevel", MaxLevel));
    }

    public void sendPaymentLog(int chargeId)
    {
        if (!IsHaveInternet) return;
        // An unknown charge id ends here, before both the SDK's pay call and the record.
        if (PaymentManager.instance.getChargeItem(chargeId) is not { } charge)
        {
            Log.d($"sendPaymentLog Exception ====there is no charge {chargeId}");
            return;
        }
        SDKManager.Instance.sdkInstance.pay((int)charge.money, charge.count, charge.desc, 1);
        var hero = HeroId.Of(curPayLog);
        var path = curPayLog.path;
        Send(LogType.计费日志, () => Sdk.sendPaymentLog(chargeId, hero, charge.money, CurLevel, path, MaxLevel),
            ("setChargeId", chargeId), ("setChargeHeroId", hero), ("setChargeMoney", charge.money), ("setChargeLevel", CurLevel),
            ("setChargePath", path), ("setChargeMaxLevel", MaxLevel));
    }

    public void SendCollectInfo(Item item, int type) => SendCollectInfo([item], type);

    public void SendCollectInfo(List<Item> items, int type)
    {
        if (!IsHaveInternet) return;
        // A comma follows the last item too, as in "12_3,15_1,"; an empty list gives an empty
        // text, which is still sent.
        var message = string.Concat(items.Select(item => $"{item.itemId}_{item.Count},"));
        var mode = getVali(Game_Mode);
        Send(LogType.产出日志, () => Sdk.SendCollectInfo(type, message, mode), ("setOutPutType", type), ("setOutPutItems", message), ("setOutPutGamemode", mode));
    }

    /// <summary>Records a jump between two screens, or, if it is no page, a click on a screen's button.</summary>
    public void SendPageLog(bool isPage, string from, string to, string mark = "")
    {
        Log.d($"发送界面跳转日志 ： {from}__{to}__{mark}");
        // The setter gets 1 for a page jump and 2 for a click, because Send handles int, float and
        // string, and a bool would fail its cast.
        Send(LogType.页面跳转日志, () => Sdk.SendPageLog(isPage, from, to, mark),
            ("setPageType", isPage ? 1 : 2), ("setPageFrom", from), ("setPageTo", to), ("setPageRemark", mark));
    }

    protected override void OnDestroyed()
    {
        PaymentManager.instance?.onPayResult -= OnPayResult;
        GameEventDispatcher.removeListener(ItemCountChangeEvent.ITEM_COUNT_CHAGE_EVENT_TAG, OnItemCountListener);
    }

    /// <summary>
    /// The order matters: InitLog opens the record, then it is filled, then SendLog sends it.
    /// Log_CN overrides CallMethod only, so there the typed operation falls on an empty base
    /// method; an ILog that overrides both ways would fill the record twice.
    /// </summary>
    static void Send(LogType type, Action typedRecord, params ReadOnlySpan<(string Setter, object Value)> fields)
    {
        Sdk.InitLog(type);
        typedRecord();
        foreach (var (setter, value) in fields)
            if (value is int whole) Sdk.CallMethod(setter, whole);
            else if (value is float number) Sdk.CallMethod(setter, number);
            else Sdk.CallMethod(setter, (string)value);
        Sdk.SendLog(type);
    }

    void OnPayResult(int requestCode, int resultCode, int chargeId, bool alreadyAddToUserData)
    {
        if (resultCode == PaymentResultCode.PAYMENT_SUCCESS) sendPaymentLog(chargeId);
    }

    void OnItemCountListener(object? sender, GameEvent evt)
    {
        // A change of -5 is logged as a cost of 5. Gains, other items and changes with needSendLog
        // off are left out.
        if (evt is ItemCountChangeEvent { isConsume: true, needSendLog: true, itemId: ItemID.Diamond or ItemID.Coin } spent)
            sendConsumeLog(-spent.nums, (int)spent.itemId, -1);
    }

    [GameStart]
    internal static void Forget() => curPayLog = new();
}
