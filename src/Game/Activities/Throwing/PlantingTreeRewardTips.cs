namespace Scamper.Game.Activities;

/// <summary>The amount of a thrown reward, which rises from where the reward lay and fades.</summary>
public sealed class PlantingTreeRewardTips : Component
{
    public Widget plate = null!;
    public Label tipText = null!;
    public float offsetY = 100, duration = 1;

    public void Show(int num, Vector3 pos)
    {
        tipText.Text = "+" + num;
        Owner.MoveTo(pos + Maths.Up * offsetY, duration, pos);
        plate.FadeTo(0, duration).Ease(Ease.InQuad).Then(() => Owner.Destroy());
    }
}
