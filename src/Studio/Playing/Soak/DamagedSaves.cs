using Scamper.Game;

namespace Scamper.Studio.Playing;

/// <summary>Replaces stored values by nonsense, and checks that the game still reaches its menu and plays a round.</summary>
public sealed class DamagedSaves
{
    /// <summary>Each takes a key. The numbers are scrambled once as stored counters are, and twice as the inventory is.</summary>
    public static readonly Action<string>[] Damages =
    [
        key => Settings.SetText(key, "?乱_码,<"),
        key => Settings.SetInt(key, int.MinValue),
        key => Settings.SetText(key, MD5Code.Encode("-7")),
        key => Settings.SetText(key, MD5Code.Encode($"{int.MaxValue}")),
        key => Settings.SetText(key, MD5Code.Encode(MD5Code.Encode("-7"))),
        key => Settings.SetText(key, MD5Code.Encode(MD5Code.Encode($"{int.MaxValue}"))),
    ];

    readonly string saved;

    /// <summary>Plays a first round, whose stored values are the ones to be damaged.</summary>
    public DamagedSaves()
    {
        using var sandbox = new Sandbox();
        PlayRound(sandbox.Start(folder => Launch.Setup(folder)));
        saved = File.ReadAllText(SettingsIn(sandbox));
        // The salt of the scrambled keys stays: another one would only give a fresh profile.
        Keys = [.. Settings.Keys.Where(key => key != "imei")];
    }

    public string[] Keys { get; }

    /// <returns>What went wrong, or null.</returns>
    public string? Try(IEnumerable<string> keys, Action<string> damage)
    {
        using var sandbox = new Sandbox();
        File.WriteAllText(SettingsIn(sandbox), saved);
        sandbox.Start(folder => Launch.Empty(folder));
        foreach (var key in keys) damage(key);
        Settings.Save();
        try
        {
            PlayRound(sandbox.Start(folder => Launch.Setup(folder)));
        }
        catch (InvalidOperationException stuck)
        {
            return sandbox.Errors.FirstOrDefault() ?? stuck.Message;
        }
        return sandbox.Errors.Find(error => error.Contains("Exception", StringComparison.Ordinal));
    }

    /// <summary>Damages each value by itself, with the kinds of damage in turn, and prints the failures.</summary>
    public static bool TryEach()
    {
        var saves = new DamagedSaves();
        var failures = 0;
        foreach (var (index, key) in saves.Keys.Index())
            if (saves.Try([key], Damages[index % Damages.Length]) is { } failure)
                Console.WriteLine($"{++failures}. {key} ({MD5Code.Decode(key)}): {failure}");
        Console.WriteLine($"{saves.Keys.Length} stored values, {failures} failures");
        return failures == 0;
    }

    static void PlayRound(HeadlessHost host) => new Round(host).ToRun().Play(Skill.Good, 1, Clock.LongestFrame).Die().GiveUp().Again();

    static string SettingsIn(Sandbox sandbox) => Path.Combine(sandbox.Folder, "settings");
}
