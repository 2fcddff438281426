using Scamper.Game.Platform;
using Scamper.Phone;

namespace Scamper.Tests;

/// <summary>Every request of the platform services, on phones that lack a class or answer with rubbish.</summary>
public sealed class BrokenPhoneTests : PlatformGame
{
    public static TheoryData<string> Classes => [.. JavaNames.All];

    [Theory, MemberData(nameof(Classes))]
    public void WithoutAClassNothingFailsAndEveryBuyerIsAnswered(string missing) =>
        AskForEverything(PhoneProfile.Default with { MissingClasses = [missing] });

    [Theory]
    [InlineData(""), InlineData("{\"status\":1,"), InlineData("[1]"), InlineData("null"), InlineData("_"), InlineData("""{"status":1,"status":1}""")]
    [InlineData("""{"status":1,"data":7,"param":[],"probability":{},"dropList":3,"charge":"x"}""")]
    [InlineData("""{"status":1,"data":{"time":"soon","myrank":{"rank":[]},"rank":{}},"param":{"adPages":null,"":1}}""")]
    [InlineData("""{"status":1,"data":[null,{},"1_x"]}""")]
    public void BrokenRepliesFailNothing(string reply) => AskForEverything(PhoneProfile.Default with { Answers = new() { Text = reply } });

    [Fact]
    public void ADamagedNoteOfPaidOrdersKeepsThoseThatCanBeRead()
    {
        Settings.SetText("phone.paidOrders", "15,1x,99999999999,17");
        Game.Step();
        Restart(PhoneProfile.Default);
        Assert.Equal([15, 17], Cashier.PaidOrders);
    }

    void AskForEverything(PhoneProfile phone)
    {
        Restart(phone);
        var (bought, competitions) = (0, 0);
        Payments.StartBuyItem(-1, 1, 20, (_, _, _) => bought++);
        CompetitionManager.Instance.getCompetitionData(_ => competitions++);
        CompetitionManager.Instance.addCompetitionData(_ => competitions++, 0, 0, 0);
        RankManager.instance.GetGameRank(null);
        Sdk.getBeatRat(5);
        Sdk.getCDKeyData("TOBBIN");
        Sdk.UpdateNickName("a", "", _ => { });
        Sdk.shareWeiXin(5, _ => { });
        Sdk.showMailDialogT("normal");
        Sdk.openOldRank("", "reward");
        Sdk.ShowLotteryPage();
        Sdk.GetNeverReadMailNum();
        LCommonAPI.AccountCancellation(null);
        LCommonAPI.OpenBeianWebPage(null);
        LCommonAPI.ShowPersionInfo(null);
        VantoroManager.instance.logSender.sendPlayLog(true);
        Assert.Equal((true, false, false), (Payments.paymentSdk.isMusic(), Payments.paymentSdk.isCUCard(), Payments.HasLargeCharge("")));
        while (Game.Page is not null) Game.ConfirmPage();
        Game.Step();
        Assert.Equal((1, 2), (bought, competitions));
        Assert.Empty(Game.Errors);
    }
}
