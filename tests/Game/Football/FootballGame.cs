using Scamper.Game.App;
using Scamper.Game.Football;
using Scamper.Studio.Playing;

namespace Scamper.Tests;

/// <summary>The whole game at its hub, with tickets for many matches.</summary>
sealed class FootballGame : IDisposable
{
    readonly Sandbox sandbox = new();
    readonly string? phone;

    public FootballGame(bool withLessons = false, int seed = 1, string? phone = null)
    {
        this.phone = phone;
        Start(seed);
        ItemManager.instance!.AddItem(ItemID.WorldCupTicket, 20);
        if (withLessons) return;
        FootballLessons.WorldCupTutorialEnd();
        FootballLessons.ShootGoalTutorialEnd();
    }

    public Round Round { get; private set; } = null!;
    public Bot Bot { get; private set; } = null!;
    public HeadlessHost Host => Round.Host;

    public static FootballHud Hud => GameUI.instnce!.football;
    public static ShootPenalty Match => Matches.Current!;

    /// <summary>Starts the game, or starts it again on the same save.</summary>
    public void Start(int seed = 1)
    {
        Round = new Round(sandbox.Start(folder => Scamper.Game.Launch.Setup(folder, phone: phone), seed)).ToMenu().ToHub();
        Bot = new(Host, Skill.Perfect);
    }

    /// <summary>Lets the bot play until something holds.</summary>
    public void PlayUntil(Func<bool> condition, float frameTime = HeadlessHost.FrameTime)
    {
        for (var end = Clock.Real + 90; !condition(); Bot.Step(frameTime))
            Assert.True(Clock.Real < end, string.Join('\n', ["It never came", .. sandbox.Errors]));
    }

    /// <summary>Ends the match that is on at once, with or without its goals.</summary>
    public void Finish(bool wins)
    {
        while (Hud.RoleShootChance(wins)) { }
        Hud.ShowTheShootResult();
        Host.Step();
    }

    public string[] TakeErrors()
    {
        string[] errors = [.. sandbox.Errors];
        sandbox.Errors.Clear();
        return errors;
    }

    public void Dispose()
    {
        sandbox.Dispose();
        Assert.True(sandbox.Errors.Count == 0, string.Join('\n', sandbox.Errors));
    }
}
