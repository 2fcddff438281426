using Scamper.Game;
using Scamper.Studio;

namespace Scamper.Tests;

public sealed class StoreCheckTests
{
    [Theory]
    [InlineData("GiftConfig", "GiftContent=\"2_2000,1_3,3_2\"", "GiftContent=\"\"", "data/GiftConfig: row 305")]
    [InlineData("GiftConfig", "9_22,10_7", "9_20,10_7", "data/ShopConfig: row 9")]
    [InlineData("GiftConfig", " GiftFirstBuy=\"1_50,2_8000,3_5,20_3\"", "", "Store/Managers: tier 1 of m_CUDesc")]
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
    public void ABrokenRuleIsNamedWithItsTableAndRow(string table, string sound, string broken, string place)
    {
        var tables = Directory.GetFiles(Path.Combine(Launch.Home, "content/tables/data"), "*.xml")
            .Select(file => (Name: Path.GetFileNameWithoutExtension(file), Text: File.ReadAllText(file)))
            .Select(file => ($"tables/data/{file.Name}.xml", file.Name == table ? file.Text.Replace(sound, broken) : file.Text));
        const string Managers = "templates/Store/Managers.xml";
        using var game = new TestGame([.. tables, (Managers, File.ReadAllText(Path.Combine(Launch.Home, "content", Managers)))]);
        new StoreCheck().Run();
        Assert.StartsWith(place, Assert.Single(game.Errors));
    }
}
