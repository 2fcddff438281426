namespace Scamper.Game.Activities;

/// <summary>Shows the energy in the tree's pot.</summary>
public sealed class EnergyGauge : Component
{
    public PlantedTree tree = null!;
    public Slider energySlider = null!;
    public Label energePotText = null!;
    public float fillTime = 1;

    public void ShowPot() => ShowShare(tree.Pot / tree.potSize);

    public void FillUpToPot()
    {
        var before = energySlider.Value;
        ShowPot();
        energySlider.ValueTo(tree.Pot, fillTime, before);
    }

    public void ShowShare(float share)
    {
        energySlider.StopTweens();
        energySlider.Max = tree.potSize;
        energySlider.Value = share * tree.potSize;
        energePotText.Write($"{energySlider.Value:F0}/{tree.potSize}");
    }
}
