namespace Scamper.Phone;

/// <summary>The settings of the server's leaderboards.</summary>
public sealed record BoardRules
{
    /// <summary>The names that rivals are given.</summary>
    public string[] Nicknames { get; init; } = [];

    /// <summary>The pages with the titles and rules of the competitions, which take weekly turns.</summary>
    public string[] Competitions { get; init; } = [];

    /// <summary>The player's level is the median of this many of his last scores.</summary>
    public int RecentScores { get; init; }

    /// <summary>The level of a player without a score, and the least that counts for the rivals on a board.</summary>
    public int FirstLevel { get; init; }
    public int LeastRivalLevel { get; init; }

    /// <summary>Rivals on a board score between the level divided by this and the level times this.</summary>
    public float RivalSpread { get; init; }

    /// <summary>The opponent of a single PK scores the level, give or take this share.</summary>
    public float OpponentSpread { get; init; }

    public BoardTerms PrizeBoard { get; init; } = new();
    public BoardTerms Competition { get; init; } = new();
    public BoardTerms GoldArena { get; init; } = new();
    public BoardTerms CoinArena { get; init; } = new();

    public BoardTerms[] All() => [PrizeBoard, Competition, GoldArena, CoinArena];
}

public sealed record BoardTerms
{
    public string Title { get; init; } = "";
    public int Rivals { get; init; }

    /// <summary>The prizes of the first places, in order.</summary>
    public BoardPrize[] Prizes { get; init; } = [];
}

/// <param name="Text">How pages and mails name it.</param>
/// <param name="Reward">A reward entry, "type_id_num".</param>
public sealed record BoardPrize(string Text, string Reward);
