namespace Scamper.Engine;

/// <summary>The objects that stand in the scene, and how to find them.</summary>
public static partial class Scenes
{
    internal static readonly List<SceneObject> Roots = [];

    // The queue of the breadth-first search by name.
    static readonly Queue<SceneObject> Search = new();

    /// <summary>The first active object of that exact name, nearest to the top. "A/B" asks for a B directly below an A.</summary>
    public static SceneObject? Find(string name)
    {
        var (first, path) = name.IndexOf('/') is > 0 and var slash ? (name[..slash], name[(slash + 1)..]) : (name, null);
        Search.Clear();
        foreach (var root in Roots)
            if (root.ActiveInTree) Search.Enqueue(root);
        while (Search.TryDequeue(out var at))
        {
            if (at.Name == first && (path is null ? at : at.FindPath(path)) is { ActiveInTree: true } found) return found;
            foreach (var child in at.Children)
                if (child.ActiveInTree) Search.Enqueue(child);
        }
        return null;
    }

    /// <summary>The first active component of a class.</summary>
    public static T? FindComponent<T>() where T : Component
    {
        foreach (var root in Roots)
            if (root.GetBelow<T>() is { } found) return found;
        return null;
    }

    /// <summary>All components of a class.</summary>
    public static List<T> FindAll<T>(bool inactiveToo = false) where T : Component
    {
        var found = new List<T>();
        foreach (var root in Roots) root.GetAllBelow(found, inactiveToo);
        return found;
    }

    [GameStart]
    internal static void Clear()
    {
        Roots.Clear();
        Coming.Clear();
        Current = "";
    }
}
