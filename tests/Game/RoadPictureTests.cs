using Scamper.Game;

namespace Scamper.Tests;

/// <summary>Looks at the road that has everything. Its pictures stay in the folder "pictures" beside the tests.</summary>
public sealed class RoadPictureTests
{
    [Fact]
    public void EveryKindOfRoadShows()
    {
        var folder = Directory.CreateDirectory(Path.Combine(AppContext.BaseDirectory, "pictures")).FullName;
        using var window = new TestWindow(() => Scenes.Load("Roads"), 640);
        window.Host.Step(1 / 60f);
        var show = Scenes.FindComponent<RoadShow>()!;
        show.Speed = 0;
        foreach (var (what, start) in show.Stations)
        {
            show.Distance = MathF.Max(0, start - 40);
            window.Host.SavePicture(Path.Combine(folder, $"Road {what}.png"));
            window.Host.Step(1 / 60f);
            window.Host.Step(1 / 60f);
        }
    }
}
