namespace Scamper.Engine;

public static partial class Scenes
{
    /// <summary>The name of the scene that was loaded last.</summary>
    public static string Current { get; private set; } = "";

    /// <summary>Puts a scene in the place of the current one. Objects marked with <see cref="SceneObject.Survives"/> stay.
    /// Every component of the scene is created before any is started.</summary>
    public static void Load(string name)
    {
        if (Content.Load<SceneFile>(name) is { } file) Enter(name, file);
    }

    /// <summary>The same, with the reading done beside the game, which goes on meanwhile.</summary>
    public static SceneLoad LoadBeside(string name) => new(name);

    internal static void Enter(string name, SceneFile file)
    {
        foreach (var root in Roots.ToArray())
            if (!root.Survives) root.DestroyNow();
        Current = name;
        foreach (var prototype in file.Objects)
        {
            var copy = prototype.CopyOutsideScene();
            copy.Name = prototype.Name;
            copy.EnterScene(null);
        }
    }
}

/// <summary>A scene on its way; a routine can wait for it.</summary>
public sealed class SceneLoad
{
    readonly string name;
    readonly Task<SceneFile?> reading;

    internal SceneLoad(string name)
    {
        this.name = name;
        reading = Task.Run(() => Content.Load<SceneFile>(name));
    }

    /// <summary>Whether the scene stands. Asking enters it as soon as it has been read.</summary>
    public bool Done
    {
        get
        {
            if (entered || !reading.IsCompleted) return entered;
            entered = true;
            if (reading.Result is { } file) Scenes.Enter(name, file);
            return true;
        }
    }

    bool entered;
}

/// <summary>The objects with which a scene begins.</summary>
public sealed class SceneFile : Resource, IStored<SceneFile>
{
    public static string Folder => "templates/scenes";
    public static string[] Endings => [".xml"];

    public required List<SceneObject> Objects { get; init; }

    public static SceneFile Read(string file) => new() { Objects = new TemplateReader(file).ReadScene() };
}
