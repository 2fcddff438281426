using static Scamper.Game.Platform.PaymentResultCode;

namespace Scamper.Game.Platform;

/// <param name="alreadyAddToUserData">Whether the manager has granted the items itself.</param>
public delegate void OnPayResult(int requestCode, int resultCode, int chargeId, bool alreadyAddToUserData);

public delegate void OnPayEvent(bool isReq);

public delegate void OnLoadResult();

/// <summary>Runs every purchase for real money. A request becomes a <see cref="PayOrder"/>, and its callback is called at most once, with
/// (success, charge id, count). A request that is refused gets (false, -1, -1) at once.</summary>
public sealed partial class PaymentManager : Component
{
    /// <summary>A payment blocks new requests for this many seconds at most, even while the SDK is still charging.</summary>
    const double BusySeconds = 3;

    public const string OrderInProgress = "上个支付订单进行中";

    public static PaymentManager instance = null!;

    /// <summary>Switches on the confirmations and hooks of <see cref="PayOffers"/>.</summary>
    public static bool keepSpecialFunc;

    /// <summary>Told true when a payment starts and false on its result.</summary>
    public static OnPayEvent? OnPayEvent;

    /// <summary>Grants what a charge sells, as often as the number says. The store installs it.</summary>
    public static Action<int, int>? DeliverGoods;

    /// <summary>Called once, when the spend record has loaded.</summary>
    public static OnLoadResult? onResult;

    public PaymentSDK paymentSdk = null!;

    /// <summary>The orders that went to the SDK and may have been paid, oldest first. Those that are closed had no definite result.</summary>
    readonly List<PayOrder> sent = [];
    readonly PayOffers offers;
    PayOrder? latest, busyWith;
    double lastPayTime;
    bool _isPlaying;

    public PaymentManager() => offers = new(this);

    /// <summary>Raised with (true, charge id) when a charge goes to the SDK, and with (false, -1) on every result.</summary>
    public static event Action<bool, int>? OnPayTriggerEvent;

    public event OnPayResult? onPayResult;

    public static bool isInited { get; private set; }

    public bool isStartPaying
    {
        get
        {
            if (_isPlaying && Clock.Real - lastPayTime >= BusySeconds)
            {
                Log.d($"TotalSeconds: {Clock.Real - lastPayTime}");
                _isPlaying = false;
            }
            return _isPlaying;
        }
        set
        {
            Log.d($"isPaying >>> {value}");
            (_isPlaying, lastPayTime) = (value, Clock.Real);
        }
    }

    public bool CheckCanPay() => !isStartPaying;

    /// <summary>Buys the smallest offer of an item that gives at least that many. The manager grants the items.</summary>
    public void StartBuyItem(int request, int itemId, int nums, CallBack_Void_BII? callback) => StartPay(request, itemId, nums, ChargeType.ITEM, callback);

    public bool StartBuyItem(int requestCode, ItemID itemId, int nums)
    {
        StartBuyItem(requestCode, (int)itemId, nums, null);
        return true;
    }

    /// <summary>Pays for an upgrade, which the caller grants. True if the payment has started.</summary>
    public bool StartUpgrade(int requestCode, int toLv, int id, CallBack_Void_BII? callback = null) =>
        StartPay(requestCode, id, toLv, ChargeType.UPGRADE, callback);

    public bool StartOneUpgrade(int requestCode, int itemId, CallBack_Void_BII? callback = null) =>
        StartPay(requestCode, itemId, 1, ChargeType.ONEKEY_UPGRADE, callback);

    /// <summary>Pays for the first row of a tag's entry, whatever the count, and delivers that row or the whole bundle.</summary>
    public bool StartPayByTag(int requestCode, string tag, int nums, CallBack_Void_BII? callback = null)
    {
        var entry = FindChargeItemByTag(tag);
        return Open(entry, entry?.content.FirstOrDefault(), requestCode, callback) is { } order && Begin(order);
    }

