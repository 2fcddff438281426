using Scamper.Game.Platform;

namespace Scamper.Game.Activities;

/// <summary>A row of the prize board.</summary>
public sealed class RankItem : Component
{
    public Label textRank = null!, textName = null!, textScore = null!;

    /// <summary>The disc behind the rank, and its colours for the first places.</summary>
    public Image medal = null!;
    public Colour[] medalColours = [];

    public void Refresh(VantoroUserInfo data)
    {
        textRank.Text = data.rank.ToString();
        textName.Text = data.nickName;
        textScore.Text = data.score;
        if (data.rank >= 1 && data.rank <= medalColours.Length) medal.Colour = medalColours[data.rank - 1];
    }
}
