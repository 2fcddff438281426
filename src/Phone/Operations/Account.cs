using System.Text.Json.Nodes;

namespace Scamper.Phone;

/// <summary>The start of the operations SDK, the player's identity and the server's package list.</summary>
[Serves(JavaNames.Operations)]
public sealed class Account : PhoneService
{
    const string UidKey = "uid", NicknameKey = "nickname";

    /// <summary>The id that the game gave first, or null before that.</summary>
    internal int? AppId { get; private set; }

    public void initAPIT(JavaActivity activity, int appId, string reply) => AppId ??= appId;

    /// <summary>The overseas layer's start. It is answered with the overseas package list, if the phone has one.</summary>
    public void doInit(int mode, string reply)
    {
        if (Profile.OverseasList.Count > 0)
            Outbox.Reply(new("JavaCallback11", "onGotPackListData"), () => Profile.Online ? PackageList(Profile.OverseasList) : "");
    }

    /// <summary>Eight digits, made once from the installation's name.</summary>
    public string getUid()
    {
        if (Memory.GetText(UidKey) is var known && int.TryParse(known, out _)) return known;
        var uid = $"{10_000_000 + Device.Identifier.Aggregate(0L, (hash, letter) => (hash * 31 + letter) % 90_000_000)}";
        Memory.SetText(UidKey, uid);
        return uid;
    }

    public string getChannelId() => Profile.Channel;

    public string getNickNameT() => Memory.GetText(NicknameKey);

    /// <summary>An accepted name is kept inside the call, since the sign-up panel reads it back at once.</summary>
    public void updateUserT(string nickname, string phoneNumber, string reply)
    {
        var allowed = !Profile.Texts.ForbiddenWords.Any(word => nickname.Contains(word, StringComparison.OrdinalIgnoreCase));
        if (allowed && Profile is { Online: true, Answers.Text: null }) Memory.SetText(NicknameKey, nickname);
        AskServer(reply, () => Json.Status(allowed));
    }

    public void getPacksListT(string reply) => AskServer(reply, () => PackageList(Profile.ServerList));

    public string getGameRecordPermit() => Profile.Texts.RecordPermit;

    /// <summary>Asks and answers, but erases nothing.</summary>
    public void AccountLogout(string objectName, string methodName) =>
        Screen.Show("logout", confirmed => Outbox.Reply(new(objectName, methodName), () => Json.Status(confirmed)));

    static string PackageList(Dictionary<string, JsonValue> list)
    {
        var parameters = new JsonObject { ["datetime"] = Json.Now };
        foreach (var (key, value) in list) parameters[key] = value.DeepClone();
        return Json.Ok(parameters, "param");
    }
}

[Serves(JavaNames.OverseasAccount)]
public sealed class OverseasAccount : PhoneService
{
    public string getChannelId() => Profile.Channel;
}
