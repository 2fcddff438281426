/*
 * Answers which distribution channel the game runs on by comparing the SDK's channel id with fixed
 * ids. Nothing is cached: each test asks Qov again, so the SDK layer must be set up before an
 * answer means anything. The ids are compared as text, and their leading zeros count.
 */
namespace Scamper.Game.Platform;

/// <summary>The tests of the distribution channel, whose id the operations SDK reports.</summary>
public sealed partial class VantoroSDK
{
    public bool IsOppoChannel => getChannelID() is "0002275" or "0001142";
    public bool IsHuaweiChannel => getChannelID() == "0000699";
    public bool IsVIVOChannel => getChannelID() == "0002427";

    /// <summary>Whether the channel demands a confirmation screen for every purchase.</summary>
    public bool IsForceValidateUIChannel => IsOppoChannel || is4399() || IsHuaweiChannel || IsVIVOChannel;

    /// <summary>
    /// The first match wins, but the four tests share no id, so their order does not affect the
    /// result. Any other channel is NORMAL.
    /// </summary>
    GameChannel CarrierChannel =>
        IsCMMM() ? GameChannel.CMMM : IsCM() ? GameChannel.CM : IsCU() ? GameChannel.CU : IsCX() ? GameChannel.CX : GameChannel.NORMAL;

    public string getChannelID() => Qov.getChannelID();

    public bool IsCMMM() => getChannelID() == "0001582";

    public bool IsCM() => LoggedChannel("CM : ") == "1000000";

    public bool IsCU() => LoggedChannel("CU : ") == "2000000";

    public bool IsCX() => LoggedChannel("CX : ") is "3000000" or "0002160";

    public bool getIs360Channel() => LoggedChannel("getIs360Channel:") == "0000843";

    public bool isBaiduChannel() => getChannelID() is "0001214" or "0002150" or "0000700";

    public bool is4399() => LoggedChannel("CX : ") == "0001062";

    public bool isPPS() => LoggedChannel("CX : ") is "0002195" or "0002196" or "0002197" or "0002341" or "0002343";

    public bool IsAliOS() => getChannelID() == "0002490";

    /// <summary>Whether this is a carrier's build.</summary>
    public bool isOperators() => IsCX() || IsCM() || IsCMMM() || IsCU();

    /// <summary>
    /// The prefix only labels the log line and takes no part in the comparison.
    /// </summary>
    string LoggedChannel(string prefix)
    {
        var id = getChannelID();
        // Tested here so that the text is not built when debug output is off.
        if (Log.isShownDebug) Log.d(prefix + id);
        return id;
    }
}
