using Scamper.Game.UIKit;

namespace Scamper.Game.Progression;

/// <summary>The result screen's button for the flip cards. It works once, so each finished run turns one card.</summary>
public sealed class CardEntry : Component
{
    public void OnClickCards()
    {
        GameHelper.PlayClick();
        Owner.Active = false;
        CardUI.Show(null, 0);
    }
}
