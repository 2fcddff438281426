namespace Scamper.Game.App.Dormant;

/// <summary>Shrinks some objects while a finger rests on this one. Its two handlers belong on a <see cref="PressArea"/>.</summary>
public sealed class ButtonAnim : Component
{
    public List<SceneObject> m_ScaleObjs = [];
    public float m_PressScale = 0.8f, m_PressScaleTime = 0.2f;

    public void OnPointerDown() => ScaleAll(m_PressScale);

    public void OnPointerUp() => ScaleAll(1);

    void ScaleAll(float scale)
    {
        foreach (var target in m_ScaleObjs) target.ScaleTo(scale, m_PressScaleTime);
    }
}
