using Scamper.Game.Bridge;

namespace Scamper.Game.App;

/// <summary>The rule for panels that open without being asked for: pushed packs, and what follows a failed payment. They may cover a menu, a result,
/// and a run that waits behind a screen, but neither a run that goes on nor its intro or line-up: it would go on beneath them.</summary>
public static class UnaskedPanels
{
    public static bool MayOpen => !RunState.IsOn || Master.gameState == GameState.Pause || Death.Open is not null;
}
