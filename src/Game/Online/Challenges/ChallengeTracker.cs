using Scamper.Game.App;
using Scamper.Game.Bridge;
using Scamper.Game.Platform;
using Scamper.Game.UIKit;

namespace Scamper.Game.Online;

/// <summary>The HUD's card of the rival to beat. In an arena it walks up the ladder of the other players; in a single PK it shows the
/// opponent's rising score.</summary>
public sealed class ChallengeTracker : Component
{
    public SceneObject objChallengeGroup = null!, objDefeat = null!;
    public Label textTitle = null!, textEnemyName = null!, textChallengeScore = null!;
    public Image imgEnemyIcon = null!;
    public TweenComponent m_IconAnim = null!;

    /// <summary>Where the card stands, and where it slides to while the rival changes; the seconds out and back.</summary>
    public Vector3 m_ChallengeGroupStartPos, m_ChallengeGroupEndPos;
    public float slideOutTime = 1, slideInTime = 1.2f;

    /// <summary>Rivals below this score are not worth chasing.</summary>
    public int lowestTarget = 1000;

    /// <summary>The rivals that are still ahead, the weakest first.</summary>
    Queue<VantoroUserInfo> m_ChallengeUsersInfo = [];

    string playerName = "";

    /// <summary>The rival that was passed last.</summary>
    public VantoroUserInfo? prePassTarget { get; private set; }

    VantoroUserInfo? nextTarget => m_ChallengeUsersInfo.TryPeek(out var rival) ? rival : null;

    static ChallengeManager Challenge => ChallengeManager.instance!;
    static bool IsShown => ChallengeManager.IsOn && !GameUI.is_Guide;

    public void InitChallegeGroup()
    {
        objDefeat.Active = false;
        objChallengeGroup.Active = IsShown;
        if (!ChallengeManager.IsOn) return;
        if (Challenge.IsSinglePK())
        {
            var opponent = Challenge.duels.singleEnemyPKInfo;
            textTitle.Text = "你的对手";
            textEnemyName.Text = opponent.nickName;
            m_IconAnim.Loops = 4;
            ImageUtil.SetSprite(imgEnemyIcon, Portraits.Of(opponent.imageIndex));
            Challenge.duels.virtualEnemyScore = 0;
        }
        else
        {
            m_ChallengeUsersInfo = new(Challenge.arenas.GetSortedOtherChallengeUsersInfo().SkipWhile(rival => ScoreOf(rival) < lowestTarget));
            playerName = Challenge.m_PlayerNickName;
            m_IconAnim.Loops = -1;
            ShowTitle();
            ShowPortrait();
        }
        m_IconAnim.Restart();
        UpdateChallengeScore();
    }

    /// <summary>Hiding the HUD cuts a slide off, which must not leave the card outside or with the wrong face.</summary>
    protected override void OnEnabled()
    {
        objChallengeGroup.StopTweens();
        objChallengeGroup.LocalPosition = m_ChallengeGroupStartPos;
        if (prePassTarget is not null) ShowPortrait();
    }

    public void UpdateChallengeScore()
    {
        // An arena's period can end in the middle of a run, which then goes on as an ordinary one.
        objChallengeGroup.Active = IsShown;
        if (!ChallengeManager.IsOn) return;
        if (Challenge.IsSinglePK()) UpdateOpponent(Challenge.duels);
        else UpdateLadder((int)MobbleUIManager.Run.GetGameScore());
    }

    void UpdateOpponent(Duels duel)
    {
        textChallengeScore.Write($"{duel.virtualEnemyScore}");
        if (!duel.HasOpponentFinished || objDefeat.Active) return;
        objDefeat.Active = true;
        ImageUtil.SetSprite(imgEnemyIcon, Portraits.Beaten(duel.singleEnemyPKInfo.imageIndex));
    }

    void UpdateLadder(int m_PlayerScore)
    {
        if (nextTarget is { } rival && m_PlayerScore >= ScoreOf(rival))
        {
            prePassTarget = m_ChallengeUsersInfo.Dequeue();
            Panels.Tip(nextTarget is null ? "击败本组全民竞技场所有玩家！" : "超过一名玩家！");
            ShowTitle();
            this.StopAllRoutines();
            this.StartRoutine(PlayChallengeAni());
        }
        textEnemyName.Text = nextTarget?.nickName ?? playerName;
        textChallengeScore.Write($"{(nextTarget is { } next ? Math.Max(0, ScoreOf(next) - m_PlayerScore) : m_PlayerScore)}分");
    }

    IEnumerator<Wait> PlayChallengeAni()
    {
        objChallengeGroup.MoveTo(m_ChallengeGroupEndPos, slideOutTime);
        yield return Wait.Seconds(slideOutTime);
        ShowPortrait();
        objChallengeGroup.MoveTo(m_ChallengeGroupStartPos, slideInTime);
    }

    void ShowTitle() => textTitle.Text = nextTarget is null ? "达到最高分" : "距离下个目标";

    void ShowPortrait() => ImageUtil.SetSprite(imgEnemyIcon, nextTarget is { } rival ? Challenge.arenas.PortraitOf(rival) : Challenge.m_PlayerIcon);

    static int ScoreOf(VantoroUserInfo rival) => NumberText.ToInt(rival.score);
}
