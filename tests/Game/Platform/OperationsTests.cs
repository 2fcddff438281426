using Scamper.Game.Platform;
using Scamper.Game.Platform.Dormant;
using Scamper.Phone;
using static Scamper.Tests.AppGame;

namespace Scamper.Tests;

public sealed class OperationsTests : PlatformGame
{
    [Fact]
    public void ACodePaysOnceAlsoWhenItIsSentTwiceOrAfterARestartAndStaysOutOfTheLog()
    {
        List<string> lines = [];
        EngineLog.Written += (text, _, _) => lines.Add(text);
        Game.Answer(new() { Twice = true, Delay = 1 });
        Sdk.getCDKeyData("tobbin ");
        Sdk.getCDKeyData("TOBBIN");
        Game.Run(2);
        Restart();
        Sdk.getCDKeyData("TOBBIN");
        Sdk.getCDKeyData("nonsense");
        Game.Step();
        Assert.Equal(10, CountOf(ItemID.Melon));
        Assert.Equal(["恭喜你获得西瓜 x 10\n恭喜你获得苹果 x 5\n", "无效的操作", "无效的操作", "兑换码不对"], Tips);
        Assert.DoesNotContain(lines, line => line.Contains("tobbin", StringComparison.OrdinalIgnoreCase));
    }

    [Fact]
    public void AMailStaysUnreadUntilItIsCollectedAndPaysOnce()
    {
        Game.Answer(new() { Twice = true });
        Sdk.showMailDialogT("normal");
        Game.ClosePage();
        Assert.Equal(1, Sdk.getUnReadMailNum());
        Sdk.showMailDialogT("normal");
        Sdk.showMailDialogT("normal");
        Game.ConfirmPage();
        Game.ConfirmPage();
        Assert.Equal((500, 0), (CountOf(ItemID.Coin), Sdk.getUnReadMailNum()));
    }

    [Theory]
    [InlineData("""{"status":1,"data":["1_2_100","1_1_0","2_101_2","1_2","9_1_1"]}""", "2_100_1,", "恭喜你获得金币 x 100\n恭喜你升级 托宾 x 2级\n")]
    [InlineData("""{"status":1,"data":["3_0_4","3_1_10","3_1_5"]}""", "1150_10_1,", "恭喜你解锁了4关卡\n恭喜你解锁了6关卡\n")]
    [InlineData("""{"status":1,"data":["3_-1_0"]}""", "1150_1000_1,", "恭喜你解锁所有关卡\n")]
    [InlineData("""{"status":"0","data":["1_2_100"]}""", "", "无效的操作")]
    [InlineData("""{"data":["1_2_100"]}""", "", null)]
    [InlineData("""{"status":1,"data":"1_2_100"}""", "", null)]
    public void RewardRepliesChangeTheInventoryAndTip(string reply, string inventory, string? tip)
    {
        Sdk.giveUserReward(reply);
        Assert.Equal((inventory, tip), (Items.GetItemDataString(), Tips.SingleOrDefault()));
    }

    [Theory]
    [InlineData("5_4", 3), InlineData("5_3", 0), InlineData("5_-2", 1), InlineData("5_x", 3), InlineData("5_-2147483648", 3)]
    public void ADeductionOnlyEverTakes(string request, int left)
    {
        Items.AddItem(ItemID.Melon, 3);
        Sdk.reduceUserItems(request);
        Assert.Equal((left, left < 3), (CountOf(ItemID.Melon), Tips.Count == 1));
    }

    [Theory]
    [InlineData("小狐狸", null, true), InlineData("大笨蛋", null, false), InlineData("小狐狸", """{"status":2}""", false), InlineData("小狐狸", "[", false)]
    public void EveryNicknameReplyCallsBack(string name, string? reply, bool accepted)
    {
        List<bool> answers = [];
        Game.Answer(new() { Text = reply });
        Assert.True(Sdk.UpdateNickName(name, "", answers.Add));
        Game.Step();
        Assert.Equal([accepted], answers);
        Assert.Equal((accepted ? name : "", name == "大笨蛋"), (Sdk.getNickName(), Tips.Count == 1));
    }

    [Fact]
    public void OfflineEveryRequestEndsWithoutThePhone()
    {
        GoOffline();
        List<string> ended = [];
        Assert.False(Sdk.UpdateNickName("a", "", _ => ended.Add("name")));
        Sdk.getCDKeyData("TOBBIN", _ => ended.Add("code"));
        RankManager.instance.GetGameRank(() => ended.Add("rank"));
        Sdk.openOldRank("", "reward");
        Assert.False(Sdk.showActivityPage(true));
        CompetitionManager.Instance.getCompetitionData(data => ended.Add($"competition {data is null}"));
        Items.AddItem(ItemID.Coin, 5);
        Items.UseItem(ItemID.Coin, 5);
        Game.Run(1);
        Assert.Equal(["competition True"], ended);
        Assert.Equal(["网络异常，请检查你的网络！", "网络异常，请检查你的网络！", "数据异常，请检查你的网络"], Tips);
        Assert.Equal([NOTE_FROM.GET_RANK_DATA, NOTE_FROM.OPEN_RANK], Notes);
        Assert.Null(Game.Page);
        Assert.DoesNotContain(Records, record => record.optInt("type") == 2);
    }

