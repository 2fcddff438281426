namespace Scamper.Game.Core;

/// <summary>General settings of the program, created on first use.</summary>
public class ConfigParams
{
    static ConfigParams? instance;

    public string thousandsSeparator = ",", decimalSeparator = ".";

    /// <summary>How often these settings have been made, this time included.</summary>
    public int sessionsCount;

    protected ConfigParams()
    {
        sessionsCount = PlayerPrefsWrapper.GetInt("TotalSessions", 0) + 1;
        PlayerPrefsWrapper.SetInt("TotalSessions", sessionsCount);
    }

    public static ConfigParams Instance => instance ??= new QX_ConfigParams();

    [GameStart]
    internal static void Forget() => instance = null;
}

public sealed class QX_ConfigParams : ConfigParams
{
    public bool useGore = true;
}
