namespace Scamper.Game.UIKit;

/// <summary>A fixed row of stars or lives, filled up to a number.</summary>
public sealed class UILevelStar : Component
{
    public List<Image> m_listBlood = [];
    public Picture? m_stringBlood, m_stringEmpty;

    int m_bloodNumber;

    public void init(int var)
    {
        m_bloodNumber = Math.Clamp(var, 0, m_listBlood.Count);
        for (var i = 0; i < m_listBlood.Count; i++) GameHelper.SetSpriteCustom(m_listBlood[i], i < m_bloodNumber ? m_stringBlood : m_stringEmpty);
    }

    public int GetBloodNumber() => m_bloodNumber;

    public int GetBloodCount() => m_listBlood.Count;
}
