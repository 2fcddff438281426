namespace Scamper.Game.UIKit;

/// <summary>Gives a picture one scale and position on a tablet and another on a phone. It does nothing on Android.</summary>
public sealed class IosImageSizeSet : Component
{
    public SceneObject rectImage = null!;
    public Vector3 m_IPadScale = Vector3.One, m_IPadPos, m_NormalScale = Vector3.One, m_NormalPos;
    public bool Is_SetPos = true, Is_Horizontal;

    /// <summary>Applies the rule at each enabling rather than once at the start.</summary>
    public bool Is_OnEnable = true;

    public void SetSizeHorizontal(Vector2 screen) => Apply(screen.X / screen.Y);

    public void SetSizeVertical(Vector2 screen) => Apply(screen.Y / screen.X);

    protected override void OnEnabled()
    {
        if (Is_OnEnable) Adapt();
    }

    protected override void OnStarted()
    {
        if (!Is_OnEnable) Adapt();
    }

    void Adapt()
    {
        if (Device.Platform == DevicePlatform.Android) return;
        if (Is_Horizontal) SetSizeHorizontal(Canvas.ScreenSize);
        else SetSizeVertical(Canvas.ScreenSize);
    }

    void Apply(float ratio)
    {
        var isTablet = ScreenShape.IsTablet(ratio);
        rectImage.LocalScale = isTablet ? m_IPadScale : m_NormalScale;
        if (Is_SetPos) rectImage.LocalPosition = isTablet ? m_IPadPos : m_NormalPos;
    }
}
