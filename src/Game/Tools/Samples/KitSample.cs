using Scamper.Game.UIKit;

namespace Scamper.Game.Tools;

/// <summary>A panel for makers that shows the parts of the kit.</summary>
public sealed class KitSample : IptvPanel
{
    const string PanelName = "currentUI/KitSample";

    public ListView list = null!;

    public static void Show() => Panels.Open<KitSample>(PanelName)?.Refresh();

    public void OnClose() => Panels.Hide(PanelName);

    void Refresh()
    {
        var pets = ItemManager.instance!.getItemsByTag(TagString.Pet)!;
        list.Fill(pets.Count, (row, i) =>
        {
            GameHelper.SetSpriteCustom(row.FindBelow("Icon")!.Get<Image>()!, pets[i].spriteName);
            row.FindBelow("Name")!.Get<Label>()!.Text = pets[i].name;
            row.FindBelow("Detail")!.Get<Label>()!.Text = pets[i].description;
        });
    }
}
