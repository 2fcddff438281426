using Scamper.Game.Platform;
using Scamper.Game.UIKit;

namespace Scamper.Game.Progression;

/// <summary>A row whose levels each have a price row of their own.</summary>
public abstract class PricedByLevel : Upgradable
{
    /// <summary>Price rows joined by ",". Entry L is the price of leaving level L, so entry 0 is never charged.</summary>
    public string upgradePayId = "";

    public IReadOnlyList<int> m_UpgradePayIdList { get; private set; } = [];

    public override void Init() => m_UpgradePayIdList = NumberText.Fields(upgradePayId, fallback: -1, ',');

    /// <summary>The last entry serves all higher levels; -1 where the row lists none.</summary>
    public override int getPayConfigIDUpgradeByLevel(int level) =>
        m_UpgradePayIdList.Count == 0 ? -1 : m_UpgradePayIdList[Math.Clamp(level, 0, m_UpgradePayIdList.Count - 1)];

    /// <summary>Buys the thing for coins or diamonds.</summary>
    public void Buy() => LocalPrice.Buy(this, unlockPayconfigId, DealReason.Unlock, 1);

    /// <summary>Buys the next level for coins or diamonds.</summary>
    public virtual void BuyLevel()
    {
        if (!IsAtMaxLevel) LocalPrice.Buy(this, getPayConfigIDUpgradeByLevel(Level), DealReason.Upgrade, Level + 1);
    }

    protected void ShowUnlockTip() => Panels.Tip("恭喜您解锁 " + Iitem.name);
}
