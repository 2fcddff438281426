namespace Scamper.Game.Platform;

/// <summary>The parameters of the overseas package lists. A later list adds and replaces keys.</summary>
sealed class RemoteParameters
{
    readonly Dictionary<string, string> serverDynamicData = [];

    public string? this[string key] => serverDynamicData.GetValueOrDefault(key);

    public void Merge(string packageList)
    {
        foreach (var (key, value) in JsonExtension.ParseObject(packageList).optJson("param") ?? [])
        {
            if (key.Length == 0) continue;
            serverDynamicData[key] = value.AsText();
            EngineLog.Info($"{key}=>{serverDynamicData[key]}");
        }
    }
}
