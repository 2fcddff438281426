namespace Scamper.Game.UIKit;

/// <summary>Gives its object another scale and position on a tablet.</summary>
public sealed class PictureRectTransformAdaptive : Component
{
    public Vector3 m_IpadSize = Vector3.One, m_IpadPos;

    public void Adapt(Vector2 screen)
    {
        if (ScreenShape.IsTablet(screen.Y / screen.X))
        {
            Owner.LocalScale = m_IpadSize;
            Owner.LocalPosition = m_IpadPos;
        }
    }

    protected override void OnCreated() => Adapt(Canvas.ScreenSize);
}
