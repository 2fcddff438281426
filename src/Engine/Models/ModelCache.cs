using System.Collections.Concurrent;

namespace Scamper.Engine;

/// <summary>Keeps parsed model files from one game to the next, for a process that starts many games. Parsing them is most of a game's start.
/// Each game gets meshes of its own, so none sees what another has changed.</summary>
public static class ModelCache
{
    static readonly ConcurrentDictionary<(string File, long Length, DateTime Written), Model> Parsed = new();

    static readonly ConcurrentDictionary<string, Task<Model>> Early = new();

    /// <summary>Off in the game itself, where it would only double the memory of the models.</summary>
    public static bool IsOn { get; set; }

    /// <summary>Begins to parse a file on another core before any game exists. It must hold only clips, since materials belong to a game.</summary>
    public static void ParseEarly(string file) => Early[file] = Task.Run(() => new ModelReader(file).Read());

    internal static Model Read(string file)
    {
        if (Early.TryRemove(file, out var parsing)) return parsing.GetAwaiter().GetResult();
        if (!IsOn) return new ModelReader(file).Read();
        var info = new FileInfo(file);
        var key = (file, info.Length, info.LastWriteTimeUtc);
        if (Parsed.TryGetValue(key, out var known)) return Copy(known);
        var model = new ModelReader(file).Read();
        // Other materials hold pictures and shaders, which belong to one game.
        return model.Parts.All(IsClay) ? Copy(Parsed[key] = model) : model;
    }

    static bool IsClay(ModelPart part) => part.Meshes.TrueForAll(each => each.Material == Material.Clay) && part.Parts.TrueForAll(IsClay);

    /// <summary>Clips never change, and are shared.</summary>
    static Model Copy(Model model) => new([.. model.Parts.Select(Copy)], [.. model.Clips]);

    static ModelPart Copy(ModelPart part)
    {
        var copy = new ModelPart(part.Name) { Position = part.Position, Rotation = part.Rotation, Scale = part.Scale };
        copy.Meshes.AddRange(part.Meshes.Select(each => new PartMesh(each.Mesh.Clone(), Material.Clay)));
        copy.Parts.AddRange(part.Parts.Select(Copy));
        return copy;
    }
}
