namespace Scamper.Game.UIKit;

/// <summary>Base of the panels that sell a surprise. A prize is granted in the frame that takes its price, so that closing the game costs
/// neither, and revealed later. Until then the counts on the screen leave it out.</summary>
public abstract class PrizePanel : IptvPanel
{
    Action? announce;

    /// <param name="announce">Tells the player what he has won. The panel may be closed by then.</param>
    protected void RevealLater(Action announce) => this.announce = announce;

    /// <summary>Adds the prize to the counts on the screen, and announces it. It does so once; a panel that closes early does it by itself.</summary>
    protected void Reveal()
    {
        if (announce is not { } tell) return;
        announce = null;
        ItemManager.instance!.ShowUnseen();
        tell();
    }

    protected override void OnDisabled()
    {
        base.OnDisabled();
        Reveal();
    }
}
