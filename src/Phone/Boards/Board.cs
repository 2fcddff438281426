using System.Text.Json.Nodes;

namespace Scamper.Phone;

/// <summary>A ranking that begins anew each day or each week, with made-up rivals. A period that has ended is settled when the board is next
/// looked at. Within one period it doesn't go back with the clock, so none is settled twice.</summary>
/// <param name="number">Tells the boards apart. An arena's is its challenge type.</param>
sealed class Board(VirtualPhone phone, int number, bool isArena, Func<BoardRules, BoardTerms> termsOf)
{
    string Key => "board." + number;
    int Days => isArena ? 1 : 7;
    BoardRules Rules => phone.Profile.Boards;
    BoardTerms Terms => termsOf(Rules);

    /// <summary>Day 0 was a Monday, so weeks run from Monday to Monday.</summary>
    int PeriodOfToday => DateOnly.FromDateTime(Clock.Now).DayNumber / Days * Days;

    public int Number => number;

    /// <summary>Differs by arena and day.</summary>
    public int GroupId() => Settle().Period * 10 + number;

    /// <summary>Where the last period has ended, posts its prize and begins the next one.</summary>
    /// <returns>The standings of the period that is running.</returns>
    public Standings Settle()
    {
        var kept = Read();
        var ahead = kept?.Period - PeriodOfToday;
        if (ahead >= 0 && ahead <= Days) return kept!;
        // A period farther ahead comes from a clock that was wrong. It would last until that day, and earns nothing.
        if (ahead < 0) PostPrize(kept!);
        return Keep(new(PeriodOfToday, DrawRivals(), null));
    }

    /// <summary>The same, unless the board has never been used.</summary>
    public void SettleIfUsed()
    {
        if (Memory.Has(Key)) Settle();
    }

    /// <summary>Enters the player. The board keeps his best score.</summary>
    public void Submit(int score)
    {
        var standings = Settle();
        Keep(standings with { Best = Math.Max(standings.Best ?? 0, score) });
    }

    public void RaiseRival(int uid, int score)
    {
        var standings = Settle();
        Keep(standings with
        {
            Rivals = Array.ConvertAll(standings.Rivals, rival => rival.Uid == uid && rival.Score < score ? rival with { Score = score } : rival),
        });
    }

    /// <summary>The members "time", "myrank" and "rank" of a reply. No two entries share a rank.</summary>
    public JsonObject ToJson()
    {
        var (standings, account) = (Settle(), phone.Get<Account>());
        var entries = standings.Rivals.OrderByDescending(rival => rival.Score).ToList();
        var place = standings.PlaceOfPlayer();
        if (place is not null) entries.Insert(place.Value - 1, new(int.Parse(account.getUid()), account.getNickNameT(), standings.Best!.Value));
        var end = DateOnly.FromDayNumber(standings.Period + Days).ToDateTime(TimeOnly.MinValue);
        return new()
        {
            ["time"] = (int)Math.Min(int.MaxValue, (end - Clock.Now).TotalSeconds),
            ["myrank"] = place is { } own ? Entry(entries[own - 1], own - 1) : false,
            ["rank"] = new JsonArray([.. entries.Select(Entry)]),
        };

        static JsonNode Entry(Rival entry, int index) => new JsonObject
        {
            ["uid"] = entry.Uid, ["nickname"] = entry.Nickname.Length > 0 ? entry.Nickname : "游客", ["score"] = entry.Score, ["rank"] = index + 1,
        };
    }

    /// <summary>Scores are spread evenly by ratio, so that about half of the rivals stand above the player's level.</summary>
    Rival[] DrawRivals()
    {
        var random = new Random(PeriodOfToday * 10 + number);
        var level = Math.Max(PlayerLevel.Of(Rules), Rules.LeastRivalLevel);
        string[] names = [.. Rules.Nicknames];
        random.Shuffle(names);
        var rivals = names.Take(Terms.Rivals).Select((name, index) =>
        {
            var uid = 1000 * (index + 1) + random.Next(1000);
            return new Rival(isArena && index == 0 ? -uid : uid, name, (int)Math.Ceiling(level * Math.Pow(Rules.RivalSpread, random.NextDouble() * 2 - 1)));
        });
        return [.. rivals];
    }

    void PostPrize(Standings ended)
    {
        if (ended is not { Best: > 0 } || ended.PlaceOfPlayer() is not { } place || Terms.Prizes.ElementAtOrDefault(place - 1) is not { } prize) return;
        var text = $"你在{DateOnly.FromDayNumber(ended.Period):M月d日}开始的{Terms.Title}里得了第{place}名，奖品是{prize.Text}。";
        phone.Get<Mailbox>().Post($"{Key}.{ended.Period}", new($"{Terms.Title}的奖品", text, [prize.Reward]));
    }

    Standings? Read() => Memory.GetRecord<Standings>(Key, kept => kept.Period is > 0 and < 3_000_000 && !kept.Rivals.Contains(null));

    Standings Keep(Standings standings)
    {
        Memory.SetRecord(Key, standings);
        return standings;
    }
}
