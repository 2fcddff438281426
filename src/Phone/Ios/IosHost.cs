namespace Scamper.Phone;

/// <summary>The native host of an iPhone. The game fills its host slots with calls of this class.</summary>
[Serves(JavaNames.IosHost)]
public sealed class IosHost : PhoneService
{
    public void exitApp() => Application.Quit();

    /// <summary>This machine has no notifications, so the page only says so.</summary>
    public void checkNotificationStatus() => Screen.Show("notifications");

    public bool checkSubscription(string product) => Subscriptions.IsIosSubscribed;

    public void showCommentView(string count) => Screen.Show("rating");
}
