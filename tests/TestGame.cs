using Scamper.Game;
using Scamper.Phone;

namespace Scamper.Tests;

/// <summary>A fresh game without a window, in folders of its own, that collects what is written to the log.</summary>
public sealed class TestGame : IDisposable
{
    /// <summary>Ends a test that hangs. It is long enough for the busiest machine.</summary>
    public static readonly TimeSpan LongestWait = TimeSpan.FromMinutes(5);

    readonly string folder = Directory.CreateTempSubdirectory("scamper%20").FullName;
    readonly string home;
    PhoneProfile? phone;
    int day;

    /// <param name="content">Files for the content folder: path and text. None of them: the project's own content.</param>
    public TestGame(params (string Path, string Text)[] content) : this(null, content) { }

    TestGame(PhoneProfile? phone, (string Path, string Text)[] content)
    {
        this.phone = phone;
        foreach (var (path, text) in content)
        {
            var file = Path.Combine(folder, "content", path);
            Directory.CreateDirectory(Path.GetDirectoryName(file)!);
            File.WriteAllText(file, text);
        }
        home = content.Length > 0 ? folder : Launch.Home;
        Player = Start();
    }

    /// <summary>A game whose boot scene is loaded, also after each restart, on a packaged phone.</summary>
    public static TestGame On(string phone) => On(PhoneFiles.Packaged.Load(phone));

    /// <summary>A game whose boot scene is loaded, also after each restart, on a phone that needs no file.</summary>
    public static TestGame On(PhoneProfile phone) => new(phone, []);

    /// <summary>Presses, swipes and types.</summary>
    public HeadlessHost Player { get; private set; }

    public List<string> Errors { get; } = [];
    public string DataFolder => Path.Combine(folder, "data");

    public void Step(int frames = 1, float seconds = HeadlessHost.FrameTime) => Player.Step(frames, seconds);

    public void Run(float seconds, float frameTime = HeadlessHost.FrameTime) => Player.Run(seconds, frameTime);

    /// <summary>Steps until something has come that other threads do, such as a download.</summary>
    public void StepUntil(Func<bool> isThere) => Assert.True(SpinWait.SpinUntil(
        () =>
        {
            Step();
            return isThere();
        },
        LongestWait));

    /// <summary>Starts again with what the last game left in its data folder.</summary>
    public void Restart() => Player = Start();

    /// <summary>Starts again after a power cut.</summary>
    /// <param name="left">What it has left of every file that was not flushed to the disk.</param>
    public void CutPower(string left = "")
    {
        foreach (var file in Directory.EnumerateFiles(DataFolder, "*", SearchOption.AllDirectories))
            if (Path.GetExtension(file) is not (".copy-1" or ".copy-2" or ".lock") && Path.GetFileName(file) != "device") File.WriteAllText(file, left);
        Restart();
    }

    /// <summary>Starts the boot scene again on another phone, with the same data folder.</summary>
    /// <param name="day">The days since the first start, from now on.</param>
    public void Restart(PhoneProfile other, int day = 0)
    {
        (phone, this.day) = (other, day);
        Restart();
    }

    HeadlessHost Start()
    {
        Errors.Clear();
        var host = new HeadlessHost((phone is null ? Launch.Setup(DataFolder) : Launch.Empty(DataFolder).On(phone)) with
        {
            FurtherCode = [typeof(TestGame).Assembly],
            ContentFolder = Path.Combine(home, "content"),
            BakedFolder = Path.Combine(home, "baked"),
            Start = () => EngineLog.Written += (text, _, kind) =>
            {
                if (kind == LogKind.Error) Errors.Add(text);
            },
        });
        var calendar = Clock.Calendar;
        Clock.Calendar = () => calendar().AddDays(day);
        if (phone is not null) Scenes.Load("Boot");
        return host;
    }

    public void Dispose() => Directory.Delete(folder, true);
}
