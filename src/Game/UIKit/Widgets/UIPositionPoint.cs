/*
 * Lays out one dot for each page around the row's centre and gives the one at the index the filled
 * sprite.
 */
namespace Scamper.Game.UIKit;

/// <summary>Page dots: a centred row in which one is filled.</summary>
public sealed class UIPositionPoint : Component
{
    public List<Image> m_listNode = [];
    public float m_nodeInterval;
    public Picture? m_spriteNodesEmpty, m_spriteNodesFill;

    public void init(int index, int count)
    {
        // ShowFirst copies the first image, so an empty row has no template.
        if (m_listNode.Count == 0) return;
        m_listNode.ShowFirst(count);
        for (var k = 0; k < count; k++)
        {
            // Three dots at interval 20 stand at -20, 0 and 20, two at -10 and 10.
            m_listNode[k].Owner.LocalPosition = new(m_nodeInterval * (k - (count - 1) / 2f), 0, 0);
            GameHelper.SetSpriteCustom(m_listNode[k], k == index ? m_spriteNodesFill : m_spriteNodesEmpty);
            Log.d(k == index ? "fill" : "empty");
        }
    }
}
