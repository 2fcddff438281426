using System.Text.Json.Nodes;

namespace Scamper.Game.Platform;

/// <param name="data">Null if the request failed.</param>
public delegate void GetCompetitionDataCallback(CompetitionData? data);

/// <summary>Fetches the current competition and uploads scores to it. A reply goes to the latest callback of its kind.</summary>
public sealed class CompetitionManager : Component
{
    static CompetitionManager? instance;

    GetCompetitionDataCallback? comptitionCallback, onCallbackForUpload;

    /// <summary>The manager is a component of the SDK layer's object, where the replies arrive.</summary>
    public static CompetitionManager Instance => instance ?? VantoroManager.instance.Owner.Add<CompetitionManager>();

    public void getCompetitionData(GetCompetitionDataCallback? callback)
    {
        comptitionCallback = callback;
        if (!ServerLibControl.getCompetition().getCompetitionData()) callback?.Invoke(null);
    }

    /// <summary>Uploads the run's score with its bonuses, which are fractions of it. The callback gets only the ranks.</summary>
    /// <param name="rawScore">The score without bonuses, where the game-data slot already holds the total.</param>
    public void addCompetitionData(GetCompetitionDataCallback? callback, float expAdd, float petAdd, float vipAdd, int? rawScore = null)
    {
        onCallbackForUpload = callback;
        float score = GameDataManager.getVali(G_DataType.Score_Game);
        var total = rawScore is null ? (int)MathF.Floor((expAdd + 1 + petAdd + vipAdd) * score) : GameDataManager.getVali(G_DataType.Score_Game);
        var record = new JsonObject
        {
            ["baseScore"] = rawScore ?? score, ["expAdd"] = expAdd, ["petAdd"] = petAdd, ["vipAdd"] = vipAdd, ["distance"] = DynamicData.RunDistance,
            ["totalScore"] = total, ["totalTime"] = (int)MathF.Floor(DynamicData.RunTime),
        };
        Log.d("addCompetitionData");
        if (!ServerLibControl.getCompetition().addCompetitionData(record.ToJson())) callback?.Invoke(null);
    }

    public void onGotCompetitionData(string data) => comptitionCallback?.Invoke(CompetitionData.Parse(data, ranksOnly: false));

    public void onGotRankDataAfterUpload(string data)
    {
        Log.d("onGotRankDataAfterUpload ： " + onCallbackForUpload);
        onCallbackForUpload?.Invoke(CompetitionData.Parse(data, ranksOnly: true));
    }

    protected override void OnCreated() => instance = this;
}
