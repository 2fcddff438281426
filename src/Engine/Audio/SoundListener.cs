namespace Scamper.Engine;

/// <summary>Where the player hears from; it stands on the camera as a rule. Without one, distance makes nothing quieter.</summary>
public sealed class SoundListener : Component
{
    /// <summary>The listener that was enabled last.</summary>
    public static SoundListener? Current { get; private set; }

    protected internal override void OnEnabled() => Current = this;

    protected internal override void OnDisabled()
    {
        if (Current == this) Current = null;
    }

    [GameStart]
    internal static void Reset() => Current = null;
}
