/*
 * Keeps settings, play counts and rating state as public fields backed by PlayerPrefsWrapper under
 * text keys. The constructor reads the counters, dates and rating flags and counts a session;
 * volumes and the cloud, game centre, iPod and gore choices come in only through LoadSettings and
 * go out only through SaveSettings. Methods that record an event, such as IncrementPlaysCount,
 * change field and store together. Instance builds a QX_ConfigParams, whose overrides add the gore
 * choice, and Forget drops it, so the next access reads the store afresh.
 */
using System.Globalization;

namespace Scamper.Game.Core;

/// <summary>General settings and counters of the installation, created on first use. The game reads only its number separators.</summary>
public class ConfigParams
{
    /// <summary>
    /// Writing and strict parsing share this format with the invariant culture, so a change would
    /// make dates already stored unreadable and DaysSince null.
    /// </summary>
    const string DateFormat = "yyyy-MM-dd";

    static ConfigParams? instance;

    public enum Quality { Low, Med, High }

    public Quality QualitySetting;
    public bool useGameMusic = true, useCloud = true, useZeemote = true, useLeaderboardsAndAchievementsBackend = true;
    public bool useGameCenter, fullScreen, useIpodMusic, zeemoteConnected;
    public float masterVolume = 1, musicVolume = 1, fxVolume = 1;
    public string thousandsSeparator = ",", decimalSeparator = ".", locale = "Global";
    public DateTime installDateTime = Clock.Now;

    /// <summary>How often these settings have been created, this time included.</summary>
    public int sessionsCount;
    public int daysFromFirstStart, daysFromLastRateQuestion, PlaysCount, DeathsCount, ConsecutiveDays;
    public bool alreadyRated, rateAsked, neverAskForRate, wendleShowAtLeastOnce;

    protected ConfigParams()
    {
        QualitySetting = (Quality)PlayerPrefsWrapper.GetInt("Quality", (int)QualitySetting);
        // 0 stands for no stored date. Then the time from the field initialiser, which runs before
        // this body, is written once and read back at later creations.
        if (PlayerPrefsWrapper.GetInt("InstallDateInSecs", 0) is not 0 and var seconds) installDateTime = DateUtil.ConvertToDateTime(seconds);
        else PlayerPrefsWrapper.SetInt("InstallDateInSecs", DateUtil.ConvertToInt32(installDateTime));
        // A first creation reads 0 and stores 1 at once; another one after Forget counts again.
        sessionsCount = PlayerPrefsWrapper.GetInt("TotalSessions", 0) + 1;
        PlayerPrefsWrapper.SetInt("TotalSessions", sessionsCount);
        PlaysCount = PlayerPrefsWrapper.GetInt("PlaysCount", 0);
        DeathsCount = PlayerPrefsWrapper.GetInt("DeathsCount", 0);
        // Counts midnights passed, since both sides are dates without a time: a start late one
        // evening gives 1 the next morning. A missing or unreadable text starts the count again
        // from today.
        if (DaysSince("FirstStart") is { } days) daysFromFirstStart = days;
        else StoreToday("FirstStart");
        daysFromLastRateQuestion = DaysSince("LastRateQuestion") ?? 0;
        alreadyRated = Flag("Rated");
        rateAsked = Flag("AskRate");
        neverAskForRate = Flag("NeverAskForRate");
        wendleShowAtLeastOnce = Flag("WendleShowAtLeastOnce");
    }

    public static ConfigParams Instance => instance ??= new QX_ConfigParams();

    public virtual void SaveSettings()
    {
        PlayerPrefsWrapper.SetFloat("MusicVol", musicVolume);
        PlayerPrefsWrapper.SetFloat("FXVol", fxVolume);
        Store("UseGameCenter", useGameCenter);
        Store("UseCloud", useCloud);
        Store("UseIpodMusic", useIpodMusic);
    }

