/*
 * Checks that QualityManager, when it becomes active, tells small devices by their memory, or by
 * the screen's width where memory reads -1.
 */
using Scamper.Game.MapFlow;

namespace Scamper.Tests;

public sealed class QualityTests
{
    [Theory]
    [InlineData(1200, 0, false, false)]
    [InlineData(1199, 0, false, true)]
    [InlineData(-1, 500, false, false)]
    [InlineData(-1, 480, false, true)]
    [InlineData(9000, 900, true, true)]
    [InlineData(512, 0, false, false, DevicePlatform.IPhone)]
    public void SmallDevicesAreKnownByTheirMemory(int memory, int width, bool isDebugLow, bool isLow, DevicePlatform platform = DevicePlatform.Android)
    {
        using var game = new TestGame();
        (Device.Memory, Device.ScreenWidth, Device.Platform) = (memory, width, platform);
        // Inactive at first, because the manager decides on activation and isDebugLow must be set
        // by then.
        var manager = new SceneObject("Quality") { Active = false };
        manager.Add<QualityManager>().isDebugLow = isDebugLow;
        manager.Active = true;
        // isDebugLow sets isLow but leaves the quality level at its highest.
        Assert.Equal((isLow, isLow && !isDebugLow ? Quality.Lowest : Quality.Highest), (QualityManager.isLow, Quality.Level));
    }
}