    /// <summary>Pays a charge directly. The caller grants the goods.</summary>
    /// <param name="goods">What he will grant if that is not what the charge sells, as <see cref="OrderGoods"/> lists it.</param>
    public void StartPayment(int chargeId, int requestCode, CallBack_Void_BII? callback = null, string? goods = null)
    {
        if (Open(null, new() { chargeId = chargeId }, requestCode, callback) is not { } order) return;
        if (goods is not null) order.Goods = goods;
        Begin(order);
    }

    /// <summary>A large charge skips the offers and does not make the manager busy.</summary>
    public void StartLargePayment(int chargeId, CallBack_Void_BII? _onPayResult, string channel)
    {
        if (Open(null, new() { chargeId = chargeId }, latest?.RequestCode ?? 0, _onPayResult) is { } order) SendToSdk(order, channel);
    }

    public void StartLargePayment(string tag, CallBack_Void_BII? _onPayResult, string channel)
    {
        var entry = FindChargeItemByTag(tag);
        if (entry is not { content.Count: > 0 }) EngineLog.Error("计费表里面没有配置大额计费点信息！");
        if (Open(entry, entry?.content.FirstOrDefault(), latest?.RequestCode ?? 0, _onPayResult) is { } order) SendToSdk(order, channel);
    }

    /// <summary>Whether an item or an upgrade may have been paid already, and a second order would bring nothing more. Such an order fails.</summary>
    public bool IsOnOrder(ChargeType type, int itemId, int nums) => getChargeConfig(type, itemId, nums) is { } charge && IsOnOrder(charge.chargeId, itemId);

    public ChargeItem? getNearChargeItem() => latest?.Entry;

    public ChargeItemContent? getNearChargeItemContent() => latest?.Row;

    public void SetPaymentListener(OnStartPayListener? listener) => offers.mPayListener = listener;

    public void RegisterCostCurrencyCallback(OnCostCurrencyListener? callback) => offers.mCostCurrencyCallback = callback;

    public bool IsNeedShowChargeGiftUI(bool isGiftCharge) => offers.IsNeedShowChargeGiftUI(isGiftCharge);

    public bool IsNeedShowMonthGiftUI(float money) => MonthlyOffer.IsNeedShowMonthGiftUI(money);

    /// <summary>A result of the SDK. Results name no charge, and come in the order of the charges: each closes the oldest open order that went
    /// there in an earlier frame, so a repeated result closes nothing.</summary>
    public void OnPayHandleResult(int resultCode, int cid1, int _price)
    {
        if (sent.Find(static order => !order.Closed) is { } oldest && oldest.SentInFrame < Clock.Frame) Close(oldest, resultCode);
        else EngineLog.Info($"OnPayHandleResult___{resultCode}: no order is waiting for a result");
    }

    /// <summary>Ends the latest order, unless the SDK has it already.</summary>
    public void OnCancel(int code)
    {
        if (latest is { SentInFrame: null }) Cancel(latest, code);
    }

    protected override void OnCreated()
    {
        SDKManager.Instance?.Empty();
        instance = this;
        Owner.Survives = true;
        JavaInterface.OnPayResultHandle += OnPayHandleResult;
        if (Owner.Get<PaymentSDK>() is { } sdk) (paymentSdk = sdk).initPaymentSDK(null);
        else EngineLog.Error("paymentSDK Empty");
        Initialize();
        spending.Load();
        onResult?.Invoke();
        isInited = true;
    }

    protected override void OnDestroyed() => JavaInterface.OnPayResultHandle -= OnPayHandleResult;

    internal static void TellTriggered(int chargeId) => OnPayTriggerEvent?.Invoke(true, chargeId);

    /// <summary>Makes the manager busy with an order and takes it through the offers to the SDK.</summary>
    internal bool Begin(PayOrder order)
    {
        Log.d($"StartPayment__False , {order.Charge.chargeId}");
        OnPayEvent?.Invoke(true);
        (busyWith, isStartPaying) = (order, true);
        if (!MonthGiftManager.IsMonthGiftCharge(order.Charge.chargeId) && IsNeedShowMonthGiftUI(order.Charge.money))
            new MonthlyOffer(this, offers, order).ShowMonthGiftUI();
        else if (!offers.RunStartHooks(order)) SendToSdk(order);
        return true;
    }

