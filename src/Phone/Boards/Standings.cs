namespace Scamper.Phone;

/// <summary>What is kept of a board: one period's rivals, and the player's best score in it.</summary>
/// <param name="Period">The number of the day on which the period began.</param>
/// <param name="Best">Null while the player is not on the board.</param>
sealed record Standings(int Period, Rival[] Rivals, int? Best)
{
    /// <summary>The player's place. At equal scores the rival stands first.</summary>
    public int? PlaceOfPlayer() => Best is { } best ? Rivals.Count(rival => rival.Score >= best) + 1 : null;
}

/// <param name="Uid">Below 0 for an arena's computer rival.</param>
sealed record Rival(int Uid, string Nickname, int Score);
