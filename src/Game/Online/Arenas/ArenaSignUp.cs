namespace Scamper.Game.Online;

/// <summary>What is stored of one arena: the sign-up, its group, the best score that was uploaded, and the portraits given to the rivals.</summary>
/// <param name="keyPrefix">Begins the stored keys.</param>
public sealed class ArenaSignUp(ChallengeType type, string keyPrefix)
{
    public ChallengeType Type => type;

    public bool IsJoined => Settings.GetInt(keyPrefix + "SignType") == (int)type;

    public int GroupId => Settings.GetInt(keyPrefix + "GroupId", -1);

    public int HighScore { get => Settings.GetInt(keyPrefix + "HighScore"); set => Settings.SetInt(keyPrefix + "HighScore", value); }

    /// <summary>The key of the list of users who have been given a portrait.</summary>
    string UidsKey => $"{(int)type}UidsStrs";

    public void Join(int groupId) => Store(type, groupId);

    public void Leave()
    {
        Store(ChallengeType.无, -1);
        DeleteUids();
    }

    /// <summary>A rival gets a random portrait, and keeps it until the arena is left.</summary>
    public int PortraitOf(string userId)
    {
        if (Settings.GetInt(PortraitKey(userId)) is >= 1 and <= Portraits.Count and var known) return known;
        var number = Portraits.Random();
        AddUids(userId, number);
        return number;
    }

    void AddUids(string userId, int portrait)
    {
        Settings.SetText(UidsKey, Settings.GetText(UidsKey) is { Length: > 0 } earlier ? $"{earlier}_{userId}" : userId);
        Settings.SetInt(PortraitKey(userId), portrait);
    }

    /// <summary>The keys are deleted, since every day brings new rivals.</summary>
    void DeleteUids()
    {
        foreach (var userId in Settings.GetText(UidsKey).Split('_')) Settings.Delete(PortraitKey(userId));
        Settings.SetText(UidsKey, "");
    }

    string PortraitKey(string userId) => $"{(int)type}{userId}";

    void Store(ChallengeType signType, int groupId)
    {
        Settings.SetInt(keyPrefix + "SignType", (int)signType);
        Settings.SetInt(keyPrefix + "GroupId", groupId);
        HighScore = 0;
    }
}
