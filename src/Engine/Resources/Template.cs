using System.Xml.Linq;

namespace Scamper.Engine;

/// <summary>A scene object with all below it, described in XML and copied into the scene as often as needed.</summary>
public sealed class Template : Resource, IStored<Template>
{
    public static string Folder => "templates";
    public static string[] Endings => [".xml"];

    /// <summary>The object that is copied. It stands outside the scene: nothing in it runs, and changing it changes later copies.</summary>
    public required SceneObject Prototype { get; init; }

    public static Template Read(string file) => new() { Prototype = new TemplateReader(file).Read() };

    /// <summary>The name of copies, without their "(Clone)".</summary>
    public string ObjectName => Prototype.Name;

    public SceneObject Copy(SceneObject? parent = null) => Prototype.Copy(parent);

    public SceneObject CopyTo(Vector3 position) => Prototype.CopyTo(position);
}

/// <summary>The XML of a template, before it is built: other templates contain it with values of their own.</summary>
internal sealed class TemplateText : Resource, IStored<TemplateText>
{
    public static string Folder => Template.Folder;
    public static string[] Endings => Template.Endings;

    public required XElement Root { get; init; }

    public static TemplateText Read(string file) => new() { Root = XmlFile.Load(file) };
}
