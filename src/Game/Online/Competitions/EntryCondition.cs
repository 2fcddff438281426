using Scamper.Game.App;
using Scamper.Game.Platform;
using Scamper.Game.Store;
using Scamper.Game.UIKit;

namespace Scamper.Game.Online;

/// <summary>What joining a competition takes. The server writes it as code, value and charge id, joined by "_".</summary>
/// <param name="Item">The currency that is taken, or the role or pet that must be owned; null where nothing is asked for.</param>
/// <param name="Cost">How much is taken; null where the item only has to be owned.</param>
/// <param name="ChargeId">What a player who does not meet the condition is offered.</param>
public sealed record EntryCondition(Item? Item, int? Cost, int ChargeId)
{
    const int Coins = 2, Diamonds = 3, Role = 4, Pet = 8;

    /// <summary>The server's condition; null for one that cannot be read, and so cannot be met.</summary>
    public static EntryCondition? Current => Read(DataController.instance!.GetCompetitionCondition());

    public string Description => Item is null ? "" : Cost is { } cost ? $"消耗{CurrencyName}： {cost}" : $"需要拥有 {Item.name}";

    string CurrencyName => Item!.itemId == (int)ItemID.Coin ? "金币" : "钻石";

    string Question => Cost is { } cost
        ? $"参与争霸赛需要消耗{CurrencyName} {cost}，当前参与条件不足， 是否购买{CurrencyName}."
        : $"参与争霸赛需要拥有 {Item!.name}，当前参与条件不足，{(Item.tag == TagString.Role ? " " : "")}是否购买{Item.name}.";

    public static EntryCondition? Read(string text)
    {
        if (text.Length == 0) return new(null, null, -1);
        if (NumberText.ReadFields(text) is not [{ } code, { } value and >= 0, { } chargeId]) return null;
        return ItemManager.instance!.getItems().GetValueOrDefault(ItemOf(code, value)) is { } item
            ? new(item, code is Coins or Diamonds ? value : null, chargeId)
            : null;
    }

    /// <summary>The item that a condition asks for; -1 for an unknown code. A small value is the role's or the pet's index.</summary>
    public static int ItemOf(int code, int value) => code switch
    {
        Coins => (int)ItemID.Coin,
        Diamonds => (int)ItemID.Diamond,
        Role => value < (int)ItemID.Role1 ? value + (int)ItemID.Role1 : value,
        Pet => value < (int)ItemID.Pet1 ? value + (int)ItemID.Pet1 : value,
        _ => -1,
    };

    /// <summary>Takes the cost if the condition is met, and otherwise offers the purchase.</summary>
    public bool isCanJoin()
    {
        if (Item is null || (Cost is { } cost ? ItemManager.instance!.UseItem(Item.itemId, cost) : Item.Count > 0)) return true;
        DialogUI.ShowDialog(Question, OnAnswer, true, ChargeId, "", true, ItemID.None, false);
        return false;
    }

    void OnAnswer(bool isConfirmed)
    {
        if (!isConfirmed) return;
        PaymentManager.instance.StartPayment(ChargeId, -1, static (isPaid, chargeId, _) =>
        {
            if (isPaid) ChargeGoods.Deliver(chargeId, 1);
        });
    }
}
