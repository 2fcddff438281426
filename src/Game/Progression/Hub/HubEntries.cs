using Scamper.Game.Activities;
using Scamper.Game.App;

namespace Scamper.Game.Progression;

/// <summary>The buttons along the sides of the hub.</summary>
public sealed class HubEntries : Component
{
    public void OnClickAwardBtn()
    {
        Panels.Click(RoleUI.Page, "奖品按钮");
        PuzzleUI.Show();
    }

    public void OnClickPetBtn()
    {
        Panels.Click(RoleUI.Page, "宠物按钮");
        PetUI.Show(0);
    }

    public void OnClickShoesBtn()
    {
        Panels.Click(RoleUI.Page, "跑鞋按钮");
        if (RoleManager.instance!.Current is { } role) ShoesUI.Show(role.shoesID - ShoesManager.FirstPair);
    }
}
