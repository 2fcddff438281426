using System.Text.Json.Nodes;

namespace Scamper.Game.Platform;

/// <summary>Fetches the list of the maker's other apps that the game may advertise.</summary>
public static class LInnerPushAPI
{
    static IInnerPush? _impl;

    public static IInnerPush Impl => _impl ??= Device.IsEditor ? new InnerPush_Editor() : new InnerPush_CN();

    /// <summary>The callback gets the icons and the banners, without installed apps. Both are null if the platform declines.</summary>
    public static void getInnerPushConfig(Action<List<LInnerPushModel>?, List<LInnerPushModel>?>? callback)
    {
        var receiver = LSDKInterface_StringCallback.createCallback("getInnerPushConfig", text =>
        {
            var data = JsonExtension.DataOf(text);
            callback?.Invoke(Entries(data, "icon", LInnerPushType.ICON), Entries(data, "poster", LInnerPushType.Banner));
        });
        if (Impl.getInnerPushConfig(receiver.Owner.Name, LSDKInterface_StringCallback.METHOD)) return;
        receiver.Owner.Destroy();
        callback?.Invoke(null, null);
    }

    static List<LInnerPushModel> Entries(JsonObject? data, string key, LInnerPushType type) =>
    [
        .. (data.optArray(key) ?? []).Select(entry => LInnerPushModel.parse(type, entry as JsonObject))
            .OfType<LInnerPushModel>().Where(entry => !LSDKHelper.IsInstalledPkg(entry.pushAppPkg)),
    ];

    [GameStart]
    internal static void Reset() => _impl = null;
}

public interface IInnerPush
{
    /// <summary>True if a reply will come to that object and method.</summary>
    bool getInnerPushConfig(string objectName, string methodName);
}

public sealed class InnerPush_CN : IInnerPush
{
    public bool getInnerPushConfig(string objectName, string methodName) => false;
}

public sealed class InnerPush_Editor : IInnerPush
{
    public bool getInnerPushConfig(string objectName, string methodName)
    {
        TestHelper.invoke("getInnerPushConfig", "CN", null, reply => PCHelper.call(objectName, methodName, reply));
        return true;
    }
}
