/*
 * Verifies the analytics records and the error log that the game leaves on the phone. Spending,
 * runs and page changes are triggered through ItemManager and LogSender, then read back from the
 * record file, so the order of the preceding calls decides what a record contains. UILogCollect is
 * tested against log files placed in its folder beforehand.
 */
using Scamper.Game.Platform;
using Scamper.Phone;

namespace Scamper.Tests;

public sealed class RecordTests : PlatformGame
{
    static LogSender Sender => VantoroManager.instance.logSender;

    [Fact]
    public void OnlyLoggedSpendingOfCurrencyMakesAConsumeRecordWithTheLastIntent()
    {
        Items.AddItem(ItemID.Coin, 500);
        Items.AddItem(ItemID.Magnet, 1);
        Items.UseItem(ItemID.Magnet, 1);
        // Adding coins, using a magnet and this unlogged use leave no consume record; the single
        // one comes from the 150 coins below.
        Items.UseItemWithoutLog(2, 10);
        // Has to precede the spending, because the record takes its details from the last saved
        // intent: 101 and 3 reappear in 4_101_3_0_0_0.
        LogSender.SaveIntentPayInfo(PayReason.Upgrade_Role, 101, 3, -1, PayPos.升级界面, "");
        Items.UseItem(ItemID.Coin, 150);
        Assert.Equal(
            """{"type":2,"setConsumeHeroId":"4_101_3_0_0_0","setConsumeCardNum":2,"setConsumeItemId":101,"setConsumeDistance":-9999,"""
            + "\"setConsumeDiamondNum\":150,\"setConsumePath\":10,\"setConsumeMaxLevel\":0}",
            Assert.Single(Records, record => record.optInt("type") == 2).ToJson());
    }

    [Fact]
    public void ThePlayRecordNamesTheHeroAndWhatTheRunUsed()
    {
        foreach (var (slot, id) in ((G_DataType, int)[])[(G_DataType.Role_Id, 101), (G_DataType.Pet_ID, -1), (G_DataType.Snow_Board_Index, 961)])
            GameDataManager.setVal(slot, id);
        // The record cuts this to 123 and does not round it.
        GameDataManager.setVal(G_DataType.Distance_Game, 123.9f);
        GameDataManager.addCostItem(20, 2);
        Sender.sendPlayLog(false);
        var record = Records[^1];
        Assert.Equal(("101_1_-1_-1_-1_-1_961_1_0", 123, """["20_2"]"""),
            (record.optString("setDeathHeroId"), record.optInt("setDeathDistance"), record.optString("setDeathItemCosts")));
        Assert.Empty(Game.Errors);
    }

    [Fact]
    public void PageRecordsGoOutOfflineAndTheFileKeepsTheNewestWithinItsLimit()
    {
        GoOffline();
        // The character takes three bytes in UTF-8, so one remark is 30,000 bytes and 80 of them
        // are 2.4 million.
        var remark = new string('长', 10_000);
        for (var i = 0; i < 80; i++)
        {
            Sender.SendPageLog(false, "主界面", $"{i}", remark);
            Assert.InRange(new FileInfo(RecordFile.Location).Length, 1, RecordFile.Limit);
        }
        // What remains must be the newest records without a gap: if 5 are left, they are pages 75
        // to 79.
        Assert.Equal(Enumerable.Range(80 - Records.Count, Records.Count), Records.Select(record => record.optInt("setPageTo")));
        Assert.Contains("主界面", File.ReadLines(RecordFile.Location).First());
    }

    [Theory]
    [InlineData("9999999", true), InlineData("0000001", false)]
    public void ErrorsAreCollectedOnTheTestChannelAfterTheOldLogIsMovedAside(string channel, bool collected)
    {
        Restart(PhoneProfile.Default with { Channel = channel });
        List<string> severe = [];
        UILogCollect.Instance!.SetSender(severe.Add);
        // log_back_0.txt is already taken, so the old log has to move to log_back_1.txt.
        foreach (var name in (string[])["log.txt", "log_back_0.txt"]) SafeFile.Write(Path.Combine(UILogCollect.Folder, name), "old");
        EngineLog.Error("broken");
        EngineLog.Warning("an OutOfMemoryException");
        Game.Step();
        Assert.StartsWith(collected ? "broken--------------" : "old", File.ReadAllText(Path.Combine(UILogCollect.Folder, "log.txt")));
        Assert.Equal(collected, File.Exists(Path.Combine(UILogCollect.Folder, "log_back_1.txt")));
        // On both channels the sender gets the memory warning but not the plain error.
        Assert.Equal(["an OutOfMemoryException=>"], severe);
        Assert.StartsWith(Game.DataFolder, UILogCollect.Folder);
    }
}
