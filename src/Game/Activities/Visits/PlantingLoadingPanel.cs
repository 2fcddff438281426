using Scamper.Game.UIKit;

namespace Scamper.Game.Activities;

/// <summary>The clouds that cover the way to a neighbour and the way home. It takes all presses and keys for as long as it is open.</summary>
public sealed class PlantingLoadingPanel : IptvPanel
{
    const int Priority = 1000;

    public static PlantingLoadingPanel? instance;

    /// <summary>The seconds of the way home, and the range of those of a search.</summary>
    public float backWaitTime = 5, minTime, maxTime;

    /// <summary>The seconds that the clouds are given to close or to part.</summary>
    public float slideTime = 0.5f;

    /// <summary>What shows during the search, and on the way home. Both animate themselves.</summary>
    public SceneObject magnifier = null!, bgImage = null!;

    public List<TweenComponent> tweenObjects = [];

    public static void Show(bool isBack) => Panels.Open<PlantingLoadingPanel>(UIPanelNames.PLANTINHLOADINGPANEL, Priority)?.Begin(isBack);

    protected override void OnCreated() => instance = this;

    public void Close() => Panels.Hide(UIPanelNames.PLANTINHLOADINGPANEL);

    void Begin(bool isBack)
    {
        this.StopAllRoutines();
        if (isBack) this.StartRoutine(Travel(bgImage, backWaitTime, PlantingTreePanel.Show));
        else this.StartRoutine(Travel(magnifier, Dice.Range(minTime, maxTime), VisitOtherPlayerHomePanel.Show));
    }

    IEnumerator<Wait> Travel(SceneObject sign, float seconds, Action showDestination)
    {
        magnifier.Active = bgImage.Active = false;
        tweenObjects.ForEach(tween => tween.Restart());
        yield return Wait.Seconds(slideTime);
        sign.Active = true;
        yield return Wait.Seconds(seconds - slideTime);
        sign.Active = false;
        tweenObjects.ForEach(tween => tween.PlayBackwards());
        showDestination();
        ComeToTop();
        yield return Wait.Seconds(slideTime);
        Close();
    }

    /// <summary>Showing an open panel again only paints it in front; Escape and the remote follow their own stacks.</summary>
    void ComeToTop()
    {
        UIManager.instance!.showUIList.Remove(Owner);
        Panels.Show(UIPanelNames.PLANTINHLOADINGPANEL, Priority);
        IptvManager.Instance?.outPanel(this);
        IptvManager.Instance?.InitButtons(this, false);
    }
}
