using System.Text.RegularExpressions;
using Scamper.Game.Platform;
using Scamper.Game.Store;
using Scamper.Game.Tools;
using Scamper.Game.UIKit;
using Scamper.Phone;

namespace Scamper.Studio.Playing;

/// <summary>All views of one phone that need no run, for the <see cref="Shopper"/>.</summary>
public sealed record ShoppingCase(string Phone) : Case($"Every button on the panels of {Phone}")
{
    public IEnumerable<PanelView> Views => Shopper.Views.Where(view => view.Phone == Phone);
}

/// <summary>Presses every button of a view, each on the view as it opens, and agrees to every question and payment. Each payment must bring
/// something, the coins and diamonds that are taken must have been named on the screen, and the log must stay free of errors.</summary>
public sealed class Shopper
{
    /// <summary>Odd amounts, so that no text names them by chance.</summary>
    const int FullOfCoins = 987_654, FullOfDiamonds = 87_654;

    const int MostQuestions = 4;

    /// <summary>So many rounds with consecutive seeds visit all views of a phone. The monkey's rounds are as short.</summary>
    const int RoundsForAll = 10;

    readonly PanelView view;
    readonly HeadlessHost host;
    readonly ViewPlayer player;
    readonly List<string> faults = [];
    readonly bool isRich;

    Shopper(PanelView view, HeadlessHost host, bool isRich)
    {
        this.view = view;
        this.host = host;
        this.isRich = isRich;
        player = new(view, () => host.Step());
    }

    /// <summary>The sample of all widgets sells nothing.</summary>
    public static IEnumerable<PanelView> Views => PanelView.All.Where(view => view.Stage != ViewStage.Run && view.Name != "WidgetSample");

    public static IEnumerable<ShoppingCase> Cases => Views.Select(view => view.Phone).Distinct().Select(phone => new ShoppingCase(phone));

    static PhonePage? Page => VirtualPhone.Current?.Screen.Page;

    static List<Button> Buttons => [.. Touchable.AllReachable().OfType<Button>()];

    /// <summary>Visits a share of the views, with an empty and with a full purse.</summary>
    /// <returns>The faults, or null.</returns>
    public static string? Run(ShoppingCase row, int seed)
    {
        var views = row.Views.Where((_, index) => (index + seed) % RoundsForAll == 0);
        List<string> faults = [.. views.SelectMany(view => Visit(view, false, seed).Concat(Visit(view, true, seed)))];
        return faults.Count == 0 ? null : $"{row.Name}, seed {seed}: {string.Join("\n  ", faults)}";
    }

    /// <param name="isRich">Whether the purse is full, and not empty, before each press.</param>
    public static List<string> Visit(PanelView view, bool isRich, int seed = 1)
    {
        using var sandbox = new Sandbox();
        var shopper = new Shopper(view, sandbox.Start(folder => ViewPlayer.Setup(view, folder), seed), isRich);
        shopper.PressAll();
        return [.. shopper.faults, .. sandbox.Errors.Distinct().Select(error => $"{view.Name}: the log says: {error}")];
    }

    void PressAll()
    {
        player.ReachStage();
        Open();
        foreach (var name in Buttons.ConvertAll(NameOf))
        {
            for (; Page is not null; host.Step())
            {
                host.Run(0.6f);
                Page?.Dismiss();
            }
            player.Close();
            Open();
            if (Buttons.Find(button => NameOf(button) == name) is { } button) Press(button, name);
        }
    }

    void Open()
    {
        Fill(ItemID.Coin, FullOfCoins);
        Fill(ItemID.Diamond, FullOfDiamonds);
        player.Show(0.8f);
    }

    void Fill(ItemID currency, int count) => ItemManager.instance!.AddItem(currency, (isRich ? count : 0) - ItemManager.CountOf(currency));

    void Press(Button button, string name)
    {
        var words = Words();
        var coins = ItemManager.CountOf(ItemID.Coin);
        var diamonds = ItemManager.CountOf(ItemID.Diamond);
        button.Tap();
        for (var question = 0; question < MostQuestions; question++)
        {
            host.Run(0.7f);
            words += Words();
            if (!Agree(name)) break;
            host.Step(3);
        }
        foreach (var taken in new[] { coins - ItemManager.CountOf(ItemID.Coin), diamonds - ItemManager.CountOf(ItemID.Diamond) })
            if (taken > 0 && !Regex.IsMatch(words, $@"(?<!\d){taken}(?!\d)")) faults.Add($"{view.Name}, {name}: took {taken}, which no text has named");
    }

    /// <summary>False if nothing is asked.</summary>
    bool Agree(string name)
    {
        if (Page is Sheet sheet) Pay(sheet, name);
        else if (Page is not null) return false;
        else if (DialogUI.instance is { Running: true } dialog) dialog.OnButtonConfirmClicked();
        else if (Scenes.FindAll<PaymentQuestionUI>().Find(each => each.Running) is { } question) question.OnClickBuyBtn();
        else return false;
        return true;
    }

    void Pay(Sheet sheet, string name)
    {
        var words = sheet.Words.ReplaceLineEndings(" ");
        var owned = ItemManager.instance!.GetItemDataString();
        var paid = PaymentManager.instance.totalPay;
        sheet.Confirm();
        host.Run(1.5f);
        if (PaymentManager.instance.totalPay > paid && ItemManager.instance.GetItemDataString() == owned)
            faults.Add($"{view.Name}, {name}: paid for nothing: {words}");
    }

    static string Words() => string.Join(' ', Scenes.FindAll<Label>().Select(label => label.Text)) + ' ';

    static string NameOf(Button button) => $"{button.Owner.Parent?.Name}.{button.Owner.Name}.{button.Click?.Operation}";
}
