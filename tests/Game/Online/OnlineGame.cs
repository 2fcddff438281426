using Scamper.Game.Online;
using Scamper.Game.Platform;
using Scamper.Game.Progression;
using Scamper.Phone;
using Scamper.Studio.Playing;

namespace Scamper.Tests;

/// <summary>A whole game at its menu, for the tests of online play.</summary>
public abstract class OnlineGame : IDisposable
{
    protected const ChallengeType GoldArena = ChallengeType.黄金VIP场, CoinArena = ChallengeType.全民抢金币;
    protected const ChallengeType DiamondDuel = ChallengeType.对战赢钻石, CoinDuel = ChallengeType.对战赢金币;

    protected TestGame Game { get; private set; } = null!;
    protected Round Round { get; private set; } = null!;

    protected static ChallengeManager Challenge => ChallengeManager.instance!;
    protected static VantoroSDK Sdk => VantoroManager.instance.vantoroSDK;
    protected static int TotalScore => AdditionManager.instance!.ScoreTotalCalculation();

    protected Round Begin(string phone = "default") => Begin(PhoneFiles.Packaged.Load(phone));

    protected Round Begin(PhoneProfile phone)
    {
        Game = TestGame.On(phone);
        return Round = Game.StartRound().ToMenu();
    }

    /// <summary>Starts again with the same data, some days after the first start.</summary>
    protected Round Restart(int days = 0)
    {
        Assert.Empty(Game.Errors);
        Game.Step();
        Game.Restart(Game.Phone.Profile, days);
        return Round = Game.StartRound().ToMenu();
    }

    public void Dispose()
    {
        GC.SuppressFinalize(this);
        Game.Dispose();
        Assert.Empty(Game.Errors);
    }
}
