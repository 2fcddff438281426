using Scamper.Game.Platform;
using Scamper.Game.Progression;
using Scamper.Game.UIKit;
using static Scamper.Tests.AppGame;

namespace Scamper.Tests;

public sealed class LateAnswerTests
{
    [Fact]
    public void TheLastAppleOfALevelNeedsNoPaymentToEnd()
    {
        using var store = new StoreGame("default");
        store.Game.Answer(new() { Never = true });
        var pet = PetManager.instance!.Find(31)!;
        var care = new PetCare(pet);
        pet.dealSuccess(DealReason.Unlock, 1);
        SetCount(ItemID.Apple, care.Meals(PetFeedType.LevelUp).Need);
        GameHelper.dealPay(VipManager.instance.GetVipDataByLevel(1)!, DealReason.Unlock, PayPosCustom.商店界面, null);
        var raised = 0;
        while (care.FeedApple(() => raised++)) { }
        Assert.Equal((2, 1), (pet.Iitem.Level, raised));
    }
}
