using Scamper.Game.Platform;
using Scamper.Game.Platform.KRVSDKPAY;
using Scamper.Phone;

namespace Scamper.Tests;

public sealed class OverseasTests : PlatformGame
{
    static PhoneProfile Overseas => PhoneFiles.Packaged.Load("overseas");

    [Fact]
    public void RemoteParametersComeFromThePackageListAndALaterOneAddsToThem()
    {
        Assert.Equal(7, KRVSDK.GetServerParamI("dailyVideos", 7));
        Restart(Overseas);
        Game.Phone.Outbox.Send(new("JavaCallback11", "onGotPackListData"), """{"param":{"region":null,"share":"0.5"}}""");
        Game.Phone.Outbox.Send(new("JavaCallback11", "onGotPackListData"), "{broken");
        Game.Step(2);
        Assert.Equal((60, "", 0.5f), (KRVSDK.GetServerParamI("dailyVideos", 7), KRVSDK.GetServerParamS("region", "none"), KRVSDK.GetServerParamF("share", 0)));
        Assert.Equal(("TH", "en"), (KRVSDK.getCountryCode(), KRVSDK.getLanguage()));
    }

    [Theory]
    [InlineData(EnumChargeType.GooglePlay, "TH", 0.99f, true)]
    [InlineData(EnumChargeType.HUAWEI, "TH", 0.99f, true)]
    [InlineData(EnumChargeType.OPPO, "TH", 3500, true)]
    [InlineData(EnumChargeType.OPPO, "my", 400, true)]
    [InlineData(EnumChargeType.OPPO, "DE", 3000, false)]
    public void EachStoreAndCountryHasItsPrice(EnumChargeType store, string country, float price, bool sells)
    {
        Restart(Overseas with { Country = country });
        APXPayConfig.getInstance()!.mChargeType = store;
        Assert.Equal((price, sells), (KRVSDK.getChargeInfo(17)!.chargeAmount, KRVSDK.canDoCharge()));
    }

    [Fact]
    public void AChargeWithoutAnItemOrAStoreTableAnswersFalse()
    {
        List<bool> answers = [];
        KRVSDK.DoCharge(17, true, 1, 0, answers.Add);
        Restart(Overseas);
        KRVSDK.DoCharge(999, true, 1, 0, answers.Add);
        APXPayConfig.getInstance()!.mChargeType = EnumChargeType.OPPO;
        GP_OppoChargeConfig.Instance!.DestroyNow();
        KRVSDK.DoCharge(17, true, 1, 0, answers.Add);
        Assert.Equal([false, false, false, false], [.. answers, KRVSDK.canDoCharge()]);
    }

    [Fact]
    public void TheOppoChecksNameABadPriceAndAMissingCharge()
    {
        Restart(Overseas);
        var store = GP_OppoChargeConfig.Instance!;
        store.mGoupVN.items[0].chargeAmount = 150;
        store.mGoupMY.items.RemoveAt(3);
        store.validToGP();
        Assert.Collection(Game.Errors, line => Assert.StartsWith("越南 第 1 个", line), line => Assert.Equal("马来西亚 缺少计费点ID： 19", line));
    }

    [Theory]
    [InlineData("""{"status":1}""", true)]
    [InlineData("""{"status":0}""", false)]
    [InlineData("", false)]
    [InlineData("[1]", false)]
    public void ANicknameChangeSucceedsOnlyWithStatusOne(string reply, bool succeeds)
    {
        bool? answer = null;
        new User().updateUserInfo("布兰", "", (ok, _) => answer = ok);
        KRVControl.getUserImpl().updateUserInfoResultCallback(reply);
        Assert.Equal(succeeds, answer);
    }

    [Fact]
    public void MissedOrdersWaitForTheirFirstHandler()
    {
        foreach (var text in (string[])["first", "", "second"]) Game.Phone.Outbox.Send(new("SDKLinkUI", "KRVMissionOrders"), text);
        Game.Step(2);
        List<string> heard = [];
        KRVSDK.OnKRVMissOrderEvent += heard.Add;
        KRVSDK.OnKRVMissOrderEvent += heard.Add;
        Assert.Equal(["first", "second"], heard);
    }

    [Fact]
    public void ItsRecordsReachThePhone()
    {
        Restart(Overseas);
        var before = Records.Count;
        KRVSDK.SendStartGameLog();
        KRVSDK.SendGameOverLog(false, 1, 2486, 12480, 90, 286);
        KRVSDK.SendConsumeLog(true, 10, 1, 800, 12);
        KRVSDK.SendPageLog(true, "here", "there", "");
        Assert.Equal(before + 4, Records.Count);
        Assert.Contains("there", Records[^1].ToJsonString());
        Assert.Empty(Game.Errors);
    }
}
