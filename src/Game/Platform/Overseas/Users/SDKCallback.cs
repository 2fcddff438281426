/*
 * Lets the overseas layer report mail counts, rewards, pages and tips to the game, and ask it for
 * user data, score and level. SDKCallbackInf parses the SDK's messages and calls the first kind.
 * DefaultSDKCallback logs or gives fixed answers.
 */
namespace Scamper.Game.Platform;

/// <summary>The game's callbacks for the overseas layer.</summary>
public interface SDKCallback
{
    void OnMailCountChanged(int count);

    void UseUIMode(int modeId);

    /// <summary>
    /// Also reports items taken away, as type 消耗物品, so check each type before granting anything.
    /// </summary>
    void OnGotServerData(string data, List<GRewardItem> items);

    string GetUserData();

    void JumpPage(string data);

    int GetMaxScore();

    int GetGameLevel(bool isMax);

    void ShowTips(string tip);
}

/// <summary>Only logs.</summary>
public sealed class DefaultSDKCallback : SDKCallback
{
    public void OnMailCountChanged(int count) => Log.d($"OnMailCountChanged:{count}");

    public void UseUIMode(int modeId) => Log.d($"UseUIMode:{modeId}");

    public void OnGotServerData(string data, List<GRewardItem> items) => Log.d("OnGotServerData:" + data);

    public string GetUserData() => "";

    public void JumpPage(string data) => Log.d("JumpPage:" + data);

    public int GetMaxScore() => 1;

    public int GetGameLevel(bool isMax) => 1;

    public void ShowTips(string tip) => EngineLog.Info("ShowTips:" + tip);
}
