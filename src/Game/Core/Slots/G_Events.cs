/*
 * Defines game events, each of which hands its name to the GameEvent base.
 */
namespace Scamper.Game.Core;

// Dispatched when the slot of that name is written; listeners read the slot.
public sealed class G_GameStatusEvent() : GameEvent("G_GameStatusEvent");
public sealed class G_HealthEvent() : GameEvent("G_HealthEvent");
public sealed class G_CollectionCoinEvent() : GameEvent("G_CollectionCoinEvent");
public sealed class G_KillNpcEvent() : GameEvent("G_KillNpcEvent");
public sealed class G_TaskProgressChangeEvent() : GameEvent("G_TaskProgressChangeEvent");
/// <summary>
/// The name lacks the "G_" of the class, so listeners must use this exact text.
/// </summary>
public sealed class G_TimeRemainChangeEvent() : GameEvent("TimeRemainChangeEvent");

public sealed class G_ConsumeEvent(int itemId) : GameEvent(Tag)
{
    public const string Tag = "G_ConsumeEvent";

    public readonly int itemId = itemId;
}

/// <summary>A run begins.</summary>
public sealed class G_StartGameEvent() : GameEvent(EVT_TAG)
{
    public const string EVT_TAG = "G_StartGameEvent";

    /// <summary>
    /// ResetInGame sets this on one reused instance before each dispatch, so copy the level rather
    /// than keep the event.
    /// </summary>
    public int curLevelId = -999;
}
