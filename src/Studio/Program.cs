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
        ["bake"] => Bakery.Bake(typeof(Program).Assembly, Path.Combine(Launch.Home, "baked"), ShowProgress).Failed.Length == 0 ? 0 : 1,
        ["check"] => ContentCheck.Run() ? 0 : 1,
        _ => Explain(),
    };

    /// <summary>A terminal gets one line that counts up; a log gets a line for each tenth.</summary>
    static void ShowProgress(int done, int all)
    {
        var line = $"Baking models, sounds and roads: {done} of {all}";
        if (!Console.IsOutputRedirected) Console.Write(done < all ? $"{line}\r" : $"{line}\n");
        else if (done == all || all >= 50 && done * 10 / all > (done - 1) * 10 / all) Console.WriteLine(line);
    }

    static int Explain()
    {
        Console.Error.WriteLine(Usage);
        return 2;
    }
}
