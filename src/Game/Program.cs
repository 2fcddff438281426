namespace Scamper.Game;

static class Program
{
    /// <summary><c>--picture FILE</c> keeps a fresh picture of the window in a file, for screens that nobody sees.</summary>
    static void Main(string[] arguments)
    {
        var picture = arguments is ["--picture", var file] ? file : null;
        using var host = new WindowHost(Launch.Setup());
        for (var frame = 0; host.Step(); frame++)
            if (picture is not null && frame % 30 == 0) host.SavePicture(picture);
    }
}
