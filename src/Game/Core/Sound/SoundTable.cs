namespace Scamper.Game.Core;

/// <summary>The table "Audios/MusicData": a line for each key, with the clips that can be heard for it, as in <c>jump:Jump0|Jump1</c>.</summary>
public static class SoundTable
{
    public const string Folder = "Audios/";

    /// <summary>The paths of the clips by key. A name left empty keeps its slot as an empty path; a key without any clip has no list.</summary>
    public static Dictionary<string, string[]?> Load() => Parse(Content.Load<DataFile>(Folder + "MusicData")?.Text ?? "");

    public static Dictionary<string, string[]?> Parse(string text)
    {
        var table = new Dictionary<string, string[]?>();
        foreach (var line in text.Split('\n'))
            if (line.Split(':') is [var key, var clips, ..])
                table[key.Replace("\r", "")] = clips.Length == 0 ? null : [.. clips.Replace("\r", "").Split('|').Select(PathOf)];
        return table;

        static string PathOf(string clip) => clip.Length == 0 ? "" : Folder + clip;
    }
}
