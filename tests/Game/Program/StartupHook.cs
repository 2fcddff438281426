/// <summary>The runtime calls this before the game's <c>Main</c> where <c>DOTNET_STARTUP_HOOKS</c> names the tests' assembly.</summary>
static class StartupHook
{
    public static void Initialize() => Scamper.Tests.DeskPlayer.SitDown();
}
