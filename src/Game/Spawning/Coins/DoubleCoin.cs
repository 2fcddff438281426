using Scamper.Game.Bridge;

namespace Scamper.Game.Spawning;

/// <summary>The power-up for which coins count twice.</summary>
static class DoubleCoin
{
    /// <summary>Whether coins show their double model.</summary>
    public static bool Shows => MobbleGameManager.Meta?.IsDoubleCoin() == true;

    /// <summary>A reward's worth, doubled while coins count double.</summary>
    public static int Of(int reward) =>
        MobbleGameManager.Meta is { } game && (game.IsDoubleCoin() || game.IsPlaytimeDoubleCoin()) ? reward * 2 : reward;
}
