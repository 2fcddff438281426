namespace Scamper.Game.UIKit;

/// <summary>Where a preview puts a model, a picture or an effect.</summary>
public sealed class PosInfo
{
    public float size = 1;
    public Vector3 pos, rotate;

    public void ApplyTo(SceneObject target)
    {
        target.LocalPosition = pos;
        target.LocalAngles = rotate;
        target.LocalScale = new(size);
    }
}
