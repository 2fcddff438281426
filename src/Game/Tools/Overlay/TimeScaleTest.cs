namespace Scamper.Game.Tools;

/// <summary>Buttons for developers that change the game's speed and switch the fog.</summary>
public sealed class TimeScaleTest : Component
{
    public Label fogLabel = null!;

    public void SetTimeScale(float scale) => Clock.Scale = scale;

    public void ToggleFog() => Atmosphere.Current.Fog = !Atmosphere.Current.Fog;

    protected override void OnUpdate() => fogLabel.Text = Atmosphere.Current.Fog ? "关闭雾效" : "开启雾效";
}
