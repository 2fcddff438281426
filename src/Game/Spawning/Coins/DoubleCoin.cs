using Scamper.Game.Bridge;
using Scamper.Game.Progression;

namespace Scamper.Game.Spawning;

/// <summary>The power-up for which coins count twice.</summary>
static class DoubleCoin
{
    /// <summary>Whether coins show their double model.</summary>
    public static bool Shows => PropManager.instance is { m_PropUseState.isDoubleCoin: true };

    /// <summary>A reward's worth, doubled while coins count double.</summary>
    public static int Of(int reward) =>
        MobbleGameManager.Meta is { } game && (game.IsDoubleCoin() || game.IsPlaytimeDoubleCoin()) ? reward * 2 : reward;
}
