/*
 * Finds, renames, replaces or animates named objects of a template, on the loaded objects and in
 * the file's text alike. An editing command opens an EditedTemplate for writing, adds a game tool
 * to its root, lets the tool collect its hits, and narrows these with KeepOwn to objects that have
 * an element in this template's own file. What the tool does to the objects is then repeated as
 * edits in template.Patch. The edits only gather there until Save, so a UsageException thrown
 * before it leaves them unwritten.
 */
using System.Xml.Linq;
using Scamper.Game;
using Scamper.Game.Tools;

namespace Scamper.Studio.Editing;

/// <summary>The bulk edits of templates. Each command runs a tool on the template's root, and writes what that has done into the file.</summary>
public static class TemplateCommands
{
    public static void Find(string path, string name)
    {
        var template = new EditedTemplate(path);
        foreach (var found in Search(template, new ChangeModelConfig { findName = name }).configs[0].foundTrans)
            Console.WriteLine($"{template.PlaceOf(found)}: {found.Name}");
    }

    public static void Rename(string path, string name, string newName)
    {
        var template = new EditedTemplate(path).ForWriting();
        var config = new ChangeNameConfig { findName = name, newName = newName };
        var tool = template.Root.Add<ChangeNameTool>();
        tool.configs = [config];
        tool.Find();
        Require(config.foundTrans, template, name);
        template.KeepOwn(config.foundTrans);
        // Links are resolved by the names the objects bear now, so this must come before
        // DoChangeName: afterwards an old link would no longer lead to its object and would be
        // left as it is.
        RenameLinks(template, template.Root, config);
        tool.DoChangeName();
        foreach (var renamed in config.foundTrans) template.Patch.SetAttribute(template.OwnElementOf(renamed)!, "name", renamed.Name);
        template.Save();
    }

    public static void Replace(string path, string name, string modelPath, bool delete)
    {
        var (template, model) = (new EditedTemplate(path).ForWriting(), new EditedTemplate(modelPath));
        var config = new ChangeModelConfig { findName = name, newModelPrefab = new() { Prototype = model.Root } };
        var tool = Search(template, config);
        template.KeepOwn(config.foundTrans);
        foreach (var models in tool.DoChangeModel().GroupBy(made => made.Parent!))
        {
            // A holder that has an element gets the models appended to it. One that has none is
            // written as a new Object around its models, below the element of its parent.
            var (holder, written) = (models.Key, models.Select(made => ModelXml.Write(made, model.Source)));
            if (template.OwnElementOf(holder) is { } known) template.Patch.Append(known, written);
            else if (template.OwnElementOf(holder.Parent!) is { } road)
                template.Patch.Append(road, [new("Object", new XAttribute("name", holder.Name), written)]);
            else throw new UsageException($"{template.PlaceOf(holder.Parent!)}: the road lies in a contained template");
        }
        if (delete)
        {
            foreach (var placeholder in config.foundTrans) template.Patch.Remove(template.OwnElementOf(placeholder)!);
            tool.DoDelete();
        }
        template.Save();
    }

    public static void Animate(string path, string clipA, string clipB)
    {
        var template = new EditedTemplate(path).ForWriting();
        var tool = template.Root.Add<AddAnimation>();
        tool.hailangA = ClipFile(clipA);
        tool.hailangB = ClipFile(clipB);
        var players = tool.Add();
        var waves = players.ConvertAll(player => player.Owner);
        // Require puts the name between quotes, so the inner quotes here make the message read: no
        // object "hailang a" or "hailang b" is found.
        Require(waves, template, "hailang a\" or \"hailang b");
        template.KeepOwn(waves);
        // KeepOwn has shortened waves but not players, so the players are filtered by owner before
        // OwnElementOf is taken as not null.
        foreach (var player in players.Where(player => waves.Contains(player.Owner)))
            template.Patch.Append(
                template.OwnElementOf(player.Owner)!,
                [new(nameof(ClipPlayer), new XAttribute(nameof(player.Default), player.Default!), new XElement(nameof(player.Clips), player.Clips[0].Name))]);
        template.Save();

        static Model ClipFile(string path) =>
            Content.Find<Model>(path) is { Clips.Count: > 0 } file ? file : throw new UsageException($"There is no model \"{path}\" with a clip");
    }

    /// <summary>
    /// The hits land in the config that is passed in, so callers go on reading config.foundTrans,
    /// which holds at least one object here.
    /// </summary>
    static ChangeModelTool Search(EditedTemplate template, ChangeModelConfig config)
    {
        var tool = template.Root.Add<ChangeModelTool>();
        tool.configs = [config];
        tool.Find();
        Require(config.foundTrans, template, config.findName);
        return tool;
    }

    static void Require(List<SceneObject> found, EditedTemplate template, string name)
    {
        if (found.Count == 0) throw new UsageException($"{template.PlaceOf(template.Root)}: no object \"{name}\" is found");
    }

    /// <summary>Rewrites the links "#name", on an object and below it, that mean one of the objects to be renamed.</summary>
    static void RenameLinks(EditedTemplate template, SceneObject at, ChangeNameConfig config)
    {
        // Nested objects are left out of this scan because the recursion reaches them with their
        // own "at", from which their links must be resolved.
        if (template.OwnElementOf(at) is { } own)
            foreach (var element in own.Elements().Where(inner => inner.Name != "Object" && inner.Name != "Template").DescendantsAndSelf().Prepend(own))
            {
                foreach (var attribute in element.Attributes())
                    if (Renamed(attribute.Value) is { } link) template.Patch.SetAttribute(element, attribute.Name.LocalName, link);
                // SetValue replaces everything between the tags, so only an element without
                // children may be rewritten this way.
                if (!element.HasElements && Renamed(element.Value) is { } text) template.Patch.SetValue(element, text);
            }
        foreach (var child in at.Children) RenameLinks(template, child, config);

        string? Renamed(string value)
        {
            if (!value.StartsWith('#')) return null;
            var names = value[1..].Split('/');
            // Each leading part of the path is resolved by itself, so a name changes only where it
            // means a renamed object. With Wave renamed to Crest, "#Road/Wave/Top" becomes
            // "#Road/Crest/Top", while a Wave elsewhere keeps its name.
            var link = "#" + string.Join('/', names.Select((name, i) =>
                config.foundTrans.Contains(TemplateSource.Resolve(names[..(i + 1)], at)!) ? config.newName : name));
            return link == value ? null : link;
        }
    }
}
