namespace Scamper.Game.Platform;

/// <summary>What the server's package list has delivered. Until it arrives, every getter returns its default and the tables are null.</summary>
public static class ServerData
{
    /// <summary>Every server parameter, as text.</summary>
    public static readonly Dictionary<string, string> Dynamicparams = [];

    public static int[][]? TresureBoxDropTable1, TresureBoxDropTable2, TresureBoxDropTable3;
    public static int[]? TresureBoxNumTable;
    public static Item?[]? TresureBoxItemTable;
    public static float[]? lotteryProperties;

    /// <summary>The revive gift to offer, and its chance in percent.</summary>
    public static int showResurrectGiftType, showResurrectGiftRate;

    public static bool isShowResurrectCloseBtn;
    public static List<string>? initAddPages;
    public static List<int>? autoPayPropLevelIds;

    /// <summary>True for an integer above 0.</summary>
    public static bool GetBoolParam(string key, bool defaultVal) => ServerLibControl.getServerData().GetBoolParam(key, defaultVal);

    public static int GetIntParam(string key, int deaultVal) => ServerLibControl.getServerData().GetIntParam(key, deaultVal);

    public static float GetFloatParam(string key, float deaultVal) => ServerLibControl.getServerData().GetFloatParam(key, deaultVal);

    public static string GetStringParam(string key, string defaultVal) => ServerLibControl.getServerData().GetStringParam(key, defaultVal);

    [GameStart]
    internal static void Reset()
    {
        Dynamicparams.Clear();
        TresureBoxDropTable1 = TresureBoxDropTable2 = TresureBoxDropTable3 = null;
        TresureBoxNumTable = null;
        TresureBoxItemTable = null;
        lotteryProperties = null;
        initAddPages = null;
        autoPayPropLevelIds = null;
        showResurrectGiftType = 0;
        showResurrectGiftRate = 0;
        isShowResurrectCloseBtn = false;
    }
}

/// <summary>The versions of the pet data on the server and on the device.</summary>
public sealed class PublicData
{
    public int serverPetVersion = 1, localPetVersion = 2;
    public bool isNeedDeletLocal;
}
