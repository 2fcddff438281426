using Scamper.Game.Platform;
using Scamper.Game.Progression;

namespace Scamper.Game.Online;

/// <summary>The page that the VS screen shows.</summary>
public enum VSState { NO, Match, Win, Lose, Wait, R_Win, R_Lose }

/// <summary>The opponent of a single PK.</summary>
/// <param name="imageIndex">The number of his portrait.</param>
public sealed record SinglePKInfo(string nickName = "", int score = 0, int imageIndex = 1);

/// <summary>The single PKs: their fees, the opponent with his simulated live score, and the outcome.</summary>
public sealed class Duels : Component
{
    public List<DuelEntry> entries = [];

    /// <summary>The simulated score rises about once a second, by a number between these.</summary>
    public int leastGain = 15, mostGain = 99;

    /// <summary>The opponent's power rating differs from the player's by at most this share.</summary>
    public float ratingSpread = 0.2f;

    /// <summary>Against an opponent who has not finished, a run that does not win is lost once in this many times. Otherwise it stays open.</summary>
    public int loseOnceIn = 10;

    float waitTime;

    public VSState vsUIState { get; set; }
    public SinglePKInfo singleEnemyPKInfo { get; set; } = new();
    public int virtualEnemyScore { get; set; }

    /// <summary>Set when the reel has stopped: the run is judged against the opponent that it showed, whatever reply comes later.</summary>
    public bool IsOpponentFixed { get; set; }

    public bool HasOpponentFinished => virtualEnemyScore >= singleEnemyPKInfo.score;

    /// <summary>The entry of the PK that is being played.</summary>
    public DuelEntry? Current => Find(Challenge.m_ChallengeType);

    static ChallengeManager Challenge => ChallengeManager.instance!;

    public DuelEntry? Find(ChallengeType type) => entries.Find(entry => entry.type == type);

    public void GetSinglePKData()
    {
        IsOpponentFixed = false;
        ChallengeManager.Sdk.PKSingleBaomin($"{(int)Challenge.m_ChallengeType}", OnGetSinglePKData);
    }

    public void OnGetSinglePKData(string text)
    {
        if (string.IsNullOrEmpty(text) || IsOpponentFixed) return;
        Log.d("SinglePKData数据" + text);
        var reply = JsonExtension.ParseObject(text);
        var match = reply.IsSuccess() ? reply.optJson("baomin") : null;
        if ((match?["uuid"].AsInt(), match?["nickname"], match?["score"].AsInt()) is not ({ } uuid, { } name, { } score))
        {
            Log.d("SinglePKData数据的status解析出错" + reply.optString("status"));
            return;
        }
        Challenge.groupId = uuid;
        singleEnemyPKInfo = new(name.AsText(), score, Math.Abs(uuid % Portraits.Count) + 1);
        Log.d($"singlepk报名{uuid} {singleEnemyPKInfo}");
    }

    /// <summary>Draws a power rating for the opponent, near the player's own.</summary>
    public int GetVirtualCompat() => (int)(FightValueManger.instance!.GetTotalFightValue() * (1 + Dice.Range(-ratingSpread, ratingSpread)));

    protected override void OnUpdate()
    {
        if (!Challenge.IsSinglePK() || (waitTime += Clock.Delta) <= 1 || HasOpponentFinished) return;
        waitTime = 0;
        virtualEnemyScore = Math.Min(singleEnemyPKInfo.score, virtualEnemyScore + Dice.Range(leastGain, mostGain + 1));
    }

    /// <summary>Judges the run and shows the outcome. The fee is used up in the same frame in which a win is paid, so both are saved together.</summary>
    public void Decide()
    {
        if (Current is not { IsPaid: true } entry) return;
        entry.IsPaid = false;
        if (AdditionManager.instance!.ScoreTotalCalculation() > singleEnemyPKInfo.score) vsUIState = VSState.Win;
        else vsUIState = HasOpponentFinished || Dice.Range(0, loseOnceIn) == 0 ? VSState.Lose : VSState.Wait;
        VSUI.Show();
        if (vsUIState == VSState.Win) Challenge.GiveReward(entry.type);
    }
}
