using System.Globalization;
using System.Text.Json.Nodes;
using Scamper.Game.Activities;
using Scamper.Game.Platform;
using Scamper.Game.Progression;
using static Scamper.Game.Core.ItemManager;

namespace Scamper.Game.Online;

/// <summary>What the server's web pages are told about the player. Every JSON value is a text.</summary>
public static class PlayerReport
{
    static readonly int[] Coupons = [5, 15, 30];

    static int Roles => RoleManager.instance!.GetOwnRoleCount();
    static int Pets => PetManager.instance!.GetOwnPetCount();

    /// <summary>Face value and count of each coupon.</summary>
    public static string getTicketStr() => string.Join(',', Coupons.Select(face => $"{face}_{ItemDropMgr.GetTicket(face)}"));

    public static string getParamJson(string linkType, string actId) => new JsonObject
    {
        ["distance"] = $"{RankManager.instance.highestDistance}",
        ["ownEggCount"] = $"{Pets}",
        ["dayCharge"] = PaymentManager.instance.getChargePriceCountForToday().ToString(CultureInfo.InvariantCulture),
        ["score"] = $"{RankManager.instance.highestScore}",
        ["dropCount"] = $"{ItemDropMgr.GetActivity(0)}",
        ["statisticalStr"] = Statistics(),
        ["totalPrice"] = PaymentManager.instance.getChargeCount().ToString(CultureInfo.InvariantCulture),
        ["linkType"] = linkType,
        ["roleCount"] = $"{Roles}",
        ["id"] = actId,
        ["jewelCount"] = JewelManager.instance?.GetJewelStringData() ?? "",
        ["sceneCount"] = "0",
    }.ToJson();

    /// <summary>Coins and coupons under the keys 1 to 4, then the items of each activity under its id.</summary>
    public static string myGoods()
    {
        var goods = new JsonObject { ["1"] = $"{CountOf(ItemID.Coin)}" };
        foreach (var (place, face) in Coupons.Index()) goods[$"{place + 2}"] = $"{ItemDropMgr.GetTicket(face)}";
        foreach (var id in ItemDropMgr.actList) goods[$"{id}"] = $"{ItemDropMgr.GetActivity(id)}";
        return goods.ToJson();
    }

    static string Statistics()
    {
        int[] counts =
        [
            CountOf(ItemID.Coin), CountOf(ItemID.Diamond), CountOf(ItemID.Honey), CountOf(ItemID.Apple), Roles, Pets, VipManager.instance.IsVip() ? 1 : 0,
            CountOf(ItemID.Magnet), CountOf(ItemID.Shield), CountOf(ItemID.DoubleCoin), CountOf(ItemID.StartFly),
        ];
        var text = string.Join(',', counts.Select((count, place) => $"{place + 1}_{count}"));
        Log.d("statisticalStr: " + text);
        return text;
    }
}
