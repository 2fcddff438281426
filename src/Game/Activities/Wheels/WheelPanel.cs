using Scamper.Game.Platform;
using Scamper.Game.UIKit;

namespace Scamper.Game.Activities;

/// <summary>Base of the two lucky wheels. Neither closes while its needle turns.</summary>
public abstract class WheelPanel(string panelName) : PrizePanel
{
    public PrizeWheel wheel = null!;
    public WheelNeedle needle = null!;
    public OddsPage probabilityPanel = null!;

    /// <summary>The picture of a sector's prize, and the parent of all ten.</summary>
    public Template sectorPrize = null!;
    public SceneObject sectors = null!;

    /// <summary>How far from the hub the prizes stand.</summary>
    public float prizeRadius = 208;

    protected override void OnCreated()
    {
        foreach (var (slot, prize) in wheel.prizes.Index())
        {
            var sector = sectorPrize.Copy(sectors);
            sector.LocalPosition = Maths.Euler(0, 0, slot * WheelNeedle.SectorAngle).Turn(Maths.Up) * prizeRadius;
            sector.Get<RewardItemUI>()!.init(prize.Goods.Id, prize.Goods.Count);
        }
    }

    /// <summary>Grants the prize of a slot, and shows it when the needle has stopped there.</summary>
    public void SpinTo(int slot)
    {
        RevealLater(Grant(wheel.prizes[slot]));
        needle.Spin(slot, Reveal);
    }

    public void OnClickShowProbabilityPanel() => probabilityPanel.Show(wheel.Chances());

    public void OnClickHideProbabilityPanel() => probabilityPanel.Hide();

    public void EndRotate() => needle.EndRotate();

    public void OnClose()
    {
        if (probabilityPanel.TryGoBack() || needle.IsTurning) return;
        Panels.Close(panelName);
        GameHelper.PlayClick();
    }

    /// <summary>Gives the player a prize, unseen.</summary>
    /// <returns>What announces it.</returns>
    protected abstract Action Grant(WheelPrize prize);

    protected static void RecordStart()
    {
        Panels.Record("幸运大转盘界面", "开始按钮");
        LogSender.SaveIntentPayInfo(PayReason.Buy, (int)ItemID.Coin, -1, -1, PayPos.商店界面, "");
    }
}
