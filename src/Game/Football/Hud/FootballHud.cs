using Scamper.Game.App;
using Scamper.Game.Bridge;
using Scamper.Game.UIKit;

namespace Scamper.Game.Football;

/// <summary>The football share of the HUD: the power meter, and in a match the shots left, the goals, and the signal that starts an attempt.</summary>
public sealed class FootballHud : Component
{
    public UIPowerMeter m_powerMeter = null!;

    /// <summary>What only a match shows, and what only an endless run does.</summary>
    public SceneObject objRoleChance = null!;
    public List<SceneObject> endlessGroups = [];

    public SceneObject objRequireNum = null!;
    public Label m_requireNum = null!, m_shootTime = null!;

    /// <summary>One icon for each shot.</summary>
    public List<SceneObject> m_RoleShootBall = [];

    /// <summary>The shots that are left, and the goals that are needed, at each stage.</summary>
    public int[] cur_RoleShootTimes = [], require_ShootIn = [];

    /// <summary>The local places to which the ball of an attempt and the goal line go, and the seconds that they take.</summary>
    public Vector3 ballTarget = new(230, -730, 0), goalLineTarget = new(430, -10, 0);
    public float moveTime = 1;

    /// <summary>The seconds from the line-up to the start signal.</summary>
    public float startDelay = 1.3f;

    /// <summary>What a goal in an endless run pays, unless it pays a ticket.</summary>
    public int rewardCoins = 500;

    int shotsUsed, confirmedFrame = -1;
    float? untilStart;

    public bool IsMatch { get; private set; }

    /// <summary>The goals of this match.</summary>
    public int m_ShootIn_Times { get; private set; }

    /// <summary>Whether the remote's confirm key shoots in this frame. A press that ends a pause, or follows it at once, does not.</summary>
    public bool IsConfirmed => confirmedFrame == Clock.Frame;

    public int ShotsLeft => cur_RoleShootTimes[Stage] - shotsUsed;

    int Stage => Math.Clamp(Tournament.Stage, 0, require_ShootIn.Length - 1);

    /// <summary>Changes to the layout of a match, and announces its first attempt.</summary>
    public void BeginMatch()
    {
        if (IsMatch) return;
        IsMatch = objRoleChance.Active = true;
        foreach (var group in endlessGroups) group.Active = false;
        Log.d("world enable");
        RefreshTitle();
        UpdateShootTimes();
    }

    public void Confirm() => confirmedFrame = Clock.Frame;

    public void RefreshTitle() => m_requireNum.Text = $"目标进球数：{m_ShootIn_Times} / {require_ShootIn[Stage]}";

    /// <summary>Announces an attempt, which starts a moment later.</summary>
    public void UpdateShootTimes()
    {
        if (!IsMatch) return;
        RefreshShootBall(ShotsLeft);
        m_shootTime.Text = $"还有{ShotsLeft - 1}次机会";
        Panels.Tip($"还有{ShotsLeft - 1}次机会！");
        untilStart = startDelay;
    }

    public void RefreshShootBall(int value)
    {
        for (var i = Math.Max(0, value - 1); i < m_RoleShootBall.Count; i++) m_RoleShootBall[i].MoveTo(ballTarget, moveTime);
    }

    public void StartGoalAnim() => objRequireNum.MoveTo(goalLineTarget, moveTime);

    protected override void OnUpdate()
    {
        if (untilStart is null || (untilStart -= Clock.Delta) > 0) return;
        untilStart = null;
        StartGoalAnim();
        for (var i = Math.Max(0, ShotsLeft - 1); i < m_RoleShootBall.Count; i++) m_RoleShootBall[i].Active = false;
        if (RunState.Begin()) MusicManager.self?.PlayStartShootBall();
    }

    /// <summary>Counts a shot.</summary>
    /// <returns>Whether the match goes on.</returns>
    public bool RoleShootChance(bool isShootIn)
    {
        shotsUsed++;
        if (isShootIn) m_ShootIn_Times++;
        return ShotsLeft > 0 && m_ShootIn_Times < require_ShootIn[Stage];
    }

    /// <summary>Stores a win as its cheering begins. Should the game be closed before the result, the bracket opens with it.</summary>
    public void NoteWin()
    {
        if (m_ShootIn_Times >= require_ShootIn[Stage]) TournamentRecord.WonGoals = m_ShootIn_Times;
    }

    /// <summary>Takes the match down, and opens its result over the bracket.</summary>
    public void ShowTheShootResult()
    {
        var app = DataController.instance!;
        var needed = require_ShootIn[Stage];
        app.BackTOUI();
        app.ShowMainCamera(false);
        DemoSceneManager.Instance.CameraMoveFar();
        WorldCupUI.Show();
        WorldCupResultUI.Show(m_ShootIn_Times, needed);
    }

    public void ShowEnergyProgress(bool isShow)
    {
        if (isShow) m_powerMeter.Show(null);
        else m_powerMeter.Owner.Active = false;
    }

    public void ShowGuideEnergyProgress(Action callback) => m_powerMeter.Show(callback);

    public float GetEnergyRatio() => m_powerMeter.Ratio();

    public void Endless_ShowWorldCupWin()
    {
        var isTicket = Dice.Range(0, 2) == 0;
        ItemManager.instance!.AddItem(isTicket ? ItemID.WorldCupTicket : ItemID.Coin, isTicket ? 1 : rewardCoins);
        Panels.Tip(isTicket ? "恭喜获得足球门票一张" : $"恭喜获得{rewardCoins}金币");
    }
}
