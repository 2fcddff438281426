namespace Scamper.Phone;

/// <summary>The share SDK. It shows what would be posted, and posts nothing.</summary>
[Serves(JavaNames.Sharing)]
public sealed class Sharing : PhoneService
{
    public bool checkWXShare(JavaActivity activity) => true;

    public void shareWeiXin(JavaActivity activity, int score, string reply) =>
        Screen.Show("share", shared => Outbox.Reply(Address.Of(reply), () => shared ? "1" : "0"), ("score", score));
}
