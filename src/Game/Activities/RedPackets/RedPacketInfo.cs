using Scamper.Game.UIKit;

namespace Scamper.Game.Activities;

/// <summary>A reward that flies out of a red packet.</summary>
public sealed class RedPacketInfo : Component
{
    public Image imgIcon = null!;
    public Label textNum = null!;
    public SceneObject particle = null!;
    public float flightTime = 1;

    public void UpdateInfo(string sprite, string num, float x, float y, float z)
    {
        particle.Active = false;
        textNum.Text = "x" + num;
        ImageUtil.SetSprite(imgIcon, sprite);
        Owner.MoveTo(new(x, y, z), flightTime).Ease(Ease.OutBack).Then(OpenParticle);
    }

    public void OpenParticle() => particle.Active = true;
}
