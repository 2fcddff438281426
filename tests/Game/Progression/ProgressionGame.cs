using Scamper.Game;
using Scamper.Game.Progression;
using Scamper.Phone;
using Scamper.Studio.Playing;
using static Scamper.Tests.AppGame;

namespace Scamper.Tests;

/// <summary>The meta-game for the tests of roles, pets and rewards: with its managers only, or whole and in the hub.</summary>
public abstract class ProgressionGame : IDisposable
{
    protected TestGame Game { get; private set; } = null!;
    protected Round Round { get; private set; } = null!;

    protected static ItemManager Items => ItemManager.instance!;
    protected static RoleManager Roles => RoleManager.instance!;
    protected static PetManager Pets => PetManager.instance!;
    protected static AchievementManager Achievements => AchievementManager.instance!;

    public void Dispose()
    {
        Game?.Dispose();
        GC.SuppressFinalize(this);
    }

    protected static void Own(int id, int level = 1)
    {
        SetCount((ItemID)id, 1);
        Items.UpgradeItemTo(id, level);
    }

    /// <summary>Replaces a table as an update does: at once, and for every later start.</summary>
    protected static void ChangeTable<TRow>(string name, Action<List<TRow>> change)
    {
        var rows = new List<TRow>();
        FileUtil.loadConfig(name, ref rows);
        change(rows);
        FileUtil.writeConfigToFile(name, rows, false);
        FileUtil.ReloadConfig(name);
    }

    protected void Boot(string phone = "default") => Boot(PhoneFiles.Packaged.Load(phone));

    protected void Boot(PhoneProfile phone, bool loadsGame = false)
    {
        Game = TestGame.On(phone);
        StartApp(loadsGame);
        EmptyPockets();
    }

    protected void BootToHub(string phone = "default")
    {
        Game = TestGame.On(phone);
        StartApp(true);
        Round.ToMenu().ToHub();
        EmptyPockets();
    }

    protected void Restart(bool loadsGame = false)
    {
        Game.Step();
        Game.Restart();
        StartApp(loadsGame);
    }

    protected void RestartTomorrow() => RestartOn(1);

    /// <param name="day">The days since the first start.</param>
    protected void RestartOn(int day)
    {
        Game.Step();
        Game.Restart(Game.Phone.Profile, day);
        StartApp(false);
    }

    /// <summary>Confirms the payment that is open on the phone, whose answer then takes some seconds.</summary>
    protected void PayLate(float seconds)
    {
        Game.Answer(new() { Delay = seconds });
        Round.WaitFor("the payment", () => Game.Page is not null);
        Game.ConfirmPage();
    }

    /// <summary>Takes away what a new profile starts with.</summary>
    static void EmptyPockets()
    {
        foreach (var item in (ItemID[])[ItemID.Coin, ItemID.Diamond, ItemID.Honey, ItemID.Magnet, ItemID.StartFly]) SetCount(item, 0);
    }

    void StartApp(bool loadsGame)
    {
        Launch.StartApp(loadsGame);
        Round = new(Game.Player);
        Game.Step(3);
    }
}
