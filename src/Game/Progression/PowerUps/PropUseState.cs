using Scamper.Game.Bridge;

namespace Scamper.Game.Progression;

/// <summary>The power-ups of one run: which work now, how often each was used, and how long the next or current use lasts.</summary>
public sealed class PropUseState
{
    public bool isDoubleCoin, isMagent, isShield, isStartFly;

    /// <summary>Whether the shield that works now cost no item.</summary>
    public bool isFreeShield;

    public int m_DoubleCoinUseCount, m_MagnetUseCount, m_ShieldUseCount;
    public float m_StartFlyTime, m_MagnetTime, m_ShieldTime, m_DoubleTime;

    public void InitData()
    {
        isDoubleCoin = isMagent = isShield = isFreeShield = isStartFly = false;
        m_DoubleCoinUseCount = m_MagnetUseCount = m_ShieldUseCount = 0;
        m_StartFlyTime = PropManager.instance!.GetPropTime(PropType.StartFlyer);
        ResetPropTime();
    }

    public void ResetPropTime()
    {
        foreach (var type in PropManager.Stocked) ResetPropTime(type);
    }

    /// <summary>Gives a magnet, a double coin or a shield its full time, or a multiple of it. Other types are ignored.</summary>
    public void ResetPropTime(PropType type, float times = 1)
    {
        if (PropManager.Stocked.Contains(type)) Duration(type) = times * PropManager.instance!.GetPropTime(type);
    }

    internal ref bool IsOn(PropType type)
    {
        switch (type)
        {
            case PropType.Magnet: return ref isMagent;
            case PropType.DoubleCoin: return ref isDoubleCoin;
            case PropType.Shield: return ref isShield;
            case PropType.StartFlyer: return ref isStartFly;
            default: throw Untimed(type);
        }
    }

    internal ref float Duration(PropType type)
    {
        switch (type)
        {
            case PropType.Magnet: return ref m_MagnetTime;
            case PropType.DoubleCoin: return ref m_DoubleTime;
            case PropType.Shield: return ref m_ShieldTime;
            case PropType.StartFlyer: return ref m_StartFlyTime;
            default: throw Untimed(type);
        }
    }

    static ArgumentOutOfRangeException Untimed(PropType type) => new(nameof(type), type, "The power-up has no time");
}
