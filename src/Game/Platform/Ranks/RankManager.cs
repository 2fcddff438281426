using System.Text.Json.Nodes;

namespace Scamper.Game.Platform;

public delegate void OnHandlePlayerScoreOnDieCallback(string detail);

public delegate void OnServiceCallback();

/// <summary>The best score and distance of the day, the share of players beaten, and the leaderboard.</summary>
public sealed class RankManager : Component
{
    const string DayKey = "highestScoreDay", DateKey = "highestScoreDate", ScoreKey = "highestScore", DistanceKey = "highestDistance";
    const string PercentKey = "beat_percent", MissingKey = "beat_leaveScore";

    public static RankManager instance = null!;

    OnHandlePlayerScoreOnDieCallback? handleScoreCallback;
    OnServiceCallback? getGameRankCallback;

    public int highestScore { get; private set; }
    public int highestDistance { get; private set; }

    /// <summary>The time left in the leaderboard's period, as text.</summary>
    public string overTime { get; private set; } = "";

    public string userCount { get; private set; } = "";
    public string imageUrl { get; private set; } = "";
    public VantoroUserInfo mUserInfo { get; private set; } = new();
    public VantoroUserInfo?[]? rankUsersInfo { get; private set; }

    /// <summary>The latest after-run message.</summary>
    public string detail { get; private set; } = "";

    internal static int RunDistance => (int)(DynamicData.RunDistance > 0 ? DynamicData.RunDistance : GameDataManager.getValf(G_DataType.Distance_Game));

    static VantoroSDK Sdk => VantoroManager.instance.vantoroSDK;
    static string Today => $"{Clock.Now:yyyy-MM-dd}";

    /// <summary>Loads the bests, and resets those of another day. Older versions stored only the day of the month.</summary>
    public void Read()
    {
        if (PlayerUtils.GetInt(DayKey, -1) != Clock.Now.Day || PlayerUtils.GetString(DateKey, Today) != Today)
        {
            Store(ScoreKey, 0);
            Store(DistanceKey, 0);
        }
        StoreDay();
        highestScore = Stored(ScoreKey);
        highestDistance = Stored(DistanceKey);
    }

    /// <summary>True if the score is a new best.</summary>
    public bool SaveScore(int score)
    {
        Log.d($"SaveScore: highestScore:{Stored(ScoreKey)} new Score:{score}");
        if (!Raise(ScoreKey, score)) return false;
        StoreDay();
        highestScore = score;
        return true;
    }

    public bool SaveDistance(int dis)
    {
        Log.d($"SaveDistance: highestDistance:{Stored(DistanceKey)} new Distance:{dis}");
        if (!Raise(DistanceKey, dis)) return false;
        highestDistance = dis;
        return true;
    }

    public void HandlePlayerScoreOnGameOver(int score)
    {
        if (score < highestScore) return;
        Log.d($"uploadScore:highestScore:{highestScore} score:{score}");
        SaveScore(score);
        SDKManager.Instance.sdkInstance.SubmitScore(score);
    }

    /// <summary>Stores the run's bests and reports the share of players beaten: the server's figure after a new best, else an estimate.</summary>
    public void HandlePlayerScoreOnDie(OnHandlePlayerScoreOnDieCallback? callBack)
    {
        handleScoreCallback = callBack;
        Report(Sdk.IsHaveInternet ? "[000000]网络连接中...[-]" : "[000000]网络不通!\n无法获取您的排行信息！[-]");
        if (!Sdk.IsHaveInternet) return;
        var score = GameDataManager.getVali(G_DataType.Score_Game);
        SaveDistance(RunDistance);
        if (SaveScore(score)) Sdk.getBeatRat(score);
        else Report($"[000000]恭喜你成功打败全国[ff0000]{getBeatInfo(score):F2}%的玩家。");
    }

    /// <summary>An estimate of the share of players beaten, from 1 to 100.</summary>
    public float getBeatInfo(int score)
    {
        var percent = Settings.GetInt(PercentKey, Dice.Range(30, 95));
        var missing = Settings.GetInt(MissingKey, Dice.Range(20000, 40000));
        return missing <= 0 ? 100 : Math.Clamp(score / ((float)missing / percent), 1, 100);
    }

    /// <summary>The server's answer, such as "43%_1500": the share beaten and the points missing.</summary>
    public void onGotBeatOver(string info)
    {
        Log.d("onGotBeatOver.");
        if (info.Split('_') is not [var share, var points, ..]) return;
        if (!int.TryParse(share.Replace("%", ""), out var percent) || !int.TryParse(points, out var missing)) return;
        setBeatInfo(percent, missing);
        Log.d("handleScoreCallback:" + handleScoreCallback);
        Report(missing <= 0
            ? "[000000]恭喜你成功打败全国[ff0000]所有玩家[-]。\n成为第一名！"
            : $"[000000]你已经超过了全国[ff0000]{share}[-]的玩家。\n距离第一名还差{points}积分。");
    }

    public void setBeatInfo(int percent, int leaveScore)
    {
        Settings.SetInt(PercentKey, percent);
        Settings.SetInt(MissingKey, leaveScore);
    }

    public void GetGameRank(OnServiceCallback? callBack)
    {
        mUserInfo = new();
        rankUsersInfo = null;
        getGameRankCallback = callBack;
        Sdk.getGameRank(onGotRankInfo);
    }

    /// <summary>Calls back for every reply but an empty one, whatever its status or shape.</summary>
    public void onGotRankInfo(string data)
    {
        Log.d("onGotRankInfo----------------->");
        if (data.Length == 0) return;
        if (JsonExtension.DataOf(data) is { } board) ReadBoard(board);
        getGameRankCallback?.Invoke();
    }

    /// <summary>Seconds as days, hours and minutes; the empty text below a minute.</summary>
    public string GetTimeFormatStr(int time) => time < 60 ? "" : $"{time / 86400}天{time % 86400 / 3600}时{time % 3600 / 60}分";

    protected override void OnCreated()
    {
        instance = this;
        Owner.Survives = true;
    }

    protected override void OnStarted() => Read();

    void ReadBoard(JsonObject board)
    {
        overTime = GetTimeFormatStr(board.optInt("time"));
        Log.d($"Over Time Seconds:{board.optString("time")} Over Time :{overTime}");
        if (board["count"] is null) Log.d("count get error.");
        userCount = board.optString("count", "100000+");
        imageUrl = board.optString("images");
        if (board.optJson("myrank") is not { } own) SDKManager.Instance.sdkInstance.SubmitScore(highestScore);
        else if (VantoroUserInfo.ReadOwn(own) is { } info) (mUserInfo = info).nickName = "我";
        rankUsersInfo = VantoroUserInfo.ReadList(board.optArray("rank"));
    }

    void Report(string text)
    {
        detail = text;
        handleScoreCallback?.Invoke(text);
    }

    static bool Raise(string key, int value)
    {
        if (Stored(key) >= value) return false;
        Log.d("New Record: " + value);
        Store(key, value);
        return true;
    }

    static void StoreDay()
    {
        PlayerUtils.Save(DayKey, Clock.Now.Day);
        PlayerUtils.Save(DateKey, Today);
    }

    static int Stored(string key) => NumberText.ToInt(MD5Code.Decode(PlayerUtils.GetString(key, "")));

    static void Store(string key, int value) => PlayerUtils.Save(key, MD5Code.Encode($"{value}"));
}
