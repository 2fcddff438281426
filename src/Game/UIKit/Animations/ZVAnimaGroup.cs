namespace Scamper.Game.UIKit;

public delegate void OnAnimaGroupEvent(ZVAnimation target, bool intentToShow, int intros, int outros, int show, int hide);

/// <summary>Starts, stops and resets several animations together. Its own status follows theirs only while its event has a listener.</summary>
public sealed class ZVAnimaGroup : ZVAnimation
{
    public List<ZVAnimation> animations = [];

    /// <summary>The members move only when the group tells them to.</summary>
    public bool startBaseOnGroup;

    public event OnAnimaGroupEvent? onGroupEvent;

    public bool intentToShow { get; private set; }

    public override AnimaType getAnimaType() => AnimaType.POSITION;

    public override void startIntro(bool force)
    {
        base.startIntro(false);
        intentToShow = true;
        foreach (var member in animations) member.startIntro(force);
    }

    public override void startOutro()
    {
        base.startOutro();
        intentToShow = false;
        foreach (var member in animations) member.startOutro();
    }

    public override void stop()
    {
        base.stop();
        foreach (var member in animations) member.stop();
    }

    public override void reset()
    {
        base.reset();
        foreach (var member in animations) member.reset();
    }

    protected override void onUpdate(float deltaTime) { }

    protected override void OnCreated()
    {
        foreach (var member in animations)
        {
            member.callback += OnMemberEvent;
            if (startBaseOnGroup)
            {
                member.startOnEnable = false;
                member.startOnDisable = false;
                member.disableAfterOutro = true;
            }
        }
    }

    void OnMemberEvent(ZVAnimation member, bool intro, bool finish)
    {
        if (onGroupEvent is null) return;
        int intros = Count(AnimaStatus.INTRO), outros = Count(AnimaStatus.OUTRO), show = Count(AnimaStatus.SHOW);
        mStatus = intros > 0 ? AnimaStatus.INTRO : outros > 0 ? AnimaStatus.OUTRO : show > 0 ? AnimaStatus.SHOW : AnimaStatus.HIDE;
        onGroupEvent(this, intentToShow, intros, outros, show, Count(AnimaStatus.HIDE));
    }

    int Count(AnimaStatus status)
    {
        var count = 0;
        foreach (var member in animations)
            if (member.mStatus == status) count++;
        return count;
    }
}
