using Scamper.Game;
using Scamper.Phone;

namespace Scamper.Studio.Playing;

/// <summary>Games that load only a part of the whole, for the cases that need no run.</summary>
static class Setups
{
    /// <summary>The boot scene alone.</summary>
    public static GameSetup Booted(string folder, PhoneProfile phone) => Launch.Empty(folder).On(phone) with { Start = static () => Scenes.Load("Boot") };

    /// <summary>The boot scene and the managers of the meta-game, without the game scene and the menu.</summary>
    public static GameSetup Managers(string folder, PhoneProfile phone)
    {
        var booted = Booted(folder, phone);
        return booted with { Start = booted.Start + (static () => Launch.StartApp(loadsGame: false)) };
    }

    public static GameSetup Managers(string folder, string phone) => Managers(folder, PhoneFiles.Packaged.Load(phone));

    /// <summary>Starts the managers in a whole game that has not stepped yet, without its loading screen.</summary>
    public static void StartManagers(HeadlessHost host)
    {
        Launch.StartApp(loadsGame: false);
        host.Step();
    }
}
