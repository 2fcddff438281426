using Scamper.Game.App;
using Scamper.Game.Bridge;
using Scamper.Game.Progression;
using Scamper.Game.UIKit;

namespace Scamper.Game.Ads;

/// <summary>Offers a double coin or a magnet for a video when the runner breaks a coin box. The run is paused meanwhile.</summary>
public sealed class UIGetBoxShowPanel : IptvPanel
{
    public static UIGetBoxShowPanel? instance;

    public SceneObject RewardDouble = null!, rewardMagnet = null!, tutorial = null!;

    bool isRewardDounle;
    Action? callback;

    /// <summary>Pauses the run for an offer, unless there is no video or the drawn power-up runs already.</summary>
    /// <param name="open">Runs when the offer has closed; not at all if the result is false.</param>
    public static bool TryOffer(Action open)
    {
        if (PropManager.instance?.m_PropUseState is not { } state || !KRVSDKAssist.isAdsOpen(VideoPos.CoinBox)) return false;
        var isDouble = Dice.Range(0, 2) == 0;
        if (isDouble ? state.isDoubleCoin : state.isMagent) return false;
        MusicManager.self!.PauseBackMusic();
        Master.gameState = GameState.Pause;
        Show(open, isDouble);
        return true;
    }

    /// <param name="action">Runs when the panel closes, with or without the reward.</param>
    public static void Show(Action? action, bool isreDouble)
    {
        if (Panels.Open<UIGetBoxShowPanel>(UIPanelNames.UIGetBoxShow, 1800) is not { } panel) return;
        (panel.callback, panel.isRewardDounle) = (action, isreDouble);
        panel.Refresh();
    }

    public void Refresh() =>
        (RewardDouble.Active, rewardMagnet.Active, tutorial.Active) = (isRewardDounle, !isRewardDounle, VideoHints.IsFirstTime("PUSHGETBOXSHOW"));

    public void OnclickGetbtn() => KRVSDKAssist.AndroidPlayVideo(VideoPos.CoinBox, 0, 0, Success);

    /// <summary>A power-up that is running already stays in stock.</summary>
    public void Success(bool issuccess)
    {
        var props = PropManager.instance!;
        ItemManager.instance!.AddItem(isRewardDounle ? ItemID.DoubleCoin : ItemID.Magnet, 1);
        if (isRewardDounle)
        {
            Panels.Record("游戏界面", "双倍金币按钮");
            if (!props.m_PropUseState.isDoubleCoin) props.UseDoubleCoin(false, true);
        }
        else if (!props.m_PropUseState.isMagent) props.UseMagnet(false, true);
        OnClose();
    }

    public void OnClose()
    {
        if (!Owner.Active) return;
        Panels.Hide(UIPanelNames.UIGetBoxShow);
        GameHelper.PlayClick();
        GameUI.Resume();
        callback?.Invoke();
    }

    protected override void OnCreated() => instance = this;
}
