using Scamper.Game.Bridge;
using Scamper.Game.Online;
using Scamper.Game.Platform;
using Scamper.Game.Progression;
using Scamper.Game.UIKit;

namespace Scamper.Game.App;

/// <summary>The part of the revive offer that shows what the runner was heading for.</summary>
public sealed class NextAwardHint : Component
{
    public SceneObject objRewardTexts = null!, objPetEgg = null!;
    public Label textRewardName = null!, textRewardDistance = null!;
    public Image imgReward = null!;
    public Picture m_GoldBox = null!, m_RankSp = null!;

    /// <summary>The estimated share of players beaten.</summary>
    public SceneObject objRankTexts = null!;
    public Label textRankText = null!;

    /// <summary>The server's share, with the points to the next place; the words for the first place; and those shown without an answer.</summary>
    public SceneObject objRankScoreTexts = null!, objRankChampion = null!, objBackUp = null!;
    public Label textRankScoreText = null!, textScoreText = null!;

    public void RefreshReward()
    {
        var awards = GameUI.instnce?.awards;
        objPetEgg.Active = awards?.m_RunAwardType == RunAwardType.宠物;
        imgReward.Owner.Active = !objPetEgg.Active;
        ShowOnly(null);
        switch (awards?.m_RunAwardType)
        {
            case null: break;
            case RunAwardType.宠物: ShowAward(ItemManager.instance!.GetItem(ItemID.Pet1).name, awards.m_GetPetDistance); break;
            case RunAwardType.排行: ShowBeatRate(); break;
            case RunAwardType.宝箱:
                imgReward.Picture = m_GoldBox;
                ShowAward("宝箱", awards.m_RunAwardDistance);
                break;
            default:
                var item = ItemManager.instance!.GetItem(awards.Next.item);
                ImageUtil.SetSprite(imgReward, item.spriteName);
                ShowAward(item.name, awards.m_RunAwardDistance);
                break;
        }
    }

    void ShowAward(string name, int distance)
    {
        ShowOnly(objRewardTexts);
        textRewardName.Text = name;
        textRewardDistance.Text = $"{Math.Max(0, distance - (int)MobbleUIManager.Run.GetGameDistance())}";
    }

    void ShowBeatRate()
    {
        imgReward.Picture = m_RankSp;
        var score = AdditionManager.instance!.ScoreTotalCalculation();
        if (LocalRankManager.instance!.isHighScore(score) && PaymentManager.instance.paymentSdk.isHaveInternet)
        {
            ShowOnly(objBackUp);
            VantoroManager.instance.vantoroSDK.GetPlayerBeatRat(score, onGotBeatOver);
            return;
        }
        ShowOnly(objRankTexts);
        textRankText.Text = $"{(int)BeatRate.getBeatInfo(score)}%";
    }

    /// <summary>The server's answer on the share of players beaten.</summary>
    public void onGotBeatOver(string? info)
    {
        // A late answer must not replace the hint of another death.
        if (!objBackUp.Active || BeatRate.Read(info) is not { } rate) return;
        ShowOnly(rate.PointsToNext < 1 ? objRankChampion : objRankScoreTexts);
        textRankScoreText.Text = rate.Text;
        textScoreText.Text = $"{rate.PointsToNext}";
        rate.setBeatInfo();
    }

    void ShowOnly(SceneObject? shown)
    {
        foreach (var group in (ReadOnlySpan<SceneObject>)[objRewardTexts, objRankTexts, objRankScoreTexts, objRankChampion, objBackUp])
            group.Active = group == shown;
    }
}
