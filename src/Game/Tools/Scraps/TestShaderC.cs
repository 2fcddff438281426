namespace Scamper.Game.Tools;

/// <summary>Feeds two values to the shader of the first mesh on or below its object, in every frame.</summary>
public sealed class TestShaderC : Component
{
    public Vector4 offset;
    public float dis;

    Material? m;

    protected override void OnStarted() => m = Owner.GetBelow<MeshView>()?.OwnMaterial;

    protected override void OnUpdate()
    {
        m?.Set("_QOffset", offset);
        m?.Set("_Dist", dis);
    }
}
