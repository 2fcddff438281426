/*
 * Writes one console line for each figure: label, rounded value, a "!" if the aim is missed, the
 * aim and an optional place. The limits themselves count as met.
 */
namespace Scamper.Bench;

/// <summary>Prints a measured figure beside its aim.</summary>
static class Figure
{
    public static void AtMost(string what, double value, double aim, string where = "") => Print(what, value, $"at most {aim}", value <= aim, where);

    public static void AtLeast(string what, double value, double aim, string where = "") => Print(what, value, $"at least {aim}", value >= aim, where);

    public static void Between(string what, double value, double least, double most, string where = "") =>
        Print(what, value, $"{least} to {most}", value >= least && value <= most, where);

    public static void Plain(string what, double value) => Print(what, value, "", true, "");

    /// <summary>
    /// Values under 10 keep two decimals, others none. The mark comes from the unrounded value, so
    /// 100.3 against at most 100 prints as 100 with a "!".
    /// </summary>
    static void Print(string what, double value, string aim, bool isMet, string where) =>
        Console.WriteLine($"{what,-56}{Math.Round(value, value < 10 ? 2 : 0),8} {(isMet ? ' ' : '!')} {aim,-14}{where}".TrimEnd());
}
