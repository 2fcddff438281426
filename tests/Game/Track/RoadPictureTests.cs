using Scamper.Game.Tools;
using SkiaSharp;

namespace Scamper.Tests;

/// <summary>Looks at the road that has everything. The pictures stay in the folder "pictures" beside the tests.</summary>
public sealed class RoadPictureTests
{
    /// <summary>The colour of the middle lane, at the lower edge of the picture.</summary>
    static readonly Dictionary<string, uint> Floors = new()
    {
        ["Sand"] = 0xE3B376, ["Uphill"] = 0xE3B376, ["Downhill"] = 0xE3B376, ["Bend"] = 0xE3B376, ["Snow"] = 0xE8F0FA, ["Cave"] = 0x9BABCC,
        ["River"] = 0x38C0E4, ["Viaduct"] = 0xC8D0DD, ["Pipes"] = 0xDAE4EE, ["Water"] = 0x60BCEC, ["Planks"] = 0xE1954B,
        ["Toys"] = 0x58BCF4, ["Toy bend"] = 0xFFBE1D, ["Toys under snow"] = 0xFF7667,
    };

    [Fact]
    public void EveryKindOfRoadShowsItsFloorAndWaterMoves()
    {
        using var window = new TestWindow(() => Scenes.Load("Roads"), 640);
        window.Look();
        var show = Scenes.FindComponent<RoadShow>()!;
        show.Speed = 0;
        // The light on the water follows the real time since the game began: here it is always the same.
        var now = Clock.Steady() - Clock.Real + 23;
        Clock.Steady = () => now;
        Assert.Equal(Floors.Keys, show.Stations.Select(station => station.What));
        foreach (var (what, start) in show.Stations)
        {
            show.Distance = start + 40;
            using var first = window.Look();
            now += 0.1;
            window.Host.Step(0.1f);
            using var picture = window.Look();
            using (var encoded = picture.Encode(SKEncodedImageFormat.Png, 100))
                SafeFile.Write(Path.Combine(AppContext.BaseDirectory, "pictures", $"Road {what}.png"), encoded.ToArray());
            var floor = Floor(picture);
            Assert.True(Difference(Mean(floor), new(0xFF000000 | Floors[what])) < 40, $"{what}: {Mean(floor)}");
            Assert.Equal(what is "River" or "Water", !Floor(first).SequenceEqual(floor));
        }
    }

    static List<SKColor> Floor(SKBitmap picture) =>
        [.. Enumerable.Range(0, 1600).Select(i => picture.GetPixel(picture.Width / 2 - 20 + i % 40, picture.Height - 45 + i / 40))];

    static SKColor Mean(List<SKColor> pixels) =>
        new((byte)pixels.Average(pixel => pixel.Red), (byte)pixels.Average(pixel => pixel.Green), (byte)pixels.Average(pixel => pixel.Blue));

    static int Difference(SKColor a, SKColor b) => Math.Max(Math.Abs(a.Red - b.Red), Math.Max(Math.Abs(a.Green - b.Green), Math.Abs(a.Blue - b.Blue)));
}
