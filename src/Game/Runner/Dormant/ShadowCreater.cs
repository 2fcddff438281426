namespace Scamper.Game.Runner.Dormant;

/// <summary>A projected shadow: a camera at the light draws the casters into a texture, and a projector lays that over the ground.</summary>
[Order(FrameOrder.AfterCamera)]
public sealed class ShadowCreater : Component
{
    const int TextureSize = 1024;

    public Camera MainCamera = null!, lightCamera = null!;
    public Projector proj = null!;

    RenderTexture shadowTexture = null!;

    protected override void OnStarted()
    {
        lightCamera.Target = shadowTexture = new(TextureSize, TextureSize);
        proj.Near = MainCamera.Near;
        proj.Far = MainCamera.Far;
        proj.FieldOfView = MainCamera.FieldOfView;
    }

    protected override void OnLateUpdate()
    {
        // Shaders know positions only relative to the eye.
        var matVP = lightCamera.ViewProjection(MainCamera.Owner.Position);
        proj.Material?.Set("ShadowMatrix", matVP);
        proj.Material?.Set("_ShadowTex", shadowTexture);
    }
}
