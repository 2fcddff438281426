namespace Scamper.Game.Runner;

/// <summary>The first scene of the program: it plays the start-up film, and the game loads behind it.</summary>
public sealed class StartLoading : Component
{
    protected override void OnStarted()
    {
        Film.PlayFullScreen("let_2.mp4", Colour.Black);
        Scenes.LoadBeside("Boot");
    }
}
