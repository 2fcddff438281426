using System.Text.RegularExpressions;
using Scamper.Game.UIKit;

namespace Scamper.Studio.Playing;

/// <summary>What a player reads about a purchase: its price, or a choice of prices, and the goods.</summary>
sealed partial record Offer(List<Amount> Prices, List<Amount> Goods)
{
    /// <summary>Reads a button, and where it names no price or no goods, what stands around it, from the inside out. Null if it sells nothing, as a
    /// card with a button of its own.</summary>
    public static Offer? On(Button button)
    {
        var words = ScreenReader.Read(button.Owner);
        if (button.Owner.GetAllBelow<Button>().Count > 1 || Free().IsMatch(words) || !Buys().IsMatch(words) && !IsPriced(button)) return null;
        var (offer, isService) = (In(words), Serves().IsMatch(words));
        for (var around = button.Owner.Parent; around is not null && (offer is null || offer.Goods.Count == 0 && !isService); around = around.Parent)
        {
            words = ScreenReader.ReadAround(button, around);
            offer = offer is null ? In(words, needsSign: true) : offer with { Goods = GoodsIn(words, offer.Prices) };
            if (around.Get<IptvPanel>() is not null || around.Get<Button>() is not null) break;
        }
        return offer;
    }

    /// <summary>Whether a button itself bears a price in money, coins or diamonds.</summary>
    public static bool IsPriced(Button button) =>
        ScreenReader.Read(button.Owner) is var words && !Free().IsMatch(words) && In(words)?.Prices.Exists(price => price.IsCurrency) == true;

    /// <summary>Reads the last price of a text, and the goods before and after it.</summary>
    /// <param name="needsSign">Whether an amount is a price only in yuan or behind a word that says so.</param>
    public static Offer? In(string words, bool needsSign = false)
    {
        var found = Regex.Matches(words, $"(?<sign>价格 |花费|消耗)?(?<price>{Amount.Pattern}(?: *或 *{Amount.Pattern})*)")
            .LastOrDefault(match => !needsSign || match.Groups["sign"].Success || Amount.AllIn(match.Value).Any(amount => amount.IsMoney));
        if (found is null) return null;
        List<Amount> prices = [.. Amount.AllIn(found.Value)];
        return new(prices, GoodsIn(words.Remove(found.Index, found.Length), prices));
    }

    public override string ToString() => $"{string.Join('+', Goods)} for {string.Join('或', Prices)}";

    static List<Amount> GoodsIn(string words, List<Amount> prices)
    {
        var now = Later().Replace(words, "");
        return [.. Amount.AllIn(now).Union(Amount.ThingsIn(now)).Except(prices).Where(amount => !amount.IsMoney)];
    }

    /// <summary>What a button shows or says that sells nothing. The last two pictures are the face of a card, and of one that is won.</summary>
    [GeneratedRegex(@"\[(?:PlaySign|Lock|Tick|Plus|CardFace|UI_fpgn_6)\]|免费|领取|取消|不用了|详情")]
    private static partial Regex Free();

    [GeneratedRegex("购买|订购|订阅|确定|确认|报名|兑换|开始抽奖")]
    private static partial Regex Buys();

    /// <summary>Buttons whose price brings no goods, or random ones.</summary>
    [GeneratedRegex("复活|孵化|抽奖|报名")]
    private static partial Regex Serves();

    /// <summary>What comes on later days, or only to a winner.</summary>
    [GeneratedRegex("(?:每天|每日|胜者得|冠军得).*", RegexOptions.Singleline)]
    private static partial Regex Later();
}
