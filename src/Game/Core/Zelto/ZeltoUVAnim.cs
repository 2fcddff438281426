namespace Scamper.Game.Core;

/// <summary>Moves the picture over a surface. It changes the shared material, so everything that wears it moves along.</summary>
public sealed class ZeltoUVAnim : Component
{
    /// <summary>Widths and heights of the picture a second.</summary>
    [ZeltoInspectorLabel("偏移速度")]
    public Vector2 offsetSpeed = Vector2.One;

    [ZeltoInspectorLabel("最小偏移")]
    public Vector2 offsetMin = -Vector2.One;

    [ZeltoInspectorLabel("最大偏移")]
    public Vector2 offsetMax = Vector2.One;

    Material? material;
    Vector2 defOffset, currOffset;

    protected override void OnStarted()
    {
        material = Owner.Get<MeshView>()?.Material;
        if (material?.Picture is null)
        {
            material = null;
            Enabled = false;
            return;
        }
        defOffset = currOffset = material.Offset;
    }

    protected override void OnUpdate()
    {
        if (material is null) return;
        currOffset = new(Move(currOffset.X, offsetSpeed.X, offsetMin.X, offsetMax.X), Move(currOffset.Y, offsetSpeed.Y, offsetMin.Y, offsetMax.Y));
        material.Offset = currOffset;

        static float Move(float offset, float speed, float min, float max) => speed == 0 ? offset : GetOffset(offset + speed * Clock.Delta, min, max);
    }

    protected override void OnDestroyed()
    {
        if (material is not null) material.Offset = defOffset;
    }

    /// <summary>Wraps a texture offset that has left its range by one whole picture.</summary>
    public static float GetOffset(float offsetVal, float min, float max) => offsetVal > max ? offsetVal - 1 : offsetVal < min ? offsetVal + 1 : offsetVal;
}
