namespace Scamper.Engine;

/// <summary>A scene is a template under "scenes/" whose objects stand at the top of the tree.</summary>
public static partial class Scenes
{
    const string Folder = "scenes/";

    static readonly Queue<SceneLoad> Coming = new();

    /// <summary>The name of the scene that was loaded last.</summary>
    public static string Current { get; private set; } = "";

    /// <summary>Puts a scene in the place of the current one. Objects marked with <see cref="SceneObject.Survives"/> stay.
    /// The new ones are created in the order of the file, all of them before any is started.</summary>
    public static void Load(string name)
    {
        if (Content.Load<Template>(Folder + name) is { } scene) Enter(name, scene);
    }

    /// <summary>The same, with the reading done beside the game, which goes on meanwhile. The scene takes its place at the
    /// beginning of a frame.</summary>
    public static SceneLoad LoadBeside(string name)
    {
        var load = new SceneLoad(name, Task.Run(() => Content.Load<Template>(Folder + name)));
        Coming.Enqueue(load);
        return load;
    }

    /// <summary>Lets those scenes in that have been read.</summary>
    internal static void TakeIn()
    {
        while (Coming.TryPeek(out var next) && next.IsRead) Coming.Dequeue().Enter();
    }

    internal static void Enter(string name, Template scene)
    {
        foreach (var root in Roots.ToArray())
            if (!root.Survives) root.DestroyNow();
        Current = name;
        scene.Prototype.CopyOutsideScene().ReleaseChildren();
    }
}

/// <summary>A scene on its way.</summary>
public sealed class SceneLoad
{
    readonly string name;
    readonly Task<Template?> reading;

    internal SceneLoad(string name, Task<Template?> reading) => (this.name, this.reading) = (name, reading);

    /// <summary>Whether the scene stands, or is known to be missing. A routine can wait for it.</summary>
    public bool Done { get; private set; }

    internal bool IsRead => reading.IsCompleted;

    internal void Enter()
    {
        Done = true;
        if (reading.Result is { } scene) Scenes.Enter(name, scene);
    }
}
