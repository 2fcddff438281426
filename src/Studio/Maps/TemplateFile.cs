using System.Text.RegularExpressions;
using Scamper.Game;

namespace Scamper.Studio.Maps;

/// <summary>Finds the files of templates, and of the models that they name, before there is a game that could load them.</summary>
static partial class TemplateFile
{
    public static string Of(string path) => Path.Combine(Launch.Home, "content", Template.Folder, path + ".xml");

    /// <summary>Where the models that a template names are: an own one goes before a baked one, and each may have a second one for the distance.</summary>
    public static IEnumerable<string> ModelsIn(string file) =>
        from match in ModelName().Matches(File.Exists(file) ? File.ReadAllText(file) : "")
        from root in (string[])["content", "baked"]
        from ending in (string[])[".glb", "_far.glb"]
        select Path.Combine(Launch.Home, root, Model.Folder, match.Groups["name"].Value + ending);

    [GeneratedRegex("""\b[Mm]odel="(?<name>[^"{]+)""")]
    private static partial Regex ModelName();
}
