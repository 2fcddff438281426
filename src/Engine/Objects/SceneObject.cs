using System.Buffers;

namespace Scamper.Engine;

/// <summary>A thing in the scene: a name, a tag, a layer, a place in the tree, and components that make it do something.</summary>
public sealed partial class SceneObject : Living
{
    internal readonly List<Component> Parts = [];

    /// <summary>Whether a component here overrides the visibility callbacks.</summary>
    internal bool WatchesVisibility;

    bool active = true;

    /// <summary>A new object stands in the scene at once, and is active.</summary>
    public SceneObject(string name = "") : this(name, true) => Scenes.Roots.Add(this);

    SceneObject(string name, bool inScene)
    {
        Name = name;
        this.inScene = inScene;
        ActiveInTree = inScene;
    }

    public string Name { get; set; }
    public string Tag { get; set; } = "";

    /// <summary>The number of the layer, 0 to 31; <see cref="Layers"/> knows their names.</summary>
    public int Layer { get; set; }

    /// <summary>Set on an object at the top of the scene: it stays when another scene is loaded.</summary>
    public bool Survives { get; set; }

    public IReadOnlyList<Component> Components => Parts;

    /// <summary>The object's own switch. Below a switched-off parent it stays as it is but has no effect.</summary>
    public bool Active
    {
        get => active;
        set
        {
            if (Gone || active == value) return;
            active = value;
            // Templates are built on loader threads: an object outside the scene must not touch the scene.
            if (ActiveInTree != ShouldBeActive) Lifecycle.Refresh(this);
        }
    }

    /// <summary>Whether this object and all above it are switched on.</summary>
    public bool ActiveInTree { get; internal set; }

    internal bool ShouldBeActive => active && (parent?.ActiveInTree ?? inScene);

    public void SetLayerBelow(int layer)
    {
        Layer = layer;
        foreach (var child in children) child.SetLayerBelow(layer);
    }

    /// <summary>Adds a component; its created and enabled callbacks run before the call returns.</summary>
    public T Add<T>() where T : Component, new() => (T)Attach(new T());

    public Component Add(Type type) => Attach((Component)Activator.CreateInstance(type)!);

    /// <summary>Adds a component by its class name; none, and a log line, where no class bears that name.</summary>
    public Component? Add(string typeName)
    {
        if (ComponentTypes.Find(typeName) is { } type) return Add(type);
        EngineLog.Error($"{this}: no component class is called \"{typeName}\"");
        return null;
    }

    Component Attach(Component component)
    {
        component.Join(this);
        component.Refresh();
        return component;
    }

    /// <summary>The first component of a class, or none.</summary>
    public T? Get<T>() where T : class
    {
        foreach (var part in Parts)
            if (part is T found) return found;
        return null;
    }

    public T GetOrAdd<T>() where T : Component, new() => Get<T>() ?? Add<T>();

    /// <summary>The first component of a class on this object or below it, parents first.</summary>
    public T? GetBelow<T>(bool inactiveToo = false) where T : class
    {
        if (!inactiveToo && !ActiveInTree) return null;
        if (Get<T>() is { } own) return own;
        foreach (var child in children)
            if (child.GetBelow<T>(inactiveToo) is { } found) return found;
        return null;
    }

    /// <summary>The first component of a class on this object or above it.</summary>
    public T? GetAbove<T>() where T : class
    {
        for (var at = this; at is not null; at = at.parent)
            if (at.Get<T>() is { } found) return found;
        return null;
    }

    /// <summary>All components of a class on this object and below it, parents first.</summary>
    public List<T> GetAllBelow<T>(bool inactiveToo = false) where T : class
    {
        var found = new List<T>();
        GetAllBelow(found, inactiveToo);
        return found;
    }

    /// <summary>As the other form, into a list that the caller keeps.</summary>
    public void GetAllBelow<T>(List<T> found, bool inactiveToo = false) where T : class
    {
        if (!inactiveToo && !ActiveInTree) return;
        foreach (var part in Parts)
            if (part is T match) found.Add(match);
        foreach (var child in children) child.GetAllBelow(found, inactiveToo);
    }

    /// <summary>Calls every present component that is still alive at its turn; callbacks may add and remove others. An exception does not stop the
    /// rest.</summary>
    internal void Tell<T>(T news, Action<Component, T> callback)
    {
        var count = Parts.Count;
        var listeners = ArrayPool<Component>.Shared.Rent(count);
        Parts.CopyTo(listeners);
        foreach (var listener in listeners.AsSpan(0, count))
            try
            {
                if (listener.Alive()) callback(listener, news);
            }
            catch (Exception failure)
            {
                EngineLog.Failure(listener, failure);
            }
        ArrayPool<Component>.Shared.Return(listeners, clearArray: true);
    }

    /// <summary>Switches the object off inside the call, and destroys it at the end of the frame.</summary>
    public void HideAndDestroy()
    {
        Active = false;
        Destroy();
    }

    public override void DestroyNow() => Lifecycle.Destroy(this);

    public override string ToString() => parent is null ? Name : $"{parent}/{Name}";
}
