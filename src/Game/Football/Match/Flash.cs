using Scamper.Game.UIKit;

namespace Scamper.Game.Football;

public static class Flash
{
    /// <summary>Changes the scene behind a white flash, or at once where there are no panels.</summary>
    public static void Then(Action change)
    {
        if (GameHelper.isGame) WhiteScreenUI.Show(change.Invoke);
        else change();
    }
}