    internal void SendToSdk(PayOrder order, string? largeChannel = null)
    {
        if (order.Closed || order.SentInFrame is not null) return;
        var isRepeated = IsOnOrder(order.Charge.chargeId, order.Row.itemId);
        if (isRepeated) VantoroManager.UI?.ShowAlertTip(OrderInProgress);
        if (isRepeated || !paymentSdk.CanCharge)
        {
            Close(order, PAYMENT_FAILED);
            return;
        }
        order.SentInFrame = Clock.Frame;
        sent.Add(order);
        paymentSdk.SetOrderGoods(order.Goods);
        if (largeChannel is null) paymentSdk.startPayment(order.Charge.chargeId);
        else paymentSdk.StartLargePayment(order.Charge.chargeId, largeChannel);
    }

    /// <param name="itemId">The item that an upgrade is for.</param>
    internal bool IsOnOrder(int chargeId, int itemId = 0) =>
        getChargeItem(chargeId) is { isOneOff: > 0 } && sent.Exists(order => order.Brings(chargeId, itemId));

    internal void Cancel(PayOrder order, int code)
    {
        Log.d("cancel payment");
        if (order.SentInFrame is null) Close(order, code);
    }

    /// <summary>Books an order's result and tells everybody, once.
    /// Nothing is saved here: the end of the frame saves the totals and all goods together.</summary>
    internal void Close(PayOrder order, int resultCode)
    {
        if (order.Closed) return;
        order.Closed = true;
        var charge = order.Charge;
        var paid = resultCode == PAYMENT_SUCCESS;
        Log.d($"OnPayHandleResult___{resultCode}__{order.RequestCode}__{charge.chargeId}");
        OnPayTriggerEvent?.Invoke(false, -1);
        OnPayEvent?.Invoke(false);
        // Without a definite result the order may have been paid, and can still be reported at a later start.
        if (resultCode != PAYMENT_NORESULT) sent.Remove(order);
        if (paid) spending.Add(charge);
        var delivered = paid && order.Deliver();
        if (order == busyWith) isStartPaying = false;
        onPayResult?.Invoke(order.RequestCode, resultCode, charge.chargeId, delivered);
        order.Callback?.Invoke(paid, charge.chargeId, order.Row.nums);
        if (resultCode == PAYMENT_OPERATORE_CANCEL) offers.OfferSmallGift(charge);
    }

    bool StartPay(int requestCode, int itemId, int nums, ChargeType type, CallBack_Void_BII? callback)
    {
        var entry = Tables.EntryFor(type, itemId);
        if (Open(entry, entry is null ? null : ChargeTables.NearestRow(entry, nums), requestCode, callback) is not { } order) return false;
        Log.d($"StartPay : {itemId}__{nums}_花费_{order.Charge.money}_元_");
        if (Device.Platform == DevicePlatform.IPhone) GameDataManager.setVal(G_DataType.Need_Confirm_Currency, 1);
        return !offers.AskSecondConfirmation(order, nums) && Begin(order);
    }

    /// <summary>A new order; or null, after answering false, while the manager is busy or if nothing sells the row.</summary>
    PayOrder? Open(ChargeItem? entry, ChargeItemContent? row, int requestCode, CallBack_Void_BII? callback)
    {
        if (CheckCanPay() && Tables.ChargeOf(row) is { } charge) return latest = new(charge, entry, row!, requestCode, callback);
        callback?.Invoke(false, -1, -1);
        return null;
    }

    [GameStart]
    internal static void Reset()
    {
        keepSpecialFunc = false;
        isInited = false;
        OnPayEvent = null;
        DeliverGoods = null;
        onResult = null;
        OnPayTriggerEvent = null;
    }
}
