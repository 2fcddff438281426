using static Scamper.Game.Core.G_DataType;

namespace Scamper.Game.Core;

/// <summary>The blackboard that all parts of the game share: typed slots that live as long as the program. It sets itself up at first use.</summary>
public static partial class GameDataManager
{
    static G_DataInfo? mData;
    static readonly Dictionary<G_DataType, GameEvent> events = new()
    {
        [Game_Status] = new G_GameStatusEvent(),
        [Last_Consume_Prop] = new G_ConsumeEvent(0),
        [Health] = new G_HealthEvent(),
        [Coin_Collection] = new G_CollectionCoinEvent(),
        [Kill_NPC] = new G_KillNpcEvent(),
        [Task_Progress] = new G_TaskProgressChangeEvent(),
        [Game_Time_Remain] = new G_TimeRemainChangeEvent(),
    };

    public static void Initialize()
    {
        if (mData is not null) return;
        mData = new();
        setVal(Activity_ID, getActivityId());
        foreach (var slot in (ReadOnlySpan<G_DataType>)[Weapon_Id, Pet_ID, Rider_ID, Snow_Board_Index]) setVal(slot, -1);
        setVal(Game_Level, NoLevel);
        CurrentGaming = false;
    }

    public static G_Data getData(G_DataType slot)
    {
        if (mData is null) Initialize();
        return mData!.data[(int)slot];
    }

    public static bool hasEvent(G_DataType slot) => events.ContainsKey(slot);

    public static void resetVal(G_DataType slot) => getData(slot).Reset();

    public static void setVal(G_DataType slot, int val)
    {
        getData(slot).setVal(val);
        Announce(slot);
        if (slot == Game_Level) PlayerUtils.Save("last_game_level__", val);
    }

    public static void setVal(G_DataType slot, float val)
    {
        getData(slot).setVal(val);
        Announce(slot);
    }

    public static void setVal(G_DataType slot, string val)
    {
        getData(slot).setVal(val);
        Announce(slot);
    }

    public static void addVal(G_DataType slot, int val)
    {
        getData(slot).addVal(val);
        Announce(slot);
    }

    public static void addVal(G_DataType slot, float val)
    {
        getData(slot).addVal(val);
        Announce(slot);
    }

    /// <param name="tryParse">Whether a value that was last written as another kind is converted.</param>
    public static int getVali(G_DataType slot, bool tryParse = false) => getData(slot).getVali(tryParse);

    public static float getValf(G_DataType slot, bool tryParse = false) => getData(slot).getValf(tryParse);

    public static string getValstr(G_DataType slot, bool tryParse = false) => getData(slot).getValstr(tryParse);

    /// <summary>Announces a slot that has been written. The distance and the score of a run also raise the highest ones.</summary>
    static void Announce(G_DataType slot)
    {
        if (events.TryGetValue(slot, out var evt)) GameEventDispatcher.dispatcherEvent(null, evt);
        if (slot is not (Distance_Game or Score_Game)) return;
        var best = slot == Distance_Game ? Distance_Highest : Score_Highest;
        G_Data now = getData(slot), highest = getData(best);
        if (now.getValueType() == G_ValueType.Int && highest.Ival < now.Ival) setVal(best, now.Ival);
        if (now.getValueType() == G_ValueType.Float && highest.Fval < now.Fval) setVal(best, now.Fval);
    }

    [GameStart]
    internal static void Forget()
    {
        mData = null;
        costItems.Clear();
    }
}

/// <summary>All slots, each at the place that its <see cref="G_DataType"/> gives.</summary>
public sealed class G_DataInfo
{
    public readonly G_Data[] data = [.. Enumerable.Range(0, (int)Count + 1).Select(_ => new G_Data())];
}
