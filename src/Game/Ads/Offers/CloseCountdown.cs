namespace Scamper.Game.Ads;

/// <summary>The bar that counts down until an offer may be closed. At its end it gives way to the close button, for as long as the panel exists.</summary>
public sealed class CloseCountdown : Component
{
    /// <summary>The countdown ends at one second, not at zero.</summary>
    const float End = 1;

    public float durationTime = 5;
    public Label countDownText = null!;
    public Slider countDownSlider = null!;

    SceneObject btnClose = null!;

    public bool IsOver => durationTime <= End;

    /// <param name="closeButton">Appears when the countdown is over.</param>
    public void StartCountDown(SceneObject closeButton)
    {
        btnClose = closeButton;
        if (!IsOver) countDownSlider.Max = durationTime - End;
        ShowTime();
    }

    protected override void OnUpdate()
    {
        durationTime = Math.Max(End, durationTime - Clock.Delta);
        ShowTime();
    }

    void ShowTime()
    {
        countDownText.Write($"00:0{(int)durationTime}");
        countDownSlider.Value = durationTime - End;
        Owner.Active = !IsOver;
        btnClose.Active = IsOver;
    }
}
