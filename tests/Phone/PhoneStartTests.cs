using Scamper.Game;
using Scamper.Game.Platform;

namespace Scamper.Tests;

public sealed class PhoneStartTests
{
    public static TheoryData<string> Phones => [.. Launch.Phones];

    [Theory, MemberData(nameof(Phones))]
    public void EveryPhoneBootsAndDeliversItsServerList(string name)
    {
        using var game = TestGame.On(name);
        var sdk = VantoroManager.instance.vantoroSDK;
        game.Step();
        Assert.False(sdk.isSDKInitialized);
        game.Step();
        Assert.Equal(game.Phone.Profile.Online, sdk.isSDKInitialized);
        Assert.Equal(game.Phone.Profile.Channel, GameDataManager.getValstr(G_DataType.Channel_ID));
        PaymentManager.instance.StartBuyItem(-1, ItemID.Diamond, 20);
        game.ConfirmPage();
        Assert.Equal(2, PaymentManager.instance.totalPay);
        Assert.Empty(game.Errors);
    }
}
