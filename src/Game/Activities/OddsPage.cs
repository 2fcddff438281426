using Scamper.Game.UIKit;

namespace Scamper.Game.Activities;

/// <summary>A prize, and how many of 100 draws give it.</summary>
public readonly record struct Odds(int ItemId, int Count, int Percent);

/// <summary>The page that tells the chances of a draw. It is part of its activity's panel.</summary>
public sealed class OddsPage : Component
{
    public ListView list = null!;

    /// <summary>The panel's own buttons. They are off while the page is open, so that the remote's focus stays on the page.</summary>
    public SceneObject covered = null!;

    public void Show(List<Odds> odds)
    {
        Owner.Active = true;
        covered.Active = false;
        list.Fill(odds.Count, (row, index) =>
        {
            var (itemId, count, percent) = odds[index];
            row.Get<RewardItemUI>()!.init(itemId, count, ItemManager.instance!.GetItem(itemId).name + " ×{0}");
            row.FindBelow("Chance")!.Get<Label>()!.Text = percent + "%";
        });
    }

    public void Hide()
    {
        Owner.Active = false;
        covered.Active = true;
    }

    /// <summary>The back key closes the open page before its panel. False when the page is not open.</summary>
    public bool TryGoBack()
    {
        if (!Owner.Active) return false;
        Hide();
        return true;
    }
}