    public virtual void LoadSettings()
    {
        musicVolume = PlayerPrefsWrapper.GetFloat("MusicVol", musicVolume);
        fxVolume = PlayerPrefsWrapper.GetFloat("FXVol", fxVolume);
        useGameCenter = Flag("UseGameCenter", useGameCenter);
        useIpodMusic = Flag("UseIpodMusic", useIpodMusic);
        // On an iPhone the cloud is on whatever was stored; elsewhere the current field is the
        // fallback.
        useCloud = Flag("UseCloud", useCloud) || Device.Platform == DevicePlatform.IPhone;
    }

    public void RateGame() => Store("Rated", alreadyRated = true);

    public void RateQuestionAsked()
    {
        daysFromLastRateQuestion = 0;
        StoreToday("LastRateQuestion");
        Store("AskRate", rateAsked = true);
    }

    public void NeverAskForRate() => Store("NeverAskForRate", neverAskForRate = true);

    public bool CanAskForRate() => !neverAskForRate && !alreadyRated;

    public void IncrementPlaysCount() => PlayerPrefsWrapper.SetInt("PlaysCount", ++PlaysCount);

    public void IncrementDeathsCount() => PlayerPrefsWrapper.SetInt("DeathsCount", ++DeathsCount);

    public void SetWendleShowAtLeastOnce() => Store("WendleShowAtLeastOnce", wendleShowAtLeastOnce = true);

    /// <summary>
    /// Leaves the session count, install date and rating state alone.
    /// </summary>
    public void ResetProgress()
    {
        PlayerPrefsWrapper.SetInt("PlaysCount", PlaysCount = 0);
        PlayerPrefsWrapper.SetInt("DeathsCount", DeathsCount = 0);
        Store("WendleShowAtLeastOnce", wendleShowAtLeastOnce = false);
    }

    public static Quality GetDefaultSettingsByDevice()
    {
        // Family and number are sought separately, so a name such as "Adreno (TM) 320" matches
        // although text stands between them; a device that fits no pair gets Low.
        return Is("Mali", "400") || Is("Adreno", "320") ? Quality.High : Is("Tegra", "3") ? Quality.Med : Quality.Low;

        static bool Is(string family, string number) => Device.GraphicsName.Contains(family) && Device.GraphicsName.Contains(number);
    }

    public static Quality GetQualitySettings() => (Quality)PlayerPrefsWrapper.GetInt("Quality", (int)GetDefaultSettingsByDevice());

    /// <summary>
    /// Only 1 reads as true; any other stored number is false.
    /// </summary>
    protected static bool Flag(string key, bool fallback = false) => PlayerPrefsWrapper.GetInt(key, fallback ? 1 : 0) == 1;

    protected static void Store(string key, bool flag) => PlayerPrefsWrapper.SetInt(key, flag ? 1 : 0);

    static void StoreToday(string key) => PlayerPrefsWrapper.SetString(key, Clock.Now.ToString(DateFormat, CultureInfo.InvariantCulture));

    /// <summary>Null where the stored text is missing or no date.</summary>
    static int? DaysSince(string key) =>
        DateTime.TryParseExact(PlayerPrefsWrapper.GetString(key, ""), DateFormat, CultureInfo.InvariantCulture, DateTimeStyles.None, out var date)
            ? (Clock.Now.Date - date).Days
            : null;

    [GameStart]
    internal static void Forget() => instance = null;
}

public sealed class QX_ConfigParams : ConfigParams
{
    public const bool ENABLE_GORE = true;

    public bool useGore = ENABLE_GORE;

    public void SetGore(bool isOn) => useGore = isOn;

    public bool UseGore() => useGore;

    public override void SaveSettings()
    {
        base.SaveSettings();
        Store("UseGore", useGore);
    }

    public override void LoadSettings()
    {
        base.LoadSettings();
        // The fallback is true, not the current field, so with nothing stored a SetGore(false)
        // made before does not last.
        useGore = Flag("UseGore", true);
    }
}
