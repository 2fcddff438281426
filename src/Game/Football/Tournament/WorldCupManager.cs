namespace Scamper.Game.Football;

/// <summary>Draws the teams of a tournament.</summary>
public sealed class WorldCupManager : Component
{
    public static WorldCupManager? instance;

    /// <summary>At least eight names without "_". The first is the player's team.</summary>
    public string[] AllWorldCupTeam = [];

    readonly List<string> PlayInGameTeam = [];

    protected override void OnCreated()
    {
        instance = this;
        Owner.Survives = true;
    }

    /// <summary>Draws a tournament, unless a sound one is stored.</summary>
    public void Initialize()
    {
        if (!Tournament.IsSound) Tournament.Restart();
    }

    public void ReSetPlayerTeam()
    {
        CheckPlayerTeam();
        PlayerTeamsName();
    }

    public void CheckPlayerTeam()
    {
        List<string> AllWorldCupTeamUnlock = [.. AllWorldCupTeam.Skip(1)];
        PlayInGameTeam.Clear();
        PlayInGameTeam.Add(AllWorldCupTeam[0]);
        while (PlayInGameTeam.Count < Tournament.TeamCount) PlayInGameTeam.Add(Dice.Take(AllWorldCupTeamUnlock));
    }

    public void PlayerTeamsName() => Tournament.Store(0, PlayInGameTeam);
}
