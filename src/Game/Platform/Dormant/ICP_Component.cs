namespace Scamper.Game.Platform.Dormant;

/// <summary>Shows the game's publication record number, if it has one, and opens the filing page on a click.</summary>
public sealed class ICP_Component : Component
{
    public Label icpLabel = null!;

    public void OnClickICP()
    {
        Log.d("点击备案号");
        LCommonAPI.OpenBeianWebPage(static () => Log.d("页面关闭"));
    }

    protected override void OnStarted()
    {
        icpLabel.Text = LCommonAPI.GetGameLicense();
        Log.d("icpNumber: " + icpLabel.Text);
        Owner.Active = icpLabel.Text.Length > 0;
    }
}
