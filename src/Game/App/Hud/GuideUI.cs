using Scamper.Game.Bridge;
using Scamper.Game.UIKit;

namespace Scamper.Game.App;

/// <summary>Shows the gesture that a lesson asks for. Gameplay itself checks when it has been made, so the panel takes no touch or key.</summary>
public sealed class GuideUI : Component
{
    public static GuideUI? instance;

    public SceneObject upPanel = null!, downPanel = null!, leftPanel = null!, rightPanel = null!, clickPanel = null!, pressPanel = null!;

    /// <summary>The gesture that was asked for last. It stays when the panel is hidden.</summary>
    public Gesture currentGuideGuide { get; private set; }

    /// <summary>The kind of the lesson and its target lane, as gameplay has passed them.</summary>
    public int type { get; private set; }
    public int path { get; private set; }

    public static void Show(Gesture id)
    {
        if (Panels.Open<GuideUI>(UIPanelNames.GUIDEUI) is not { } panel) return;
        panel.Refresh(id);
        panel.SetGestureID(id);
    }

    protected override void OnCreated() => instance = this;

    /// <summary>Shows the page of a gesture, or none for a gesture that has no page.</summary>
    public void Refresh(Gesture id)
    {
        upPanel.Active = id == Gesture.up;
        downPanel.Active = id == Gesture.down;
        leftPanel.Active = id == Gesture.left;
        rightPanel.Active = id == Gesture.right;
        clickPanel.Active = id == Gesture.click;
        pressPanel.Active = id == Gesture.Press;
    }

    public void HidePage()
    {
        Refresh(Gesture.none);
        Panels.Hide(UIPanelNames.GUIDEUI);
    }

    public void SetData(int type, int path) => (this.type, this.path) = (type, path);

    public void SetGestureID(Gesture id) => currentGuideGuide = id;
}
