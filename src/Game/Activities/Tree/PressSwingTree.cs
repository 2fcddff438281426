namespace Scamper.Game.Activities;

/// <summary>The shake button. Its first press starts the harvest, and every press is one tap. The two handlers belong on a <see cref="PressArea"/>.</summary>
public sealed class PressSwingTree : Component
{
    public PlantingTreePanel panel = null!;

    bool isArmed, isCounted;

    public void Init()
    {
        isArmed = true;
        isCounted = false;
    }

    public void OnPointerDown()
    {
        if (isArmed) panel.SwingTreeAnimation();
        if (isCounted) return;
        isCounted = true;
        panel.OnClickSwingTree();
    }

    public void OnPointerUp() => isArmed = isCounted = false;
}
