using static Scamper.Game.Core.G_DataType;

namespace Scamper.Game.Core;

/// <summary>The slots that are reset for each run.</summary>
public static partial class GameDataManager
{
    /// <summary>Says that a run has no level: roads without end don't need one.</summary>
    internal const int NoLevel = -9999;

    const string LevelModeKey = "is_user_has_enter_level_mode";

    static readonly Dictionary<int, Item> costItems = [];
    static readonly G_StartGameEvent mStartGameEvent = new();

    /// <summary>Whether a run is in progress.</summary>
    public static bool CurrentGaming
    {
        get => getVali(Count) == 1;
        set
        {
            Log.d("CurrentGaming : " + value);
            setVal(Count, value ? 1 : 0);
        }
    }

    /// <summary>Whether the player has ever played a level. There is no way back: any value that is written sets it.</summary>
    public static bool HasEnterLevelMode
    {
        get => PlayerUtils.GetInt(LevelModeKey, 0) == 1;
        set => PlayerUtils.Save(LevelModeKey, 1);
    }

    /// <summary>Begins a run that keeps what the player has chosen.</summary>
    public static void ResetInGame()
    {
        Log.d("ResetInGame");
        Reset(D_Reset_At_Game_Start_Begine, D_Reset_At_Game_Start_End - 1);
        mStartGameEvent.curLevelId = getVali(Game_Level);
        GameEventDispatcher.dispatcherEvent(G_StartGameEvent.EVT_TAG, mStartGameEvent);
        if (mStartGameEvent.curLevelId >= 0) HasEnterLevelMode = true;
        CurrentGaming = true;
    }

    /// <summary>Begins a run with everything chosen anew.</summary>
    public static void StartGame(int roleId, int weaponId, int levelId, int maxHealth)
    {
        Reset();
        setVal(Role_Id, roleId);
        setVal(Weapon_Id, weaponId);
        setVal(Game_Level, levelId);
        setVal(Health_Max, maxHealth);
        setVal(Health, maxHealth);
    }

    public static void Reset() => Reset(Var_Start, Var_End);

    static void Reset(G_DataType first, G_DataType last)
    {
        for (var slot = first; slot <= last; slot++) resetVal(slot);
        costItems.Clear();
        DynamicData.Clear();
    }

    /// <summary>Notes that the run has used up some of an item.</summary>
    public static void addCostItem(int itemId, int nums)
    {
        if (!costItems.TryGetValue(itemId, out var item))
            costItems[itemId] = item = ItemManager.instance?.CloneItem(itemId, 0, 0) ?? new Item(itemId) { Level = 0, Count = 0 };
        item.Count += nums;
    }

    public static Dictionary<int, Item> getCostItems() => costItems;
}
