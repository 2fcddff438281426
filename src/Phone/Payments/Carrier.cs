namespace Scamper.Phone;

/// <summary>The payment SDK's services beside charging: the SIM card, the texts and the exit dialog.</summary>
[Serves(JavaNames.Payments)]
public sealed class Carrier : PhoneService
{
    // A real SDK connects to the carrier in these three. The phone has nothing to prepare.
    public void onCreate(JavaActivity activity) { }

    public void initOperator(JavaActivity activity) { }

    public void setMobileNet(JavaActivity activity, bool isOpen) { }

    public string getPcardType(JavaActivity activity) => Profile.Card.Symbol;

    public bool isCT() => Profile.Card.IsCT;

    public bool isCMuser() => Profile.Card.IsCMUser;

    public string gethelpstr() => Profile.Texts.Help;

    public string getaboutstr() => Profile.Texts.About;

    public bool isMusicon() => true;

    /// <summary>"1" would mark a special user.</summary>
    public string getBwcCode() => "0";

    /// <summary>A type with "CHANNEL" in it would offer large charges.</summary>
    public string getPayType() => "";

    public bool haveMoreGame() => false;

    public void startMoreGame(JavaActivity activity) => Screen.Show("moreGames");

    public void exitGame(JavaActivity activity) => Screen.Show("exit", static confirmed =>
    {
        if (confirmed) Application.Quit();
    });
}
