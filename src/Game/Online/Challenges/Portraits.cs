namespace Scamper.Game.Online;

/// <summary>The names of the portrait sprites, which are numbered from 1.</summary>
public static class Portraits
{
    public const int Count = 6;
    const string Prefix = "portrait";

    public static string Of(int number) => Prefix + number;

    /// <summary>The same face after a defeat.</summary>
    public static string Beaten(int number) => $"{Prefix}l{number}";

    public static int Random() => Dice.Range(1, Count + 1);

    /// <summary>The number in a portrait's name; 1 for a text that names none.</summary>
    public static int NumberOf(string name) => Enumerable.Range(1, Count).FirstOrDefault(number => Of(number) == name, 1);
}
