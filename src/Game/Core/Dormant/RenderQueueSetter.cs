namespace Scamper.Game.Core.Dormant;

/// <summary>Does as <see cref="RenderQ"/>, and for skeletal figures on the material that all their parts share.</summary>
public sealed class RenderQueueSetter : RenderQ
{
    public bool isSkeletalRenderer;

    protected override Material? Target => isSkeletalRenderer ? Owner.Get<MeshView>()?.Material : base.Target;
}
