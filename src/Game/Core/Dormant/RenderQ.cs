namespace Scamper.Game.Core.Dormant;

/// <summary>Applies a render queue to its object's material, also when an animation changes the number.</summary>
public class RenderQ : Component
{
    public int renderQueue = 3100;

    /// <summary>The number that was applied last.</summary>
    public int PrerenderQueue;

    protected virtual Material? Target => Owner.Get<MeshView>()?.OwnMaterial;

    protected override void OnCreated() => Apply();

    protected override void OnUpdate()
    {
        if (renderQueue != PrerenderQueue) Apply();
    }

    void Apply()
    {
        PrerenderQueue = renderQueue;
        if (Target is { } material) material.Queue = renderQueue;
    }
}
