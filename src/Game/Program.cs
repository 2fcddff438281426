namespace Scamper.Game;

static class Program
{
    static void Main() => WindowHost.Run(Launch.Setup());
}
