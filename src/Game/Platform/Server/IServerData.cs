namespace Scamper.Game.Platform;

/// <summary>Typed reads of the server parameters.</summary>
public interface IServerData
{
    bool GetBoolParam(string key, bool defaultVal);

    int GetIntParam(string key, int deaultVal);

    float GetFloatParam(string key, float deaultVal);

    string GetStringParam(string key, string defaultVal);
}

public sealed class ServerData_CN_IOS : IServerData
{
    public bool GetBoolParam(string key, bool defaultVal) => GetIntParam(key, defaultVal ? 1 : 0) > 0;

    public int GetIntParam(string key, int deaultVal) => NumberText.ToInt(GetStringParam(key, ""), deaultVal);

    public float GetFloatParam(string key, float deaultVal) => float.TryParse(GetStringParam(key, ""), out var number) ? number : deaultVal;

    public string GetStringParam(string key, string defaultVal) => ServerData.Dynamicparams.GetValueOrDefault(key, defaultVal);
}

/// <summary>The editor ignores the server.</summary>
public sealed class ServerData_Editor : IServerData
{
    public bool GetBoolParam(string key, bool defaultVal) => defaultVal;

    public int GetIntParam(string key, int deaultVal) => deaultVal;

    public float GetFloatParam(string key, float deaultVal) => deaultVal;

    public string GetStringParam(string key, string defaultVal) => defaultVal;
}
