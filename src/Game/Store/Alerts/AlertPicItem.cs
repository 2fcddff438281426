using Scamper.Game.UIKit;

namespace Scamper.Game.Store;

/// <summary>A row of the picture alert.</summary>
public sealed class AlertPicItem : Component
{
    public Image imgItem = null!;
    public Label textNum = null!;

    public void SetItem(int itemId, int num)
    {
        ImageUtil.SetSprite(imgItem, ItemManager.instance!.GetItem(itemId).spriteName);
        textNum.Text = "x" + num;
    }
}
