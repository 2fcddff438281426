namespace Scamper.Game.Core.Dormant;

/// <summary>A plain class that makes its one object when it is first asked for.</summary>
public abstract class ZeltoInstanceEasy<T> where T : ZeltoInstanceEasy<T>, new()
{
    static T? m_instance;

    public static T instance
    {
        get
        {
            if (m_instance is not null) return m_instance;
            m_instance = new();
            m_instance.OnInstance();
            return m_instance;
        }
    }

    protected virtual void OnInstance() { }
}
