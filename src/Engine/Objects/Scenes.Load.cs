namespace Scamper.Engine;

/// <summary>A scene is a template under "scenes/" whose objects stand at the top of the tree.</summary>
public static partial class Scenes
{
    const string Folder = "scenes/";

    /// <summary>The name of the scene that was loaded last.</summary>
    public static string Current { get; private set; } = "";

    /// <summary>Puts a scene in the place of the current one. Objects marked with <see cref="SceneObject.Survives"/> stay.
    /// The new ones are created in the order of the file, all of them before any is started.</summary>
    public static void Load(string name)
    {
        if (Content.Load<Template>(Folder + name) is { } scene) Enter(name, scene);
    }

    /// <summary>The same, with the reading done beside the game, which goes on meanwhile.</summary>
    public static SceneLoad LoadBeside(string name) => new(name, Task.Run(() => Content.Load<Template>(Folder + name)));

    internal static void Enter(string name, Template scene)
    {
        foreach (var root in Roots.ToArray())
            if (!root.Survives) root.DestroyNow();
        Current = name;
        scene.Prototype.CopyOutsideScene().ReleaseChildren();
    }
}

/// <summary>A scene on its way; a routine can wait for it.</summary>
public sealed class SceneLoad
{
    readonly string name;
    readonly Task<Template?> reading;
    bool entered;

    internal SceneLoad(string name, Task<Template?> reading) => (this.name, this.reading) = (name, reading);

    /// <summary>Whether the scene stands. Asking enters it as soon as it has been read.</summary>
    public bool Done
    {
        get
        {
            if (entered || !reading.IsCompleted) return entered;
            entered = true;
            if (reading.Result is { } scene) Scenes.Enter(name, scene);
            return true;
        }
    }
}
