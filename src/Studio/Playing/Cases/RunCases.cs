using Scamper.Game;

namespace Scamper.Studio.Playing;

public static class RunCases
{
    public static IEnumerable<MonkeyCase> Runs =>
        from country in (int[])[1, 2, 3, 4] select new MonkeyCase($"Runs in country {country}") { Setup = folder => Launch.Setup(folder, run: country) };
}
