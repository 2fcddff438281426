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

    internal ref bool IsOn(PropType type) =>
        ref type == PropType.Magnet ? ref isMagent
        : ref type == PropType.DoubleCoin ? ref isDoubleCoin
        : ref type == PropType.Shield ? ref isShield : ref isStartFly;

    internal ref float Duration(PropType type) =>
        ref type == PropType.Magnet ? ref m_MagnetTime
        : ref type == PropType.DoubleCoin ? ref m_DoubleTime
        : ref type == PropType.Shield ? ref m_ShieldTime : ref m_StartFlyTime;
}
