using Scamper.Game;

namespace Scamper.Studio.Maps;

/// <summary>Finds the files of templates before there is a game that could load them.</summary>
static class TemplateFile
{
    public static string Of(string path) => Path.Combine(Launch.Home, "content", Template.Folder, path + ".xml");
}
