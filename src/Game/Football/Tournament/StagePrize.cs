namespace Scamper.Game.Football;

/// <summary>Shows the prize of a stage. The versus screen and the result contain the same one.</summary>
public sealed class StagePrize : Component
{
    /// <summary>For each stage the coins, "_" and the diamonds.</summary>
    public string[] m_award = [];

    public Label m_Coin = null!, m_Diamond = null!;
    public SceneObject objCoin = null!, objDiamond = null!;

    /// <returns>The prize that is shown; zero unless every stage has one.</returns>
    public (int Coins, int Diamonds) SetAward(int stage)
    {
        var award = m_award.Length == Tournament.Stages ? m_award[stage] : "";
        var (coins, diamonds) = NumberText.ReadFields(award) is [{ } first, { } second] ? (first, second) : (0, 0);
        m_Coin.Text = $"{coins}";
        objCoin.Active = coins != 0;
        m_Diamond.Text = $"{diamonds}";
        objDiamond.Active = diamonds != 0;
        return (coins, diamonds);
    }
}
