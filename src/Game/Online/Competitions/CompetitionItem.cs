using Scamper.Game.Platform;

namespace Scamper.Game.Online;

/// <summary>A ranking row: a medal for the first three ranks and the number for all others, the name and the score.</summary>
public class CompetitionItem : Component
{
    public Label textRank = null!, textName = null!, textScore = null!;
    public Image imgRank = null!;
    public Picture m_GoldSp = null!, m_SilverSp = null!, m_BronzeSp = null!;

    public void setData(VantoroUserInfo entry)
    {
        textRank.Text = $"{entry.rank}";
        textName.Text = entry.nickName;
        textScore.Text = entry.score;
        imgRank.Picture = entry.rank switch { 1 => m_GoldSp, 2 => m_SilverSp, 3 => m_BronzeSp, _ => null };
        imgRank.Owner.Active = imgRank.Picture is not null;
        textRank.Owner.Active = imgRank.Picture is null;
    }
}
