using System.Xml;
using System.Xml.Linq;
using Scamper.Game;
using Scamper.Studio.Maps;

namespace Scamper.Studio.Editing;

/// <summary>A template that a command works on: its objects, and the edits to its file.</summary>
sealed class EditedTemplate
{
    readonly string file;

    /// <param name="name">A template's path in the content, or its file.</param>
    public EditedTemplate(string name)
    {
        file = Path.GetFullPath(
            name.EndsWith(".xml", StringComparison.Ordinal) && File.Exists(name) ? name
            : Content.FileOf<Template>(name) ?? throw new UsageException($"There is no template \"{name}\""));
        Source = ReadWhole(file, $"{file} is damaged");
        Patch = new(File.ReadAllText(file));
    }

    public TemplateSource Source { get; }
    public XmlPatch Patch { get; }
    public SceneObject Root => Source.Root;

    /// <summary>File and line of an object.</summary>
    public string PlaceOf(SceneObject found) => Source.ElementOf(found) is { } element ? $"{XmlFile.PathOf(element)}:{((IXmlLineInfo)element).LineNumber}" : file;

    /// <summary>The element of an object, if it is written in this file and not in a contained template.</summary>
    public XElement? OwnElementOf(SceneObject found) => Source.ElementOf(found) is { } element && XmlFile.PathOf(element) == file ? element : null;

    /// <summary>Drops, and names, the objects that lie inside contained templates. Refuses to go on with none.</summary>
    public void KeepOwn(List<SceneObject> found)
    {
        foreach (var foreign in found.FindAll(each => OwnElementOf(each) is null))
        {
            Console.WriteLine($"{PlaceOf(foreign)}: {foreign.Name} lies in a contained template and is left alone");
            found.Remove(foreign);
        }
        if (found.Count == 0) throw new UsageException($"{file} is left as it is, since all that was found lies in contained templates");
    }

    /// <summary>Refuses a file that the next bake would write over.</summary>
    public EditedTemplate ForWriting()
    {
        if (!file.StartsWith(Path.GetFullPath(Folders.Baked) + Path.DirectorySeparatorChar, StringComparison.Ordinal)) return this;
        var map = Directory.EnumerateFiles(Path.Combine(Folders.Content, "maps"), Path.GetFileNameWithoutExtension(file) + ".txt", SearchOption.AllDirectories);
        throw new UsageException(
            $"{Root.Name} is baked from a map: change the letter's line in {map.Select(RoadMapReader.LegendOf).FirstOrDefault("its legend")}");
    }

    /// <summary>Replaces the file in one step, unless the edited text would not be a sound template.</summary>
    public void Save()
    {
        if (Patch.IsEmpty) return;
        var trial = Path.Combine(Folders.Data, Path.GetFileName(file));
        File.WriteAllText(trial, Patch.ToString());
        ReadWhole(trial, $"{file} is left as it is, since the edit would break it");
        try
        {
            SafeFile.Write(file, Patch.ToString());
        }
        catch (UnauthorizedAccessException)
        {
            throw new UsageException($"{file} is left as it is, since its folder is read-only");
        }
    }

    static TemplateSource ReadWhole(string file, string verdict)
    {
        var mistakes = 0;
        EngineLog.Written += Count;
        try
        {
            var source = new TemplateSource(file);
            return mistakes == 0 ? source : throw new UsageException(verdict);
        }
        catch (Exception failure) when (failure is XmlException or FormatException)
        {
            throw new UsageException($"{verdict}: {failure.Message}");
        }
        finally
        {
            EngineLog.Written -= Count;
        }

        void Count(string text, string stack, LogKind kind) => mistakes += kind == LogKind.Error ? 1 : 0;
    }
}
