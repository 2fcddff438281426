using Scamper.Game.Tools;
using Scamper.Game.UIKit;
using Scamper.Phone;

namespace Scamper.Studio.Playing;

/// <summary>A fresh game at a view, in which the player has an exact purse.</summary>
sealed class ShoppingTrip : IDisposable
{
    /// <summary>Questions and payments after one press.</summary>
    const int MostQuestions = 12;

    readonly Sandbox sandbox = new();
    readonly HeadlessHost host;
    readonly ViewPlayer player;
    readonly string phone;

    public ShoppingTrip(PanelView view, string phone, int seed)
    {
        this.phone = phone;
        host = sandbox.Start(folder => ViewPlayer.Setup(view, folder, phone), seed);
        player = new(view, () => host.Step());
        player.ReachStage();
    }

    public IEnumerable<string> Errors => sandbox.Errors.Distinct();

    /// <summary>The buttons within reach, by their place on the panel.</summary>
    public static Dictionary<string, Button> Buttons => Touchable.AllReachable().OfType<Button>()
        .GroupBy(button => $"{button.Owner.Parent?.Name}.{button.Owner.Name}")
        .SelectMany(same => same.Select((button, index) => (Name: index == 0 ? same.Key : $"{same.Key} {index + 1}", button)))
        .ToDictionary(each => each.Name, each => each.button);

    static PhonePage? Page => VirtualPhone.Current?.Screen.Page;

    /// <summary>The button that agrees to the question on the screen.</summary>
    static Button? Confirm => UIManager.instance!.GetTopPanel() is { } top && top.Get<IQuestion>() is not null ? top.FindBelow("Confirm")?.Get<Button>() : null;

    static string Screen => string.Join(' ', Buttons.Keys);

    /// <summary>Opens the view without money. False if it belongs to another phone, or is a question for whose answer nobody waits.</summary>
    public bool CanBegin()
    {
        try
        {
            Open([]);
        }
        catch (NullReferenceException) when (phone != player.View.Phone)
        {
            return false;
        }
        return !player.Opened.Exists(panel => panel.Get<IQuestion>() is not null);
    }

    /// <summary>Opens the view anew.</summary>
    public void Open(List<Amount> purse)
    {
        ClosePages();
        player.Close();
        Fill(purse);
        player.Show(player.View.Rest);
        // Some views give the player what their state needs.
        Refill(purse);
    }

    /// <summary>Goes on where the last press has led.</summary>
    public void Refill(List<Amount> purse)
    {
        ClosePages();
        Fill(purse);
        host.Step();
    }

    /// <summary>Presses a button, and agrees to every question and payment.</summary>
    public Receipt Press(Button button)
    {
        var offer = Offer.On(button);
        var screen = Screen;
        List<Offer> questions = [], payments = [];
        using var ledger = new Ledger();
        button.Tap();
        for (var step = 0; step < MostQuestions; step++)
        {
            host.Run(0.7f);
            if (Page is Sheet sheet && PaymentOn(sheet) is { } payment)
            {
                // The page names a monthly pack, and only the question before it what comes with the pack.
                var promised = questions.Where(question => question.Prices.Contains(payment.Prices[0])).SelectMany(question => question.Goods);
                payments.Add(payment with { Goods = [.. payment.Goods.Union(promised)] });
                sheet.Confirm();
                host.Run(1.5f);
            }
            else if (Page is Sheet page && OfferOn(page) is { } discount)
            {
                questions.Add(discount);
                page.Confirm();
            }
            else if (Page is null && Confirm is { } confirm)
            {
                if (Offer.On(confirm) is { } question) questions.Add(question);
                confirm.Tap();
                host.Step(3);
            }
            else break;
        }
        offer ??= questions.FirstOrDefault();
        // Without a network the game says so, and sells nothing that needs one.
        if (ledger.Taken.Count == 0 && Scenes.FindAll<Label>().Exists(label => label.Text == "无网络连接！")) offer = null;
        return new(offer, questions, payments, ledger.Taken, ledger.Gained, offer?.Goods.FindAll(ledger.Lacks) ?? [], screen != Screen);
    }

    public void Dispose() => sandbox.Dispose();

    static Offer? PaymentOn(Sheet page) => page.Words.Contains('¥') ? Offer.In(page.Words, needsSign: true) : null;

    /// <summary>A page of news can offer something in one of its lines.</summary>
    static Offer? OfferOn(Sheet page) => page.Words.Split('\n').Select(line => Offer.In(line, needsSign: true)).FirstOrDefault(offer => offer is not null);

    /// <summary>Items that the purse does not name stay as the view has them, so that it shows what it should.</summary>
    static void Fill(List<Amount> purse)
    {
        List<Amount> nothing = [new(Amount.NameOf(ItemID.Coin), 0), new(Amount.NameOf(ItemID.Diamond), 0)];
        foreach (var owned in purse.UnionBy(nothing, amount => amount.What))
            ItemManager.instance!.AddItem(owned.Item!.itemId, owned.Count - owned.Item.Count);
    }

    void ClosePages()
    {
        for (; Page is not null; host.Step())
        {
            host.Run(0.6f);
            Page?.Dismiss();
        }
    }
}
