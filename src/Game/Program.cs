namespace Scamper.Game;

static class Program
{
    const string Usage = """
        ./play                   the game
        ./play --run NUMBER      the game, with a run over the roads of that scene
        ./play --scene NAME      a scene of content/templates/scenes, for its makers
        ./play --picture FILE    the game, with a fresh picture of its window always in that file
        ./play --verbose         the game, with its information lines on the console
        """;

    static int Main(string[] arguments)
    {
        string? picture = null, scene = null;
        int? run = null;
        for (var i = 0; i < arguments.Length; i++)
            switch (arguments[i])
            {
                case "--picture" when i + 1 < arguments.Length: picture = arguments[++i]; break;
                case "--scene" when i + 1 < arguments.Length: scene = arguments[++i]; break;
                case "--run" when i + 1 < arguments.Length && int.TryParse(arguments[++i], out var number): run = number; break;
                case "--verbose": EngineLog.IsVerbose = true; break;
                default:
                    Console.Error.WriteLine(Usage);
                    return 2;
            }
        try
        {
            using var host = new WindowHost(Launch.Setup(scene: scene, run: run));
            for (var frame = 0; host.Step(); frame++)
                if (picture is not null && frame % 30 == 0) host.SavePicture(picture);
            return 0;
        }
        catch (PlatformNotSupportedException noWindow)
        {
            Console.Error.WriteLine(noWindow.Message);
            return 1;
        }
    }
}
