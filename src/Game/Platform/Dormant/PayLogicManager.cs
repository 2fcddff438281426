namespace Scamper.Game.Platform.Dormant;

public enum DealPayReason { 解锁, 升级, 一键满级, 购买物品 }

/// <summary>Sells a price row and applies the result to the inventory itself: fragments first, then coins or diamonds, then money.</summary>
public static class PayLogicManager
{
    static PaymentManager Payments => PaymentManager.instance;

    public static void dealGift(string giftTag, int uniqueId, PayPos pos, CallBack_Void_B? callback, bool needCheckSecondSure)
    {
        if (Begin(PayReason.Buy, uniqueId, 1, pos, callback))
            Payments.StartPayByTag(RequestCode(needCheckSecondSure), giftTag, 1, (paid, _, _) => callback?.Invoke(paid));
    }

    /// <summary>Only money delivers the items. After a payment in fragments, coins or diamonds that is up to the caller.</summary>
    public static void dealBuy(PayConfigItem? payItem, int itemId, int buyCount, PayPos pos, CallBack_Void_B? callback, bool needCheckSecondSure)
    {
        if (!Begin(PayReason.Buy, itemId, 1, pos, callback)) return;
        var row = payItem ?? InMoney(PaymentManager.FindItemBuyMoney(itemId, buyCount));
        new Deal(row, itemId, -1, buyCount, DealPayReason.购买物品, callback).Pay(needCheckSecondSure);
    }

    /// <summary>An unlock always asks for the second confirmation, and always grants level 1.</summary>
    public static void dealUnlock(PayConfigItem? payItem, ItemID itemId, int minLevel, PayPos pos, CallBack_Void_B? callback, bool needCheckSecondSure)
    {
        if (!Begin(PayReason.Buy, (int)itemId, minLevel, pos, callback)) return;
        new Deal(payItem ?? InMoney(PaymentManager.FindItemBuyMoney((int)itemId, 1)), (int)itemId, 1, 1, DealPayReason.解锁, callback).Pay(true);
    }

    public static void dealUpgrade(PayConfigItem? payItem, ItemID itemId, int toLevel, PayPos pos, CallBack_Void_B? callback, bool needCheckSecondSure)
    {
        if (!Begin(PayReason.Upgrade_Role, (int)itemId, toLevel, pos, callback)) return;
        var row = payItem ?? InMoney(PaymentManager.FindItemUpgradeMoney((int)itemId, toLevel));
        new Deal(row, (int)itemId, toLevel, 1, DealPayReason.升级, callback).Pay(needCheckSecondSure);
    }

    public static void dealQuickUpgrade(PayConfigItem? payItem, ItemID itemId, int maxLevel, PayPos pos, CallBack_Void_B? callback, bool needCheckSecondSure)
    {
        if (!Begin(PayReason.Upgrade_Role, (int)itemId, maxLevel, pos, callback)) return;
        var row = payItem ?? InMoney(PaymentManager.FindItemQuickUpgradeMoney((int)itemId));
        new Deal(row, (int)itemId, maxLevel, 1, DealPayReason.一键满级, callback).Pay(needCheckSecondSure);
    }

    /// <summary>Records the intent, or answers false while a payment is running.</summary>
    static bool Begin(PayReason reason, int itemId, int level, PayPos pos, CallBack_Void_B? callback)
    {
        var free = Payments.CheckCanPay();
        if (free) LogSender.SaveIntentPayInfo(reason, itemId, level, -1, pos, "");
        else callback?.Invoke(false);
        return free;
    }

    static PayConfigItem InMoney(float price) => new() { priceInMoney = price };

    static int RequestCode(bool confirm) => confirm ? -1 : PayOffers.NoConfirmation;

    sealed class Deal(PayConfigItem row, int itemId, int toLevel, int count, DealPayReason reason, CallBack_Void_B? callback)
    {
        static ItemManager Items => Inventory.Items;

        public void Pay(bool confirm)
        {
            if (row.TryPayFromInventory()) Finish(true);
            else if (row.priceInMoney > 0) BuyWithMoney(RequestCode(confirm), (paid, _, _) => Finish(paid));
            else if (row.CurrencyPrice is var (currency, _)) Payments.StartBuyItem(RequestCode(confirm), (int)currency, row.priceInLess, OnToppedUp);
            // A price of -1 means that no charge sells the thing. Missing fragments end without an answer: the caller shows its own prompt.
            else if (row.priceInFragment <= 0) Finish(row.priceInMoney == 0);
        }

        void OnToppedUp(bool paid, int chargeId, int bought)
        {
            if (paid) Pay(true);
            else Finish(false);
        }

        void BuyWithMoney(int request, CallBack_Void_BII answer)
        {
            if (reason == DealPayReason.升级) Payments.StartUpgrade(request, toLevel, itemId, answer);
            else if (reason == DealPayReason.一键满级) Payments.StartOneUpgrade(request, itemId, answer);
            else Payments.StartBuyItem(request, itemId, count, answer);
        }

        void Finish(bool paid)
        {
            if (paid && reason != DealPayReason.购买物品)
            {
                var item = Items.GetItem(itemId);
                if (reason == DealPayReason.解锁 && item.Count < 1) Items.AddItem(itemId, 1);
                if (reason == DealPayReason.一键满级 || item.Level < toLevel) Items.UpgradeItemTo(itemId, toLevel);
            }
            callback?.Invoke(paid);
        }
    }
}
