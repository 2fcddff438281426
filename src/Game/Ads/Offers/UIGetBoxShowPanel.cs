using Scamper.Game.App;
using Scamper.Game.Progression;
using Scamper.Game.UIKit;

namespace Scamper.Game.Ads;

/// <summary>Offers a double coin or a magnet for a video when the runner breaks a coin box. The box has paused the run; closing resumes it.</summary>
public sealed class UIGetBoxShowPanel : IptvPanel
{
    public static UIGetBoxShowPanel? instance;

    public SceneObject RewardDouble = null!, rewardMagnet = null!, tutorial = null!;

    bool isRewardDounle;
    Action? callback;

    /// <param name="action">Runs when the panel closes, with or without the reward.</param>
    public static void Show(Action? action, bool isreDouble)
    {
        Panels.Show(UIPanelNames.UIGetBoxShow, 1800);
        (instance!.callback, instance.isRewardDounle) = (action, isreDouble);
        instance.Refresh();
    }

    public void Refresh() => (RewardDouble.Active, rewardMagnet.Active, tutorial.Active) = (isRewardDounle, !isRewardDounle, VideoHints.IsFirstTime("PUSHGETBOXSHOW"));

    public void OnclickGetbtn() => KRVSDKAssist.AndroidPlayVideo(VideoPos.CoinBox, 0, 0, Success);

    /// <summary>A power-up that is running already stays in stock.</summary>
    public void Success(bool issuccess)
    {
        var props = PropManager.instance!;
        ItemManager.instance!.AddItem(isRewardDounle ? ItemID.DoubleCoin : ItemID.Magnet, 1);
        if (isRewardDounle) Panels.Record("游戏界面", "双倍金币按钮");
        if (isRewardDounle && !props.m_PropUseState.isDoubleCoin) props.UseDoubleCoin(false, true);
        if (!isRewardDounle && !props.m_PropUseState.isMagent) props.UseMagnet(false, true);
        OnClose();
    }

    public void OnClose()
    {
        if (!Owner.Active) return;
        Panels.Hide(UIPanelNames.UIGetBoxShow);
        GameHelper.PlayClick();
        PropManager.instance!.OpenShopUICallBack();
        callback?.Invoke();
    }

    protected override void OnCreated() => instance = this;
}
