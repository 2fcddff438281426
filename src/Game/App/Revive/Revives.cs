namespace Scamper.Game.App;

/// <summary>What outlasts one death: the revives of a run, and how the tap game went.</summary>
public sealed class Revives : Component
{
    public static Revives? instance;

    /// <summary>With more automatic revives than this in a run, no revive is offered.</summary>
    public int mostRevives = 30, mostCompetitionRevives = 9;

    /// <summary>Automatic revives in this run.</summary>
    public int singleSurvivalCount { get; set; }

    /// <summary>Whether a free revive has been used in this run.</summary>
    public bool isAlreadyRelive { get; set; }

    /// <summary>How often the tap game has opened since the app started.</summary>
    public int newReeurrectionTimes { get; set; }

    /// <summary>Whether the tap game is possible at this death, and whether it was lost.</summary>
    public bool isShowNewResurrectionUI { get; set; } = true;
    public bool isNewResurrectionFailed { get; set; }

    protected override void OnCreated() => instance = this;
}
