namespace Scamper.Game.Progression;

/// <summary>How much honey or how many apples a pet has had, of what it needs.</summary>
public sealed class MealBar : Component
{
    public Slider slider = null!;
    public Label text = null!;

    public void Show((int Fed, int Need) meals)
    {
        slider.StopTweens();
        slider.Value = WriteCount(meals);
    }

    /// <summary>Writes the count only, and returns the share to which the bar has to move.</summary>
    public float WriteCount((int Fed, int Need) meals)
    {
        text.Text = $"{meals.Fed}/{meals.Need}";
        return Math.Min(1, (float)meals.Fed / meals.Need);
    }
}
