namespace Scamper.Game.Platform;

/// <summary>Receives the Java side's missed orders and its refusal of the storage permission, for <see cref="KRVSDK"/>.</summary>
public sealed class SDKLinkUI : Component
{
    /// <summary>Adds the component to the object of its name, if there is such an object.</summary>
    public static void CheckEnv()
    {
        if (Scenes.FindComponent<SDKLinkUI>() is null) Scenes.Find(nameof(SDKLinkUI))?.Add<SDKLinkUI>();
    }

    public void KRVMissionOrders(string text)
    {
        EngineLog.Info("KRVMissionOrders>>>>" + text);
        KRVSDK.TakeMissedOrder(text, fromIos: false);
    }

    public void MissionOrders(string text)
    {
        EngineLog.Info("MissionOrders>>>>" + text);
        KRVSDK.TakeMissedOrder(text, fromIos: true);
    }

    public void RefuseStoragePermission(string unused)
    {
        EngineLog.Info("RefuseStoragePermission>>>>");
        KRVSDK.TakeStorageRefusal();
    }
}

/// <summary>An event that keeps its messages until it has its first handler.</summary>
sealed class MissedOrders
{
    readonly Queue<string> missOrdersBeforeEventReg = new();
    Action<string>? handlers;

    public void Add(Action<string> handler)
    {
        handlers += handler;
        while (handlers is not null && missOrdersBeforeEventReg.TryDequeue(out var text)) handlers(text);
    }

    public void Remove(Action<string> handler) => handlers -= handler;

    public void Raise(string text)
    {
        if (text.Length == 0) return;
        if (handlers is null) missOrdersBeforeEventReg.Enqueue(text);
        else handlers(text);
    }
}
