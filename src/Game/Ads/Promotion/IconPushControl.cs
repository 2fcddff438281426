using Scamper.Game.Platform;

namespace Scamper.Game.Ads;

/// <summary>The strip of promoted icons. Without any it switches itself off.</summary>
public sealed class IconPushControl : PushStrip
{
    protected override bool StopsUnderFinger => false;

    protected override void OnCreated()
    {
        base.OnCreated();
        InnerPushCombinelist = PushMgr.instance?.pushList.FindAll(push => push.pushContent.mType == LInnerPushType.ICON) ?? [];
        if (InnerPushCombinelist.Count == 0) Owner.Active = false;
    }

    protected override void OnStarted() => SetScroller();
}
