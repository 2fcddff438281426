namespace Scamper.Game.Core.Dormant;

/// <summary>A component that makes itself when it is first asked for.</summary>
public abstract class ZeltoInstanceMono<T> : Component where T : ZeltoInstanceMono<T>, new()
{
    static T? m_instance;

    /// <summary>The component in the scene, or else a new one on an object of its own.</summary>
    public static T instance
    {
        get
        {
            if (m_instance.Alive()) return m_instance;
            var found = Scenes.FindComponent<T>() ?? new SceneObject(typeof(T).Name).Add<T>();
            found.BecomeInstance();
            return found;
        }
    }

    public void DestroyMono()
    {
        if (m_instance.Alive()) Owner.Destroy();
    }

    /// <summary>Once, when this component becomes the instance.</summary>
    protected virtual void OnInstance() { }

    /// <summary>The code that retires the component must call this; the engine does not call it.</summary>
    public virtual void OnDestroyMono() { }

    protected override void OnCreated() => BecomeInstance();

    void BecomeInstance()
    {
        if (m_instance.Alive()) return;
        m_instance = (T)this;
        OnInstance();
    }
}
