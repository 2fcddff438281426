/*
 * Checks what an unlock or an upgrade costs, and which price tables the game picks and accepts.
 * The first tests hand PayLogicManager a row directly, work the phone's page and compare the
 * answers with the inventory. The later ones write tables and then restart, initialize, reload or
 * check, since a written table has no effect until it is loaded.
 */
using Scamper.Game.Platform;
using Scamper.Game.Platform.Dormant;
using Scamper.Phone;
using Scamper.Studio;
using static Scamper.Tests.AppGame;

namespace Scamper.Tests;

public sealed class PriceTests : PlatformGame
{
    readonly List<bool> answers = [];

    void Unlock(PayConfigItem? row, ItemID item = ItemID.Role2) => PayLogicManager.dealUnlock(row, item, 1, PayPos.None, answers.Add, true);

    [Fact]
    public void MissingCoinsAreBoughtAndThenSpent()
    {
        // A pack of 50000 covers the shortfall and the price is then taken: 800 + 50000 - 1000 =
        // 49800.
        Items.AddItem(ItemID.Coin, 800);
        Unlock(new() { priceInCoin = 1000, priceInLess = 10000 });
        Game.ConfirmPage();
        Assert.Equal([true], answers);
        Assert.Equal((49800, 1), (CountOf(ItemID.Coin), CountOf(ItemID.Role2)));
    }

    [Fact]
    public void AThingThatMoneyHasPaidForCostsNothingMore()
    {
        Unlock(new() { priceInCoin = 1000, priceInMoney = 6, buyInFragmentId = 5, priceInFragment = 3 });
        // Coins and melons arrive while the page is open, so the balance could now cover the row's
        // other prices. Both counts must stay whole.
        Items.AddItem(ItemID.Coin, 1000);
        Items.AddItem(ItemID.Melon, 3);
        Game.ConfirmPage();
        Assert.Equal((1000, 3, 1), (CountOf(ItemID.Coin), CountOf(ItemID.Melon), CountOf(ItemID.Role2)));
    }

    [Fact]
    public void NeitherAMissingPriceNorAFragmentPriceOfZeroMakesAThingFree()
    {
        Unlock(null, ItemID.Role3);
        // priceInFragment stays 0 here, which must not pass for a free fragment purchase. A page
        // comes up instead, and closing it grants nothing.
        Unlock(new() { buyInFragmentId = 5, priceInDiamond = 5, priceInLess = 20 });
        Game.ClosePage();
        Unlock(new() { buyInFragmentId = 5, priceInFragment = 3 });
        Assert.Equal([false, false], answers);
        Assert.Equal("", Items.GetItemDataString());
    }

    [Fact]
    public void AnUpgradeForMoneyRaisesTheLevelAndNeverLowersIt()
    {
        PayLogicManager.dealUpgrade(null, ItemID.Role2, 4, PayPos.None, answers.Add, false);
        Game.ConfirmPage();
        // Level 3 is below the 4 just paid for. The call still answers true, with no page pressed,
        // and the level stays.
        PayLogicManager.dealUpgrade(new(), ItemID.Role2, 3, PayPos.None, answers.Add, false);
        Assert.Equal([true, true], answers);
        Assert.Equal(4, Items.GetItem(ItemID.Role2).Level);
    }

    [Theory]
    [InlineData("CU", DevicePlatform.Android, "chargeItems-vCU", "pay_config-vCU")]
    [InlineData("CU", DevicePlatform.IPhone, "chargeItems-vCU-vios", "pay_config-vCU")]
    [InlineData("CM", DevicePlatform.Android, "chargeItems-vandroid", "pay_config-v0000001")]
    public void TheCardsVariantWinsOverTheChannelsAndTheBuilds(string card, DevicePlatform platform, string charges, string prices)
    {
        // Both tables exist in all four variants, so the expected names show the order of choice.
        // Card CM has no table of its own: charges fall back to android, prices to channel
        // 0000001.
        foreach (var variant in (string[])["CU", "CU-vios", "android", "0000001"])
        {
            WriteTable("chargeItems-v" + variant, [.. Payments.configs.Values]);
            WriteTable<PayConfigItem>("pay_config-v" + variant, new PayConfigItem());
        }
        Restart(PhoneProfile.Default with { Card = new(card), Platform = platform });
        PayConfigManager.Initialize();
        Assert.Equal((charges, prices), (Payments.chargesFileName, PayConfigManager.Pay_Config_File_Name));
    }

    [Fact]
    public void AnEmptyUpdateKeepsTheRowsAndOfTwoRowsTheFirstHolds()
    {
        PayConfigManager.Initialize();
        WriteTable<PayConfigItem>("pay_config");
        FileUtil.ReloadConfig("pay_config");
        // The empty table did not replace the loaded one, so row 87 still has its diamond price.
        Assert.Equal(10, PayConfigManager.getPayConfig(87)!.priceInDiamond);
        WriteTable<PayConfigItem>("pay_config", new() { id = 87, priceInCoin = 1 }, new() { id = 87, priceInCoin = 2 });
        FileUtil.ReloadConfig("pay_config");
        Assert.Equal(1, Assert.Single(PayConfigManager.configs).Value.priceInCoin);
        Assert.Equal(2, Game.Errors.Count);
    }

    [Theory]
    [InlineData(2, "9999_1_15", "unknown item 9999")]
    [InlineData(2, "100_3_777", "unknown charge 777")]
    [InlineData(2, "100_4_24,100_3_23", "don't rise")]
    [InlineData(2, "100", "only one field")]
    [InlineData(803, "100_3_23", "occurs more than once")]
    public void TheCheckNamesAMistakeInTheItemCharges(int id, string content, string mistake)
    {
        // Row 803 is sound, so the single error must come from the second row. In the last case
        // its one mistake is the reused id.
        WriteTable<ChargeItemTmp>("item_charge", new() { id = 803, itemId = 803, type = 1, content = "803_1_33" },
            new() { id = id, type = 2, content = content });
        PriceCheck.Run();
        Assert.Contains(mistake, Assert.Single(Game.Errors));
    }
}
