/*
 * Checks how the server's parameter list ends up in ServerData, the GameDataManager slots and the
 * names of the price tables. Receive wraps parameters in a list with status 1 and passes it to the
 * SDK. The phone has delivered a list of its own during setup, before the constructor adds its
 * handler, so applied counts just the lists that a test sends and that are taken in completely.
 */
using Scamper.Game.Platform;
using static Scamper.Game.Core.G_DataType;

namespace Scamper.Tests;

public sealed class ServerListTests : PlatformGame
{
    int applied;

    public ServerListTests() => VantoroSDK.OnGotPackageListData += () => applied++;

    static void Receive(string parameters) => Sdk.onGotPackageListData($$"""{"status":"1","param":{{parameters}}}""");

    [Fact]
    public void ThePhonesListArrivesWithItsDateAndASecondListReplacesValues()
    {
        Assert.Equal("2026-06-10 12:00:00", ServerData.GetStringParam("datetime", ""));
        Assert.Equal((30, "30_99_2", true),
            (ServerData.GetIntParam("ClickLimitCounts", 0), ServerData.GetStringParam("DeadGiftBox", ""), ServerData.GetBoolParam("iscode", false)));
        // iscode and rate are read with defaults unlike the values sent, so a fallback would show.
        Receive("""{"iscode":0,"isshare":"yes","rate":0.5}""");
        Assert.Equal((false, true, 0.5f),
            (ServerData.GetBoolParam("iscode", true), ServerData.GetBoolParam("isshare", true), ServerData.GetFloatParam("rate", 0)));
        Assert.Equal(1, applied);
    }

    /// <summary>
    /// A 0 or x turns the confirmation and skip slots to -1, but PUSH_TYPE to 0. A quoted 2 counts
    /// as a number, 7 is stored as 1 for closeGiftConfirm, and showConfigDialog 0 outweighs
    /// isShowCostConfirm 1.
    /// </summary>
    [Theory]
    [InlineData("""{"paymentConfirm":0}""", Need_Confirm_Payment, -1)]
    [InlineData("""{"paymentConfirm":"2"}""", Need_Confirm_Payment, 2)]
    [InlineData("""{"showConfigDialog":0,"isShowCostConfirm":1}""", Need_Confirm_Currency, -1)]
    [InlineData("""{"isShowCostConfirm":"x"}""", Need_Confirm_Currency, -1)]
    [InlineData("""{"skipPropPage":"x"}""", SKIP_PROP_PAGE, -1)]
    [InlineData("""{"closeGiftConfirm":7}""", CLOSE_GIFT_CONFIRM, 1)]
    [InlineData("""{"pushType":"x"}""", PUSH_TYPE, 0)]
    [InlineData("""{"configVerV2":4}""", CONFIG_VERSION, 4)]
    public void SwitchesFillTheirSlots(string parameters, G_DataType slot, int value)
    {
        Receive(parameters);
        Assert.Equal(value, GameDataManager.getVali(slot));
    }

    [Fact]
    public void TablesAreReadAndAMalformedListStopsWithoutTheEvent()
    {
        // Rows may differ in length and numbers may be quoted. An empty item gives null, and x_4
        // gives (0, 0), without its count.
        Sdk.onGotPackageListData("""{"status":1,"dropList":{"rate2":[[1,"2"],[3]],"items":["2_50","","x_4"]},"charge":[2,100],"cardMinDis":7}""");
        Assert.Equal([[1, 2], [3]], ServerData.TresureBoxDropTable2!);
        Assert.Equal([(2, 50), null, (0, 0)], ServerData.TresureBoxItemTable!.Select(item => item is null ? ((int, int)?)null : (item.itemId, item.Count)));
        Assert.Equal(2, Sdk.ShowBuyTipUI());

        // level is read before the x in probability stops the list, so 5 is kept while cardMinDis
        // stays 7. Neither this list nor the one with status 0 raises the event.
        Sdk.onGotPackageListData("""{"status":1,"dropList":{"level":[5]},"probability":[1,"x"],"cardMinDis":9}""");
        Sdk.onGotPackageListData("""{"status":0,"cardMinDis":9}""");
        Assert.Equal([5], ServerData.TresureBoxNumTable!);
        Assert.Equal((7, 1), (GameDataManager.getVali(Card_Min_Distance), applied));
    }

    [Fact]
    public void TheServerCanNameAnotherTableButNoneOutsideItsFolder()
    {
        WriteTable("sale", new ChargeItemTmp { id = 1, itemId = 1, type = 1, content = "1_999_15" });
        // The name sale is accepted, and its row sells 999 through charge 15 at a price of 2. The
        // path is refused with one error, and the earlier table name stays.
        Receive("""{"itemChargeCfg":"sale","payShowCfg":"../../templates/scenes/Boot"}""");
        Assert.Equal(2, PaymentManager.FindItemBuyMoney(1, 999));
        Assert.Equal("pay_config", PayConfigManager.Pay_Config_File_Name);
        Assert.StartsWith("没找到配置文件--", Assert.Single(Game.Errors));
    }
}
