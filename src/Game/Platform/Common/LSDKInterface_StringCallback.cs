namespace Scamper.Game.Platform;

/// <summary>Receives one reply of an SDK. The SDK is given the name of this component's object and <see cref="METHOD"/> as the address.</summary>
[AlsoCalled("ServerLib_StringCallback", "KRVSDK_StringCallback", "OnStringResult")]
public sealed class LSDKInterface_StringCallback : Component
{
    public const string METHOD = "OnResult";

    static long lastTicks;

    public Action<string>? callback;
    public bool autoDestroy = true;

    bool answered;

    public static LSDKInterface_StringCallback createCallback(string tag, Action<string>? callback)
    {
        // Receivers of one clock tick must not share a name.
        lastTicks = Math.Max(Clock.Now.Ticks, lastTicks + 1);
        var receiver = new SceneObject($"{tag}_Result_Callback_{lastTicks}").Add<LSDKInterface_StringCallback>();
        receiver.callback = callback;
        return receiver;
    }

    /// <summary>Creates a receiver that stays, and hands on every reply.</summary>
    public static LSDKInterface_StringCallback createCallbackWithoutNoDestory(string tag, Action<string>? callback)
    {
        var receiver = createCallback(tag, callback);
        receiver.autoDestroy = false;
        return receiver;
    }

    public void OnResult(string data)
    {
        // Destruction waits for the end of the frame, and a repeated reply may come before that.
        if (answered) return;
        answered = autoDestroy;
        if (autoDestroy && Owner.Name.Contains("SDKLinkUI")) Destroy();
        else if (autoDestroy) Owner.Destroy();
        callback?.Invoke(data);
    }

    protected override void OnCreated() => Owner.Survives = true;

    [GameStart]
    internal static void Reset() => lastTicks = 0;
}
