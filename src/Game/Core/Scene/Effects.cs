namespace Scamper.Game.Core;

static class Effects
{
    /// <summary>Shows an effect from its start, also when it is still playing.</summary>
    public static void Replay(this SceneObject effect)
    {
        effect.Active = false;
        effect.Active = true;
    }
}
