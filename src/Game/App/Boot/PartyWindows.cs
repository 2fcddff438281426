using Scamper.Game.Activities;

namespace Scamper.Game.App;

/// <summary>The dates between which the seasonal parties are open.</summary>
public sealed class PartyWindows : Component
{
    const string WinterOpenedKey = "isFirstOpenWinterParty", NewYearOpenedKey = "isFirstOpenNewYearParty";

    public List<Window> winter = [], newYear = [];

    /// <summary>Both bounds are midnights: a window ends at the first instant of its last date.</summary>
    public sealed class Window
    {
        public DateTime from, to;
    }

    /// <summary>The party that is open or was open last.</summary>
    public static (bool Winter, bool NewYear) Latest => (Settings.GetInt(WinterOpenedKey) != 0, Settings.GetInt(NewYearOpenedKey) != 0);

    /// <summary>Says which parties are open, and clears what the last party left when another kind begins.</summary>
    public (bool Winter, bool NewYear) Open(DateTime now)
    {
        var isWinter = winter.Exists(Holds);
        var isNewYear = newYear.Exists(Holds);
        if ((isWinter || isNewYear) && Settings.GetInt(isNewYear ? NewYearOpenedKey : WinterOpenedKey) == 0)
        {
            DeletePartyData();
            Settings.SetInt(WinterOpenedKey, isNewYear ? 0 : 1);
            Settings.SetInt(NewYearOpenedKey, isNewYear ? 1 : 0);
            WinterPartyUI.SetDeleteRecord();
        }
        return (isWinter, isNewYear);

        bool Holds(Window window) => IsInDate(now, window.from, window.to);
    }

    public static bool IsInDate(DateTime now, DateTime from, DateTime to)
    {
        var isInside = from <= now && now <= to;
        Log.d("isindate" + isInside);
        return isInside;
    }

    public static void DeletePartyData() => ItemManager.instance!.AddItem(ItemID.SnowMan, -ItemManager.CountOf(ItemID.SnowMan));
}
