namespace Scamper.Phone;

/// <summary>The pages of the operations SDK, and the player parameters that the game hands over for them.</summary>
[Serves(JavaNames.Operations)]
public sealed class InfoPages : PhoneService
{
    readonly Dictionary<string, object?> player = new() { ["score"] = 0, ["dayCharge"] = 0, ["totalPrice"] = 0 };

    public void setPlayerScore(int score) => player["score"] = score;

    public void setPlayerDayCharge(int yuan) => player["dayCharge"] = yuan;

    public void setPlayerTotalPrice(int yuan) => player["totalPrice"] = yuan;

    public void setPlayerLevel(int level) => player["level"] = level;

    public void setPlayerDropCount(string items) => player["items"] = items;

    public void setPlayerData(string data) => player["data"] = data;

    public bool getActivityPage() => Profile.Online && Show("activity");

    /// <summary>The page that opens by itself with the menu. Orders that were cut off are reported with it.</summary>
    public void getAdPage()
    {
        if (!Profile.Online) return;
        Phone.Get<LateOrders>().Report();
        Show("start");
    }

    public void showLotteryPage(int coins, int diamonds)
    {
        player["coins"] = coins;
        player["diamonds"] = diamonds;
        ShowFromServer("lottery");
    }

    /// <summary>The link type is the name of the page.</summary>
    public void showWebPage(string linkType) => ShowFromServer(linkType);

    public void showKefu() => Show("service");

    public void ShowSDKInfo() => Show("sdks");

    public void ShowPersionInfo(string? nickname) => Show("personalData");

    public void jumpUserServerPage() => Show("agreement");

    public void jumpUserprivacyPage() => Show("privacy");

    /// <summary>Shows the page that is named like the address, or else the one that says that no web page is opened.</summary>
    public void showPortH5Page(string url, string objectName, string methodName) =>
        Show(Profile.Pages.ContainsKey(url) ? url : "web", _ => Outbox.Reply(new(objectName, methodName), () => "closed"));

    internal override void OnStarted() => Device.Browser = address => Show(PageFor(address));

    /// <summary>The game's service address leads to the service page, any other to the page named like it or its last part, or else to "web".</summary>
    string PageFor(Uri address)
    {
        if (address.Query.Contains("kefu")) return "service";
        string[] names = [address.AbsoluteUri, address.Segments[^1]];
        return Array.Find(names, Profile.Pages.ContainsKey) ?? "web";
    }

    internal bool Show(string name, Action<bool>? closed = null)
    {
        var account = Phone.Get<Account>();
        player["uid"] = account.getUid();
        player["nickname"] = account.getNickNameT() is { Length: > 0 } nickname ? nickname : "--";
        player["prizes"] = Phone.Get<Leaderboards>().PrizeList;
        return Screen.Show(name, closed, [.. player.Select(value => (value.Key, value.Value))]);
    }

    void ShowFromServer(string name) => Show(Profile.Online ? name : "offline");
}
