using Scamper.Game;

namespace Scamper.Studio;

static class Program
{
    const string Usage = """
        Scamper.Studio bake     makes the models, clips, sounds and roads whose descriptions have changed
        Scamper.Studio check    looks for names in the content that nothing answers
        """;

    static int Main(string[] arguments) => arguments switch
    {
        ["bake"] => Bakery.Bake(typeof(Program).Assembly, Path.Combine(Launch.Home, "baked")).Failed.Length == 0 ? 0 : 1,
        ["check"] => ContentCheck.Run() ? 0 : 1,
        _ => Explain(),
    };

    static int Explain()
    {
        Console.Error.WriteLine(Usage);
        return 2;
    }
}
