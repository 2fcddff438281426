using Scamper.Game.Ads;
using Scamper.Game.App;
using Scamper.Game.UIKit;

namespace Scamper.Game.Activities;

/// <summary>Two lucky eggs and a hammer. Each smash costs a hammer and gives one random prize.</summary>
public sealed class PoundEggUI : PrizePanel
{
    public static PoundEggUI? instance;

    public SceneObject transHammer = null!, objLeftEgg = null!, objRightEgg = null!;

    /// <summary>The bursting shell. It plays by itself when it is switched on.</summary>
    public SceneObject objEffect = null!;

    /// <summary>The hammer's place over the right egg and over the left one, and the seconds between them.</summary>
    public Vector3 m_HammerStartPos, m_HammerMovePos;
    public float m_HammerMoveTime;

    public TweenComponent m_HammerPoundAnim = null!;

    /// <summary>The seconds from the hit to the prize, and from the prize to the new egg.</summary>
    public float m_EffectTime = 1, prizeTime = 0.5f;

    public Label TimesLimit = null!;
    public SceneObject AddPoundTimeBtn = null!;
    public OddsPage probabilityDescriptionPanel = null!;

    public int freeHammers = 2;
    public RefillOffer hammers = new();
    public string strBuyHammerDescribe = "哎呀，没有锤子了，是否花费钻石购买？";

    /// <summary>False during a smash, when the eggs and the way out take no press.</summary>
    public bool Is_CanClick { get; private set; } = true;

    public static void Show()
    {
        EngineLog.Info("show砸蛋界面！");
        Panels.Open<PoundEggUI>(UIPanelNames.POUNDEGGUI)?.Refresh();
    }

    protected override void OnCreated()
    {
        EngineLog.Info("poundEggUI");
        instance = this;
    }

    protected override void OnEnabled()
    {
        base.OnEnabled();
        ResetHammer();
    }

    public void OnClickEggLeft() => PoundEggSuccess(true);

    public void OnClickEggRight() => PoundEggSuccess(false);

    public void OnclickAddPoundTimes() => KRVSDKAssist.AndroidPlayVideo(VideoPos.Hammer, (int)ItemID.Hammer, 1, _ =>
    {
        EggDay.AllowOneMore();
        if (Running) Refresh();
    });

    public void OnClickProbabilityDescriptionButton() => probabilityDescriptionPanel.Show(EggDay.Chances());

    public void OnClickPanelClose() => probabilityDescriptionPanel.Hide();

    public void OnClose()
    {
        if (probabilityDescriptionPanel.TryGoBack() || !Is_CanClick) return;
        Panels.ClickAndClose(UIPanelNames.POUNDEGGUI);
        MainUI.instance?.PlayLogoAnim();
    }

    public void ResetHammer()
    {
        Is_CanClick = objLeftEgg.Active = objRightEgg.Active = transHammer.Active = true;
        objEffect.Active = false;
        m_HammerPoundAnim.Rewind();
        transHammer.LocalPosition = m_HammerStartPos;
    }

    void Refresh()
    {
        AddPoundTimeBtn.Active = KRVSDKAssist.isCanShowAdEnter(VideoPos.Hammer);
        EggDay.GiveFreeHammers(freeHammers);
        TimesLimit.Text = DailyUse.Text(EggDay.Smashed, EggDay.Limit);
    }

    void PoundEggSuccess(bool isLeft)
    {
        if (!Is_CanClick) return;
        GameHelper.PlayClick();
        if (EggDay.IsUsedUp)
        {
            Panels.Tip("请明天再来！");
            return;
        }
        Panels.Record("幸运砸蛋界面", "砸蛋按钮", isLeft ? "左边" : "右边");
        if (EggDay.Smash() is not { } prize)
        {
            hammers.Show(strBuyHammerDescribe);
            return;
        }
        RevealLater(() => UIManager.instance!.ShowAlertPicTip($"{prize.itemId}_{prize.num}", 0));
        this.StartRoutine(Smash(isLeft ? objLeftEgg : objRightEgg));
    }

    IEnumerator<Wait> Smash(SceneObject egg)
    {
        Is_CanClick = false;
        if (egg == objLeftEgg)
        {
            transHammer.MoveTo(m_HammerMovePos, m_HammerMoveTime);
            yield return Wait.Seconds(m_HammerMoveTime);
        }
        m_HammerPoundAnim.Restart();
        yield return Wait.Seconds(m_HammerPoundAnim.Duration);
        MusicManager.PlayOneShotUI("hitEgg", false, 0);
        objEffect.Position = egg.Position;
        transHammer.Active = false;
        egg.Active = false;
        objEffect.Active = true;
        yield return Wait.Seconds(m_EffectTime);
        objEffect.Active = false;
        Reveal();
        yield return Wait.Seconds(prizeTime);
        ResetHammer();
        Refresh();
    }
}
