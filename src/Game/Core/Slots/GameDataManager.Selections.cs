using static Scamper.Game.Core.G_DataType;

namespace Scamper.Game.Core;

/// <summary>What the player has chosen. A slot may hold either an item id or its place in the range of such items;
/// these answer with the one that is asked for, and -1 for none.</summary>
public static partial class GameDataManager
{
    public static int getCurrentRoleIndex() => IndexOf(getVali(Role_Id), ItemID.Role1);

    public static int getCurrentRoleId() => IdOf(getVali(Role_Id), ItemID.Role1);

    public static int getCurrentPetIndex() => IndexOf(getVali(Pet_ID), ItemID.Pet1);

    public static int getCurrentPetId() => IdOrNone(getVali(Pet_ID), ItemID.Pet1);

    public static int getCurrentRiderIndex() => Math.Max(-1, IndexOf(getVali(Rider_ID), ItemID.Rider_Start));

    public static int getCurrentRiderId() => IdOrNone(getVali(Rider_ID), ItemID.Rider_Start);

    public static int getCurrentSnowboardIndex() => Math.Max(-1, IndexOf(getVali(Snow_Board_Index), ItemID.Snow_Board));

    public static int getCurrentSnowboardId() => IdOrNone(getVali(Snow_Board_Index), ItemID.Snow_Board);

    public static GameChannel getCurrentChannel() => (GameChannel)getVali(GAME_CHANNEL);

    public static void setCurrentChannel(GameChannel channel) => setVal(GAME_CHANNEL, (int)channel);

    public static int GetCurrentGameMode() => getVali(Game_Mode);

    public static void SetGameMode(int mode) => setVal(Game_Mode, mode);

    /// <summary>The festival that today belongs to, as an <see cref="ActivityIdD"/>.</summary>
    public static int getActivityId() => (Clock.Now.Month, Clock.Now.Day) switch
    {
        (10, > 30) or (11, < 7) => ActivityIdD.Activity_Wanshengji,
        (12, >= 19) => ActivityIdD.Activity_Christmas,
        _ => ActivityIdD.Normal,
    };

    static int IndexOf(int value, ItemID start) => value >= (int)start ? value - (int)start : value;

    static int IdOf(int value, ItemID start) => value < (int)start ? value + (int)start : value;

    static int IdOrNone(int value, ItemID start) => value < 0 ? -1 : IdOf(value, start);
}
