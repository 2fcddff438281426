namespace Scamper.Phone;

/// <summary>The player's mails. One counts as unread until its reward has been collected.</summary>
[Serves(JavaNames.Operations)]
public sealed class Mailbox : PhoneService
{
    const string PostedKey = "postedMails";

    static Dictionary<string, Mail> Posted => Memory.GetRecord<Dictionary<string, Mail>>(PostedKey, mails => !mails.ContainsValue(null!)) ?? [];

    public int getNeverReadMailNum() => Profile.Online ? FetchMails().Count(mail => !IsCollected(mail.Key)) : 0;

    public void getMailPage()
    {
        var mails = FetchMails();
        var unread = mails.FindAll(mail => !IsCollected(mail.Key));
        if (!Profile.Online) Screen.Show("offline");
        else if (unread.Count == 0) Screen.Show("mailRead", null, ("mails", TextOf(mails)));
        else Screen.Show("mail", OnClosed, ("mails", TextOf(unread)));

        void OnClosed(bool collects)
        {
            if (collects) unread.ForEach(mail => Collect(mail.Key, mail.Value));
        }
    }

    /// <summary>Adds a mail, and drops the posted ones that have been collected. An id pays only once, however often it is posted.</summary>
    internal void Post(string id, Mail mail)
    {
        var mails = Posted.Where(posted => !IsCollected(posted.Key)).ToDictionary();
        mails[id] = mail;
        Memory.SetRecord(PostedKey, mails);
    }

    /// <summary>Has the boards post what they owe by now. Returns the profile's mails, and then the boards'.</summary>
    List<KeyValuePair<string, Mail>> FetchMails()
    {
        Phone.Get<Leaderboards>().Settle();
        return [.. Profile.Mails, .. Posted];
    }

    /// <summary>The mail is marked in the frame in which the game gets its reward, so a kill loses neither.</summary>
    void Collect(string id, Mail mail) =>
        Outbox.Send(Address.Of("giveUserReward"), () => Memory.Claim(FlagOf(id)) && mail.Rewards.Length > 0 ? Json.Rewards(mail.Rewards) : null);

    static bool IsCollected(string id) => Memory.IsSet(FlagOf(id));

    static string FlagOf(string id) => "mail." + id;

    static string TextOf(IEnumerable<KeyValuePair<string, Mail>> mails) =>
        string.Join("\n\n", mails.Select(mail => $"【{mail.Value.Title}】\n{mail.Value.Text}"));
}
