using Scamper.Game.Platform;

namespace Scamper.Game.App;

/// <summary>The server's terms for the tap game.</summary>
/// <param name="Rate">The game is offered when a draw from 0 to 99 is at most this.</param>
/// <param name="Clicks">The gift shows at this tap, and its payment starts at the next.</param>
/// <param name="MaxShows">How often the game may open from one start of the app to the next.</param>
public readonly record struct DeadGiftBox(int Rate, int Clicks, int MaxShows)
{
    /// <summary>The charge of the gift inside the tap game.</summary>
    public const int ChargeId = 37;

    public static bool WasBought => PaymentManager.instance.GetPaySuccessTimes(ChargeId) > 0;

    /// <summary>A parameter that is missing or cannot be read switches the game off.</summary>
    static DeadGiftBox FromServer() =>
        NumberText.ReadFields(ServerData.GetStringParam("DeadGiftBox", "")) is [{ } rate, { } clicks, { } maxShows, ..] ? new(rate, clicks, maxShows) : default;

    /// <summary>Draws whether the game follows this death. A player who has ever paid money never gets it.</summary>
    public static bool IsShowDeadGiftBox(int showTimes)
    {
        if (PaymentManager.instance.getChargeCount() > 0 || WasBought) return false;
        var game = FromServer();
        return game.Rate > 0 && game.Clicks > 0 && showTimes < game.MaxShows && Dice.Percent() <= game.Rate;
    }

    /// <summary>The tap at which the gift shows.</summary>
    public static int ShowDeadGiftBoxClickTimes() => FromServer().Clicks;
}
