namespace Scamper.Game.MapFlow;

/// <summary>Decides once, at the start, whether the device is a small one; an iPhone never is.
/// A small device pools only the roads of one scene, and does without some effects.</summary>
public sealed class QualityManager : Component
{
    const int EnoughMemory = 1200, EnoughWidth = 500;

    public static bool isLow;

    /// <summary>For developers: treats any device as a small one.</summary>
    public bool isDebugLow;

    protected override void OnCreated()
    {
        Owner.Survives = true;
        EngineLog.Info("输出QualityManager");
        if (isDebugLow)
        {
            isLow = true;
            return;
        }
        if (Device.Platform == DevicePlatform.IPhone) return;
        EngineLog.Info("QualityManager:MemorySize:" + Device.Memory);
        isLow = Device.Memory < 0 ? Device.ScreenWidth < EnoughWidth : Device.Memory < EnoughMemory;
        Quality.Level = isLow ? Quality.Lowest : Quality.Highest;
    }

    [GameStart]
    internal static void Reset() => isLow = false;
}
