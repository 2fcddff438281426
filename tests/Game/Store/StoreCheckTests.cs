using Scamper.Game;
using Scamper.Studio;

namespace Scamper.Tests;

public sealed class StoreCheckTests
{
    [Theory]
    [InlineData("GiftConfig", "GiftContent=\"2_2000,1_3,3_2\"", "GiftContent=\"\"", "data/GiftConfig: row 305")]
    [InlineData("GiftConfig", "9_22,10_7", "9_20,10_7", "data/ShopConfig: row 9")]
    [InlineData("GiftConfig", " GiftFirstBuy=\"1_50,2_8000,3_5,20_3\"", "", "Store/Managers: tier 1 of m_CUDesc")]
    [InlineData("GiftConfig", "108,109,110", "108,108,110", "data/GiftConfig: row 310")]
    [InlineData("pay_config", "priceInMoney=\"25\"", "priceInMoney=\"30\"", "data/GiftConfig: row 308")]
    [InlineData("pay_config", "priceInCoin=\"90000\"", "", "data/RoleAttrConfig: row 108")]
    [InlineData("item_charge", "109_1_46", "109_1_45", "data/RoleAttrConfig: row 109")]
    [InlineData("chargeItems", "购买专属礼包\"", "购买专属礼包\" isGift=\"1\"", "data/chargeItems: row 16")]
    [InlineData("ShopConfig", "price=\"25元\"", "price=\"20元\"", "data/ShopConfig: row 12")]
    [InlineData("ShopConfig", "id=\"1\" ", "id=\"15\" ", "data/ShopConfig: row 15")]
    [InlineData("ShopConfig", "itemCount=\"140\"", "itemCount=\"600\"", "data/ShopConfig: row 3")]
    [InlineData("ShopConfig", "isBuyOnce=\"1\" flag=\"限一次\"", "", "data/ShopConfig: row 14")]
    [InlineData("ShopConfig-vios", "chargeId=\"26\"", "chargeId=\"0\"", "data/ShopConfig-vios: row 5")]
    [InlineData("VipConfig", ",20_1", "", "data/VipConfig: row 1")]
    [InlineData("pay_config", "VIP会员\" priceInMoney=\"20\"", "VIP会员\" priceInMoney=\"15\"", "data/VipConfig: row 1")]
    public void ABrokenRuleIsNamedWithItsTableAndRow(string table, string sound, string broken, string place)
    {
        using var game = GameWith(table, sound, broken);
        new StoreCheck().Run();
        Assert.StartsWith(place, Assert.Single(game.Errors));
    }

    [Fact]
    public void EachChargeSellsOneThing()
    {
        using var game = GameWith("item_charge", "301_1_31", "301_1_30");
        ChargeCheck.Run();
        Assert.Equal(["row 31: item_charge sells nothing", "row 30: item_charge sells different things"],
            game.Errors.Select(error => error["data/chargeItems: ".Length..^" for it".Length]));
    }

    [Theory]
    [InlineData("ShopConfig", "itemCount=\"600\"", "itemCount=\"400\"", "data/ShopConfig: row 4: it is worse value than the smaller row 3")]
    [InlineData("GiftConfig", "9_48,10_16", "9_44,10_12", "data/GiftConfig: row 307: it is worse value than pack 306")]
    [InlineData("GiftConfig", "9_22,10_7", "9_20,10_4", "data/GiftConfig: row 306: it costs 6元, and its contents only 5.6元")]
    [InlineData("GiftConfig", "1_80,2_15000,3_3", "1_40,2_10000,3_3", "data/GiftConfig: row 315: it is worse value than pack 304")]
    [InlineData("GiftConfig", "1_12,2_1200,3_2,20_1", "1_8,2_800,3_2,20_1", "data/GiftConfig: row 313: it is worse value than pack 312")]
    [InlineData("GiftConfig", "1_50,2_8000,3_5,20_3", "1_50,2_8000,3_5", "data/GiftConfig: row 312: its GiftFirstBuy must be larger")]
    [InlineData("pay_config", "priceInDiamond=\"980\"", "priceInDiamond=\"900\"", "data/GiftConfig: row 324: it must cost more than the 900")]
    public void APackOfPoorValueIsNamedWithItsTableAndRow(string table, string sound, string broken, string fault)
    {
        using var game = GameWith(table, sound, broken);
        new PackValueCheck().Run();
        Assert.StartsWith(fault, Assert.Single(game.Errors));
    }

    /// <summary>The packaged tables with one change, and as much of the templates as the checks read.</summary>
    static TestGame GameWith(string table, string sound, string broken)
    {
        const string Stall = """
            <Object name="Stall">
              <Object name="A"><PropOffer item="StartFly" currency="Coin" price="2000"/></Object>
              <Object name="B"><PropOffer item="Shield" currency="Diamond" price="5"/></Object>
              <Object name="C"><PropOffer item="Magnet" currency="Diamond" price="10"/></Object>
              <Object name="D"><PropOffer item="DoubleCoin" currency="Diamond" price="30"/></Object>
            </Object>
            """;
        const string Menu = """
            <Object name="MainUI">
              <WorldCupRefund roles="112 113 114" roleRefund="140 270" shoes="1512 1513 1514" shoesRefund="50 70" pack="324" packDeduction="120"/>
            </Object>
            """;
        var tables = Directory.GetFiles(Path.Combine(Launch.Home, "content/tables/data"), "*.xml")
            .Select(file => (Name: Path.GetFileNameWithoutExtension(file), Text: File.ReadAllText(file)))
            .Select(file => ($"tables/data/{file.Name}.xml", file.Name == table ? file.Text.Replace(sound, broken) : file.Text));
        const string Managers = "templates/Store/Managers.xml";
        var managers = File.ReadAllText(Path.Combine(Launch.Home, "content", Managers));
        return new([.. tables, (Managers, managers), ("templates/Store/Shop/Stall.xml", Stall), ("templates/UI/currentUI/MainUI.xml", Menu)]);
    }
}
