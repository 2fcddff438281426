using System.Reflection;

namespace Scamper.Game.Platform;

/// <summary>The bridge to an optional developer module that answers SDK requests in the editor. Without the module it declines.</summary>
public static class TestHelper
{
    static readonly Dictionary<string, Assembly> map = [];

    public static Assembly? getAssembly(string dll)
    {
        if (map.TryGetValue(dll, out var known)) return known;
        var found = Array.Find(AppDomain.CurrentDomain.GetAssemblies(), assembly => assembly.FullName?.Contains(dll) == true);
        return found is null ? null : map[dll] = found;
    }

    public static bool invoke(string tag, string PLAT, Dictionary<string, string>? datas, Action<string> callback) =>
        CallTester("getFromServer_", tag, PLAT, datas, callback);

    public static void setTestConfig(UServerTestConfig config) => CallTester("setConfig", config);

    static bool CallTester(string operation, params object?[] arguments)
    {
        var type = getAssembly("UTestHelper")?.GetTypes().FirstOrDefault(type => type.Name == "UServerTest");
        if (type?.GetProperty("Instance")?.GetValue(null) is not { } tester || type.GetMethod(operation) is not { } method) return false;
        method.Invoke(tester, arguments);
        return true;
    }
}

/// <summary>The settings that the developer module is handed.</summary>
public sealed class UServerTestConfig
{
    public int appId, serverId;
    public string channelId = Constants.TestChannel, version = "1", uid = "", uuid = "", idfv = "", idfa = "", androidid = "";

    public int serverType { get; } = -1;
    public Dictionary<string, string> extras { get; } = [];
}
