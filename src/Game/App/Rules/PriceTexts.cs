using System.Globalization;
using Scamper.Game.Platform;

namespace Scamper.Game.App;

/// <summary>Prices in words.</summary>
public static class PriceTexts
{
    const string Numerals = "零一二三四五六七八九";

    /// <summary>The one price that a purchase asks for now, such as 50西瓜.</summary>
    public static string GetDueText(PayConfigItem row) =>
        row.DuePrice is var (item, amount) ? amount + ItemManager.instance!.GetItem(item).name : InDigits(row.priceInMoney);

    /// <summary>All prices of a row and a call to buy, such as 500金币或6元即可立即获取.</summary>
    public static string GetAnnotateText(PayConfigItem? row)
    {
        if (row is null) return "";
        var text = row.priceInCoin > 0 ? $"{row.priceInCoin}金币" : row.priceInDiamond > 0 ? $"{row.priceInDiamond}钻石" : "";
        if (row.priceInMoney > 0) text += (text.Length > 0 ? "或" : "") + InDigits(row.priceInMoney);
        return text.Length == 0 ? "" : text + (VantoroManager.instance.vantoroSDK.IsCX() ? "即可立即购买" : "即可立即获取");
    }

    /// <summary>Whole yuan from 1 to 999 in Chinese numerals; other prices in digits.</summary>
    public static string GetChinesePrice(float price) => price switch
    {
        <= 0 => "0",
        0.01f => "1分钱",
        0.1f => "1毛钱",
        >= 1 and < 1000 => InNumerals((int)price) + "元",
        _ => InDigits(price),
    };

    static string InNumerals(int number)
    {
        var hundreds = number / 100;
        var tens = number / 10 % 10;
        var ones = number % 10;
        var text = hundreds > 0 ? GetChineseByNumber(hundreds) + "百" : "";
        if (tens > 0) text += (tens == 1 && hundreds == 0 ? "" : GetChineseByNumber(tens)) + "十";
        // Without the zero, 105 would read as 150.
        else if (hundreds > 0 && ones > 0) text += Numerals[0];
        return text + GetChineseByNumber(ones);
    }

    static string GetChineseByNumber(int digit) => digit > 0 ? Numerals[digit].ToString() : "";

    static string InDigits(float price) => price.ToString(CultureInfo.InvariantCulture) + "元";
}
