namespace Scamper.Phone;

/// <summary>A charge that the game has asked for.</summary>
/// <param name="Goods">The game's own text for what the order brings; null for an order of an older version, which named nothing.</param>
sealed record Order(int Charge, string? Goods)
{
    const char Separator = ':';

    /// <summary>Null for a damaged entry.</summary>
    public static Order? Read(string entry)
    {
        var fields = entry.Split(Separator);
        return int.TryParse(fields[0], out var charge) ? new(charge, fields.Length > 1 ? Uri.UnescapeDataString(fields[1]) : null) : null;
    }

    /// <summary>The entry in a list that is joined by commas.</summary>
    public override string ToString() => Goods is null ? $"{Charge}" : $"{Charge}{Separator}{Uri.EscapeDataString(Goods)}";
}
