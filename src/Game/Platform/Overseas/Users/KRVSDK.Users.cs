/*
 * Gives the game static methods for accounts, rankings, sharing and on-screen messages, and hands
 * them to the user implementation of KRVControl. That object is fetched on each call and never
 * kept here, so defaults and the handling of a null callback are up to it. The "more game" pair
 * and ShareFacebookDynmic are the ones that don't reach it.
 */
namespace Scamper.Game.Platform;

/// <summary>The user and social operations, which go to the <see cref="IUser"/> of this platform.</summary>
public static partial class KRVSDK
{
    static IUser Account => KRVControl.getUserImpl();

    public static void uploadRankScore(int score, Action<string>? callback) => Account.uploadRankScore(score, callback);

    /// <summary>
    /// IUser's own version doesn't call back, so a caller can't count on an answer.
    /// </summary>
    public static void getRankData(Action<string>? callback) => Account.getRankData(callback);

    public static void ShareFacebook(Action<bool>? result, string imagePath) => Account.shareFackbook(result, imagePath);

    public static void ShareFacebookDynmic(Action<bool>? result) { }

    public static void jumpToFBPage(string url) => Account.jumpToFBPage(url);

    public static void sendGameRequest(string message, Action<int>? callbacks) => Account.sendGameRequest(message, callbacks);

    public static void sendJoinGroupPageShowLog() => Account.sendJoinGroupPageShow();

    public static bool isInstallFB() => Account.isInstallFB();

    public static void showComplaintDialog() => Account.showActivityDialog();

    public static void jumpToGP() => Account.jumpToGP();

    public static void showGoogleReviewPage() => Account.showGoogleReviewPage();

    public static void ExitGame() => Account.exitGame();

    /// <summary>
    /// canDoCharge compares this with the OPPO country codes, so it has to be a code such as "TW";
    /// case doesn't matter.
    /// </summary>
    public static string getCountryCode() => Account.getCountry();

    public static string getLanguage() => Account.getLanguage();

    public static void showToast(string message)
    {
        // Logged here because IUser's default toast does nothing, not even log.
        EngineLog.Info("ShowToast: " + message);
        Account.showToast(message);
    }

    public static void showTestToast(string message) => Account.showTestToast(message);

    public static void requestPermission(string name) => Account.requestPermission(name);

    public static void SetParamJson(int score, int chargeToday, int chargeTotal, int levelMax, string itemStr) =>
        Account.SetParamJson(score, chargeToday, chargeTotal, levelMax, itemStr);

    public static bool getActivityPage() => Account.getActivityPage();

    /// <summary>
    /// Constant, so a button that depends on it stays hidden.
    /// </summary>
    public static bool canShowMoreGame() => false;

    public static void startMoreGame() { }
}
