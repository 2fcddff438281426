/*
 * Fills an icon and a count label from an item, which the overload by id first has ItemManager
 * clone with the wanted count.
 */
using System.Globalization;

namespace Scamper.Game.UIKit;

/// <summary>An item's picture with its count.</summary>
public sealed class RewardItemUI : Component
{
    public Label m_labNum = null!;
    public Image m_icon = null!;
    public SceneObject? m_other;

    /// <param name="stf">The label's text, with {0} for the count.</param>
    public void init(Item item, string stf = "×{0}", bool isShowOther = false)
    {
        GameHelper.SetSpriteCustom(m_icon, item.spriteName);
        m_labNum.Text = string.Format(CultureInfo.InvariantCulture, stf, item.Count);
        m_other?.Active = false;
    }

    /// <summary>
    /// Needs ItemManager.instance to be set, which the overload taking an item does not.
    /// </summary>
    public void init(int itemID, int count, string stf = "×{0}", bool isShowOther = false) =>
        init(ItemManager.instance!.CloneItem(itemID, count), stf, isShowOther);
}
