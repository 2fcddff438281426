/*
 * Gathers scores, payments and inventory from the game's managers and shapes them for the
 * operations SDK. Push hands the values over directly, while ForWebPage and RankRecord build JSON
 * text that Logged writes to the log and returns for the caller to send.
 */
using System.Text.Json.Nodes;

namespace Scamper.Game.Platform;

/// <summary>What the operations SDK is told about the player.</summary>
static class PlayerParameters
{
    /// <summary>
    /// These three read 0 while their manager does not exist, so the player can be described at any
    /// time.
    /// </summary>
    static int Score => RankManager.instance?.highestScore ?? 0;
    static float PaidToday => PaymentManager.instance?.curDayPayTotal ?? 0;
    static float PaidInAll => PaymentManager.instance?.totalPay ?? 0;

    /// <summary>
    /// The casts cut off fractions: 12.5 paid is pushed as 12, whereas ForWebPage keeps the
    /// fraction.
    /// </summary>
    public static void Push(IQov sdk) => sdk.SetParamJson(Score, (int)PaidToday, (int)PaidInAll, ItemManager.CountOf(ItemID.GameLevel), Inventory.Text);

    public static string ForWebPage(string linkType) => Logged("openOldRank:", new()
    {
        ["distance"] = $"{RankManager.instance?.highestDistance ?? 0}",
        ["score"] = $"{Score}",
        ["dropCount"] = Inventory.Text,
        ["dayCharge"] = $"{PaidToday}",
        ["totalPrice"] = $"{PaidInAll}",
        ["level"] = ItemManager.CountOf(ItemID.GameLevel),
        ["linkType"] = linkType,
    });

    public static string RankRecord(int score, string? nickname)
    {
        // Stays "0" unless Game_Status is set, in which case the stored start time is sent.
        var startTime = "0";
        if (GameDataManager.getVali(G_DataType.Game_Status) != 0)
        {
            startTime = GameDataManager.getValstr(G_DataType.Game_Time_Start, tryParse: true);
            Log.d("game start at : " + startTime);
        }
        // The server expects the time of the upload under "distance".
        return Logged("uploadScore:", new()
        {
            ["score"] = score, ["startTime"] = startTime, ["nickname"] = nickname, ["distance"] = $"{Clock.Now:yyyy-MM-dd HH:mm:ss}",
        });
    }

    /// <summary>
    /// Serialises once, so that the logged text is exactly the text returned.
    /// </summary>
    static string Logged(string prefix, JsonObject record)
    {
        var text = record.ToJson();
        Log.d(prefix + text);
        return text;
    }
}
