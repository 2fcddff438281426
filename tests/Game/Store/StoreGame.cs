using Scamper.Game.Platform;
using Scamper.Game.Store;
using Scamper.Phone;
using Scamper.Studio.Playing;

namespace Scamper.Tests;

/// <summary>A game with the managers of the meta-game and no screen, which can be started again on a later day.</summary>
public sealed class StoreGame : IDisposable
{
    Dictionary<int, int> noted = [];

    public StoreGame(string phone, params (string Key, string Value)[] serverList)
    {
        // The wheel would open by chance after a cancelled payment; its offer has tests of its own.
        Game = TestGame.On(PhoneFiles.Packaged.Load(phone).Serving([("ShowCjGifts", "0"), .. serverList])).WithManagers();
        Gained();
    }

    public TestGame Game { get; }

    /// <summary>Presses with the pointer, or with the remote's keys on a TV.</summary>
    public Round Hands => new(Game.Player);

    /// <summary>What the inventory has gained since the last call, as a pack lists it, by rising id. Packs' own items are left out.</summary>
    public string Gained()
    {
        var before = noted;
        noted = ItemManager.instance!.getItems().Values.Where(item => item.itemId is < 300 or > 399).ToDictionary(item => item.itemId, item => item.Count);
        return Listed(noted.Select(item => (item.Key, item.Value - before.GetValueOrDefault(item.Key))));
    }

    public static string Listed(IEnumerable<(int Id, int Count)> goods) =>
        string.Join(',', goods.Where(part => part.Count != 0).Order().Select(part => $"{part.Id}_{part.Count}"));

    /// <summary>Starts again some days after the first, and does what the menu does when it opens.</summary>
    public void StartOnDay(int day)
    {
        Game.Step();
        Game.Restart(Game.Phone.Profile, day);
        Game.WithManagers();
        VantoroManager.instance.vantoroSDK.showInitAd();
        Game.Step(2);
        Hands.ClosePage();
    }

    /// <summary>Turns the shop's pages to a row; none where the shop does not have it.</summary>
    public ShopItemUI? TurnToRow(int id)
    {
        if (ShopUI.instance!.Owner.FindBelow($"Row{id}") is not { } row) return null;
        while (!row.Active)
        {
            Hands.Press(nameof(ShopUI.OnClickNextPageBtn));
            Game.Run(0.6f, 0.1f);
        }
        Game.Run(0.4f, 0.1f);
        return row.Get<ShopItemUI>();
    }

    /// <summary>Confirms the phone's dialog, which must name that price.</summary>
    public void Pay(string price)
    {
        Assert.Equal("¥" + price.Split('元')[0], Game.Page?.headline.Text);
        Game.ConfirmPage();
    }

    public void Dispose() => Game.Dispose();
}
