using Scamper.Game.UIKit;

namespace Scamper.Game.Tools;

/// <summary>A panel for makers that shows every kind of animation, again and again.</summary>
public sealed class AnimationSample : IptvPanel
{
    public const string PanelName = "currentUI/AnimationSample";

    public void Replay()
    {
        foreach (var animation in Owner.GetAllBelow<ZVAnimation>(inactiveToo: true))
        {
            animation.reset();
            animation.startIntro(true);
        }
        foreach (var text in Owner.GetAllBelow<ZVTextSlideIn>()) text.startIntro();
    }

    public void OnClose() => Panels.Hide(PanelName);

    protected override void OnEnabled()
    {
        base.OnEnabled();
        this.CallLater(nameof(Replay), 0);
    }
}
