using Scamper.Game.Platform;
using Scamper.Game.UIKit;

namespace Scamper.Game.Online;

/// <summary>The ranking of a competition, with the player's own rank and score. Both competition panels contain it.</summary>
public sealed class CompetitionRanking : Component
{
    const int MostRows = 100;

    public ListView m_ItemList = null!;
    public Label textPlayerRank = null!, textPlayerScore = null!;

    /// <summary>Shown while there is no ranking.</summary>
    public SceneObject textTips = null!;

    /// <summary>A player whom the record does not name counts as last, with score 0.</summary>
    public void Show(CompetitionData record)
    {
        VantoroUserInfo[] entries = [.. (record.otherRankInfos ?? []).OfType<VantoroUserInfo>().Take(MostRows)];
        var own = record.mRankInfo ?? new();
        textPlayerRank.Text = own.ShownRank;
        textPlayerScore.Text = own.score;
        m_ItemList.Fill(entries.Length, (row, index) =>
        {
            row.Name = $"item_{index + 1}";
            row.Get<CompetitionItem>()!.setData(entries[index]);
        });
        textTips.Active = entries.Length == 0;
    }
}