    [Theory]
    [InlineData("1_100_0,2_100_3", 2, true), InlineData("1_100_0,2_100_3", 3, false), InlineData("1_101_0", 3, true)]
    [InlineData("1_100", 1, false), InlineData("x_1_1", 1, true), InlineData("", 1, true)]
    public void ChargeRulesAskTheInventory(string rules, int level, bool allowed)
    {
        Items.AddItem(ItemID.Role1, 1);
        Items.UpgradeItemTo(ItemID.Role1, level);
        Payments.getChargeItem(15)!.validateMessage = rules;
        Assert.Equal(allowed, Sdk.CanDoCharge(15));
    }

    [Fact]
    public void ARuleOfTypeThreeCountsTheChargeItselfForTheGameAndTheNamedOneForTheSdk()
    {
        Payments.getChargeItem(15)!.validateMessage = "3_17_0,0_0_0";
        Payments.StartPayment(15, -1);
        Game.ConfirmPage();
        Assert.False(Sdk.CanDoCharge(15));
        Assert.True(new Qov_CN().CheckChargeValidate("3_17_0"));
    }

    [Fact]
    public void APageJumpOpensAPanelAndSendsItsParametersButNeverLeavesTheFolder()
    {
        var shop = new SceneObject("Shop").Add<JumpTarget>();
        Sdk.JumpIntoGameType("""{"pageName":"Shop","depth":"3","method":"Select","param":{"tab":2}}""");
        Sdk.JumpIntoGameType("""{"pageName":"../scenes/Boot"}""");
        Sdk.JumpIntoGameType("""{"pageName":"Shop","vector":"x"}""");
        Assert.Equal(["Shop@3"], Panels);
        Assert.Equal("2", shop.Tab);
    }

    [Fact]
    public void TheActivityLogoIsReadAsAPicture()
    {
        List<bool> results = [];
        var (image, file) = (new SceneObject().Add<Image>(), Path.Combine(Game.DataFolder, "logo"));
        Sdk.RegisterActLogo(image, true, results.Add);
        Sdk.activityIconPath(file);
        File.WriteAllText(file, "no picture");
        Sdk.activityIconPath(file);
        using var pixels = new SkiaSharp.SKBitmap(40, 30);
        File.WriteAllBytes(file, pixels.Encode(SkiaSharp.SKEncodedImageFormat.Png, 100).ToArray());
        Sdk.activityIconPath(file);
        Assert.Equal([false, true], results);
        Assert.Equal(new(40, 30), image.Size);
    }

    [Fact]
    public void ReceiversOfOneClockTickEachGetTheirOwnReplyOnce()
    {
        List<string> answers = [];
        Game.Answer(new() { Twice = true });
        LCommonAPI.AccountCancellation(done => answers.Add($"first {done}"));
        LCommonAPI.AccountCancellation(done => answers.Add($"second {done}"));
        Game.ConfirmPage();
        Game.ClosePage();
        Assert.Equal(["first True", "second False"], answers);
        Assert.Empty(Scenes.FindAll<LSDKInterface_StringCallback>());
    }

    [Theory]
    [InlineData(true, ""), InlineData(false, "70001-1")]
    public void APingIsAnsweredOnlyOnline(bool online, string outcome)
    {
        List<string> outcomes = [];
        if (!online) GoOffline();
        new SceneObject().Add<NetPing>().StartPing(outcomes.Add);
        Game.Run(7);
        Assert.Equal([outcome], outcomes);
    }

    [Fact]
    public void TheChannelDecidesTheCarrierAndTheLocalisedTexts()
    {
        WriteTable<Localize>("localize",
            new() { channel = "9999999", items = [new() { key = "a", value = "shared a" }, new() { key = "b", value = "shared b" }] },
            new() { channel = "1000000", items = [new() { key = "a", value = "own a" }, new() { key = "b" }] });
        Restart(PhoneProfile.Default with { Channel = "1000000" });
        Assert.Equal(GameChannel.CM, GameDataManager.getCurrentChannel());
        Assert.Equal(["own a", "shared b", "none"], ((string[])["a", "b", "c"]).Select(key => LocalizeManager.GetString(key, "none")));
    }

    [Fact]
    public void VipIsBoughtAndItsRewardIsDueOnceADay()
    {
        var vip = VipManager.instance;
        vip.Initialize();
        vip.GetDailyReward();
        Assert.Equal((false, true, 0), (vip.IsVip(), vip.IsTodayCanGetDailyReward(), CountOf(ItemID.Coin)));
        vip.GetVipDataByLevel(1)!.dealSuccess(DealReason.Unlock, -1);
        vip.GetDailyReward();
        Assert.Equal((true, false), (vip.IsVip(), vip.IsTodayCanGetDailyReward()));
        Assert.All(vip.m_DicVipData[1].m_DicDailyReward.Values, reward => Assert.Equal(reward.count, CountOf((ItemID)reward.itemID)));
        Clock.Calendar = () => HeadlessHost.FirstDay.Date.AddDays(1);
        Assert.True(vip.IsTodayCanGetDailyReward());
    }

    [Fact]
    public void ARewardOfVipMakesAMember()
    {
        // So does a fresh installation.
        Items.UpgradeItemTo(ItemID.VIP, 0);
        Sdk.giveUserReward("""{"status":1,"data":["1_803_1"]}""");
        Assert.True(VipManager.instance.IsVip());
    }

    sealed class JumpTarget : Component
    {
        public string Tab = "";

        public void Select(Dictionary<string, string> parameters) => Tab = parameters["tab"];
    }
}
