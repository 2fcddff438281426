/*
 * Converts between text and bytes, dates, numbers and enum names. The Base64 methods for text go
 * through the ASCII pair, and Compare and the enum look-ups end in Same. FormatNumbers takes its
 * separators from ConfigParams.Instance, so a first call can create the settings and count a
 * session.
 */
using System.Text;

namespace Scamper.Game.Core;

/// <summary>Text conversions of the road system: Base64, dates, numbers and names of enumerations.</summary>
public static class StringUtil
{
    static readonly List<string> stringFilterHelper = new(32);

    public static string EncodeTo64(byte[] bytes) => Convert.ToBase64String(bytes);

    /// <summary>
    /// ASCII encoding turns a character outside its range into "?", so "é" comes out as "Pw==" and
    /// cannot be decoded back.
    /// </summary>
    public static string EncodeTo64(string text) => EncodeTo64(ASCIIGetBytes(text));

    public static byte[]? DecodeFrom64ToByteArray(string? text) => text is null ? null : Convert.FromBase64String(text);

    public static string DecodeFrom64(string text) => ASCIIGetString(Convert.FromBase64String(text));

    public static byte[] ASCIIGetBytes(string text) => Encoding.ASCII.GetBytes(text);

    public static string ASCIIGetString(byte[] bytes) => Encoding.ASCII.GetString(bytes);

    /// <summary>0 when the texts are equal, else 1.</summary>
    public static int Compare(string a, string b, bool ignoreCase = true) => Same(a, b, ignoreCase) ? 0 : 1;

    public static string GetTimeNow() => FromDateToString(Clock.Now);

    /// <summary>
    /// Without leading zeros, unlike DateUtil.ConvertToString; FromStringToDate splits at the
    /// slashes and so reads it back.
    /// </summary>
    public static string FromDateToString(DateTime date) => $"{date.Day}/{date.Month}/{date.Year}";

    /// <summary>Reads "day/month/year"; any other number of parts gives the smallest date.</summary>
    public static DateTime FromStringToDate(string text) =>
        text.Split('/') is [var day, var month, var year] ? new(int.Parse(year), int.Parse(month), int.Parse(day)) : DateTime.MinValue;

    /// <summary>Whole numbers from 1000 up in groups of three digits, none above the millions; negative ones plain.</summary>
    public static string FormatNumbers(int number)
    {
        var separator = ConfigParams.Instance.thousandsSeparator;
        // The first arm also takes negatives, and :000 keeps inner zeros: with the default
        // separator 1005 gives "1,005" and 1234567 gives "1,234,567".
        return number switch
        {
            < 1000 => $"{number}",
            < 1000000 => $"{number / 1000}{separator}{number % 1000:000}",
            _ => $"{number / 1000000}{separator}{number / 1000 % 1000:000}{separator}{number % 1000:000}",
        };
    }

    /// <summary>Two decimals, the rest cut off.</summary>
    public static string FormatNumbers(float number)
    {
        // The conversion to decimal rounds to about seven digits, so 0.29f, stored slightly below
        // 0.29, still gives 29 and not 28. The sign is added apart, since -0.5 has 0 whole units
        // and would lose it.
        var hundredths = (long)((decimal)Math.Abs(number) * 100);
        return $"{(number < 0 ? "-" : "")}{hundredths / 100}{ConfigParams.Instance.decimalSeparator}{hundredths % 100:00}";
    }

    public static bool EnumContainsString(Type enumType, string value, bool ignoreCase) =>
        Array.Exists(Enum.GetNames(enumType), name => Same(name, value, ignoreCase));

    public static bool EnumEquals(Enum enumValue, string value, bool ignoreCase) => Same(enumValue.ToString(), value, ignoreCase);

    /// <summary>The number behind the first member, in the order of declaration, that bears the name.</summary>
    public static int GetEnumValueFromString(Type enumType, string value, int defaultValue, bool ignoreCase)
    {
        // GetFields also returns the instance field that holds the value; IsLiteral leaves only
        // the members.
        foreach (var member in enumType.GetFields())
            if (member.IsLiteral && Same(member.Name, value, ignoreCase)) return Convert.ToInt32(member.GetRawConstantValue());
        return defaultValue;
    }

    public static string[] FilterStringArray(string[] values, string[] validValues)
    {
        // The list is reused, so it is emptied first and the result copied out. Order and
        // duplicates stay: b, a, b filtered by b gives b, b.
        stringFilterHelper.Clear();
        foreach (var value in values)
            if (validValues.Contains(value)) stringFilterHelper.Add(value);
        return [.. stringFilterHelper];
    }

    public static void SortStringArray(string[] strings) => Array.Sort(strings, StringComparer.InvariantCultureIgnoreCase);

    /// <summary>
    /// The numbers follow the current culture, not decimalSeparator.
    /// </summary>
    public static string ToString(Vector3 vector) => $"({vector.X}, {vector.Y}, {vector.Z})";

    public static string ToString(Quaternion rotation) => $"({rotation.X}, {rotation.Y}, {rotation.Z}, {rotation.W})";

    static bool Same(string a, string b, bool ignoreCase) =>
        string.Equals(a, b, ignoreCase ? StringComparison.InvariantCultureIgnoreCase : StringComparison.Ordinal);
}
