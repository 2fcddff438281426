/*
 * AlertPicManager copies one row per entry and fills it through SetItem; a count of 5 reads "x5".
 */
using Scamper.Game.UIKit;

namespace Scamper.Game.Store;

/// <summary>A row of the picture alert.</summary>
public sealed class AlertPicItem : Component
{
    public Image imgItem = null!;
    public Label textNum = null!;

    public void SetItem(int itemId, int num)
    {
        ImageUtil.SetIcon(imgItem, itemId);
        textNum.Text = "x" + num;
    }
}
