namespace Scamper.Engine;

public sealed partial class SceneObject
{
    readonly List<SceneObject> children = [];
    SceneObject? parent;

    // Templates and copies in the making stand outside the scene: nothing in them runs.
    bool inScene;

    public IReadOnlyList<SceneObject> Children => children;

    public SceneObject? Parent
    {
        get => parent;
        set => SetParent(value);
    }

    public SceneObject Root => parent?.Root ?? this;

    /// <summary>The place among the parent's children; what stands later is painted later.</summary>
    public int SiblingIndex
    {
        get => Siblings.IndexOf(this);
        set
        {
            var siblings = Siblings;
            siblings.Remove(this);
            siblings.Insert(Math.Clamp(value, 0, siblings.Count), this);
        }
    }

    List<SceneObject> Siblings => parent?.children ?? Scenes.Roots;

    /// <summary>Hangs the object below another, or at the top of the scene, keeping its pose in the world or the one below its parent.</summary>
    public void SetParent(SceneObject? target, bool keepWorldPose = true)
    {
        if (target == parent || Gone) return;
        for (var above = target; above is not null; above = above.parent)
            if (above == this) throw new InvalidOperationException($"{this} cannot hang below itself");

        var (position, rotation, scale) = (Position, Rotation, Scale);
        Leave();
        parent = target;
        Siblings.Add(this);
        if (target is null) inScene = true;
        if (keepWorldPose)
        {
            Position = position;
            Rotation = rotation;
            var above = target?.Scale ?? Vector3.One;
            LocalScale = new(Ratio(scale.X, above.X), Ratio(scale.Y, above.Y), Ratio(scale.Z, above.Z));
        }
        MarkMoved();
        Lifecycle.Refresh(this);

        static float Ratio(float own, float above) => above == 0 ? own : own / above;
    }

    /// <summary>Creates an empty child with this object's pose.</summary>
    public SceneObject AddChild(string name)
    {
        var child = new SceneObject(name);
        child.SetParent(this, keepWorldPose: false);
        return child;
    }

    /// <summary>Destroys all children at once, the first one first.</summary>
    public void DestroyChildren()
    {
        foreach (var child in children.ToArray()) child.DestroyNow();
    }

    internal void Leave()
    {
        Siblings.Remove(this);
        parent = null;
    }

    /// <summary>The nearest object of that name below this one, inactive ones included.</summary>
    public SceneObject? FindBelow(string name)
    {
        for (var depth = 1; ; depth++)
        {
            var (found, deeper) = FindAt(depth, name);
            if (found is not null || !deeper) return found;
        }
    }

    (SceneObject? Found, bool Deeper) FindAt(int depth, string name)
    {
        var deeper = false;
        foreach (var child in children)
        {
            if (depth == 1)
            {
                if (child.Name == name) return (child, false);
                deeper |= child.children.Count > 0;
                continue;
            }
            var (found, more) = child.FindAt(depth - 1, name);
            if (found is not null) return (found, false);
            deeper |= more;
        }
        return (null, deeper);
    }

    /// <summary>Follows a path of names such as "model/track1", inactive objects included.</summary>
    public SceneObject? FindPath(string path)
    {
        var at = this;
        foreach (var name in path.Split('/'))
        {
            at = at.children.Find(child => child.Name == name);
            if (at is null) return null;
        }
        return at;
    }

    /// <summary>Makes an object that stays outside the scene, without callbacks, until <see cref="EnterScene"/>.</summary>
    internal static SceneObject OutsideScene(string name) => new(name, false);

    internal void EnterScene(SceneObject? below)
    {
        StandBelow(below);
        Lifecycle.Refresh(this);
    }

    /// <summary>Puts the objects below this one at the top of the scene. All stand there before anything in them runs.</summary>
    internal void ReleaseChildren()
    {
        SceneObject[] released = [.. children];
        children.Clear();
        foreach (var child in released) child.StandBelow(null);
        Lifecycle.Refresh(released);
    }

    void StandBelow(SceneObject? above)
    {
        inScene = true;
        parent = above;
        Siblings.Add(this);
        MarkMoved();
    }

    internal void AddOutsideScene(SceneObject child)
    {
        child.parent = this;
        children.Add(child);
    }
}
