using Scamper.Game.Activities;
using Scamper.Game.Online;
using Scamper.Game.UIKit;

namespace Scamper.Game.App;

/// <summary>The two questions that stand before an arena's list and before the prize board. They share this class.</summary>
public sealed class IsAgreeItemUI : IptvPanel
{
    /// <summary>Whether this is the question before the prize board.</summary>
    public bool isToy;

    public void ButtonYesClick()
    {
        ButtonCloseClick();
        ChallengeRankUI.ShowIT();
    }

    public void ButtonNoClick() => ButtonCloseClick();

    public void ButtonCloseClick() => Panels.Hide(UIPanelNames.ISAGREEITEM);

    public void ButtonYesToyClick()
    {
        ButtonCloseToyClick();
        ToyRewardUI.ShowIT();
    }

    public void ButtonNoToyClick() => ButtonCloseToyClick();

    public void ButtonCloseToyClick() => Panels.Hide(UIPanelNames.ISAGREEToyITEM);

    public void OnClose()
    {
        if (isToy) ButtonCloseToyClick();
        else ButtonCloseClick();
    }
}
