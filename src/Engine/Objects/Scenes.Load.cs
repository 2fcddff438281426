namespace Scamper.Engine;

/// <summary>A scene is a template under "scenes/" whose objects stand at the top of the tree.</summary>
public static partial class Scenes
{
    const string Folder = "scenes/";

    static readonly Queue<SceneLoad> Coming = new();

    /// <summary>The name of the scene that was loaded last.</summary>
    public static string Current { get; private set; } = "";

    /// <summary>Puts a scene in the place of the current one. Objects marked with <see cref="SceneObject.Survives"/> stay.
    /// The new ones are created in the order of the file, all of them before any is started.
    /// A scene that cannot be read ends the program.</summary>
    public static void Load(string name) => Enter(name, Content.Load<Template>(Folder + name));

    /// <summary>Loads a scene asynchronously. It replaces the current one at the beginning of a frame.</summary>
    public static SceneLoad LoadBeside(string name)
    {
        var load = new SceneLoad(name, Task.Run(() => Content.Load<Template>(Folder + name)));
        Coming.Enqueue(load);
        return load;
    }

    /// <summary>Enters the scenes whose reading has finished.</summary>
    internal static void TakeIn()
    {
        while (Coming.TryPeek(out var next) && next.IsRead) Coming.Dequeue().Enter();
    }

    /// <summary>Waits for the scenes that are being read, so that the frame in which they come does not depend on the machine.</summary>
    internal static void FinishReading()
    {
        foreach (var load in Coming) load.FinishReading();
    }

    internal static void Enter(string name, Template? scene)
    {
        if (scene is null)
        {
            Application.Quit(1);
            return;
        }
        foreach (var root in Roots.ToArray())
            if (!root.Survives) root.DestroyNow();
        Current = name;
        scene.Prototype.CopyOutsideScene().ReleaseChildren();
    }
}

/// <summary>An asynchronous scene load.</summary>
public sealed class SceneLoad
{
    readonly string name;
    readonly Task<Template?> reading;

    internal SceneLoad(string name, Task<Template?> reading) => (this.name, this.reading) = (name, reading);

    /// <summary>Whether the scene stands, or is known to be missing. A routine can wait for it.</summary>
    public bool Done { get; private set; }

    internal bool IsRead => reading.IsCompleted;

    internal void FinishReading() => reading.Wait();

    internal void Enter()
    {
        Done = true;
        Scenes.Enter(name, reading.Result);
    }
}
