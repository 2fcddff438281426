namespace Scamper.Game;

/// <summary>The loading screen, as far as the run asks for it.</summary>
public sealed class LoadingUI : Component
{
    public static LoadingUI? instance;

    /// <summary>The part of the bar that fills up.</summary>
    public Image? bar;

    protected override void OnCreated() => instance = this;

    /// <summary>From 0 to 1.</summary>
    public void SetProgressValue(float value)
    {
        if (bar.Alive()) bar.Fill = value;
    }

    /// <summary>Pictures are found when they are first shown: there is nothing to wait for.</summary>
    public void StartLoadImages(CallBack_Void callback) => callback();
}
