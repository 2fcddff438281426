using Scamper.Game.Platform;
using Scamper.Game.Progression;
using Scamper.Game.UIKit;

namespace Scamper.Game.Online;

/// <summary>After an arena run: the player's row swaps places with that of the best rival he has passed. The screen closes by itself.</summary>
public sealed class RankChangeUI : IptvPanel
{
    public static RankChangeUI? instance;

    public ChallengeRankUIItem transPlayerRank = null!, transOtherRank = null!;
    public float delay = 0.2f, swapTime = 0.5f, tiltTime = 0.3f, tilt = -5;

    public override bool IsCostlyToClose => true;

    public static void Show(VantoroUserInfo passed) => Panels.Open<RankChangeUI>(UIPanelNames.RANKCHAGNEUI)?.Refresh(passed);

    protected override void OnCreated() => instance = this;

    void Refresh(VantoroUserInfo passed)
    {
        var name = ChallengeManager.instance!.m_PlayerNickName;
        var score = AdditionManager.instance!.ScoreTotalCalculation();
        transPlayerRank.Refresh(new() { mySelf = true, nickName = name, rank = passed.rank, score = $"{score}" });
        transOtherRank.Refresh(new() { userId = passed.userId, nickName = passed.nickName, rank = passed.rank + 1, score = passed.score });
        this.StartRoutine(Swap(transPlayerRank.Owner, transOtherRank.Owner));
    }

    IEnumerator<Wait> Swap(SceneObject player, SceneObject other)
    {
        yield return Wait.Seconds(delay);
        player.MoveTo(other.LocalPosition, swapTime);
        other.MoveTo(player.LocalPosition, swapTime);
        yield return Wait.Seconds(swapTime);
        player.TurnTo(new(0, 0, tilt), tiltTime);
        yield return Wait.Seconds(tiltTime);
        OnClose();
    }

    public void OnClose() => Panels.Close(UIPanelNames.RANKCHAGNEUI);
}
