namespace Scamper.Game.Progression;

/// <summary>The power-ups that the player can use during a run.</summary>
public sealed class PropManager : Component
{
    public static PropManager? instance;

    public PropUseState m_PropUseState = new();

    protected override void OnCreated() => instance = this;
}

/// <summary>Which power-ups work now.</summary>
public sealed class PropUseState
{
    public bool isDoubleCoin, isMagent;
}
