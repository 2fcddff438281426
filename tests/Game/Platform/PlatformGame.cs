using System.Text.Json.Nodes;
using Scamper.Game.Platform;
using Scamper.Phone;

namespace Scamper.Tests;

/// <summary>A booted game on a phone, with an empty inventory. It takes the place of the screens and notes what the SDK layer asks of them.</summary>
public abstract class PlatformGame : UIInf, IDisposable
{
    protected PlatformGame()
    {
        Game = TestGame.On(PhoneProfile.Default);
        Settle();
        EmptyInventory();
    }

    protected TestGame Game { get; }
    protected List<string> Tips { get; } = [];
    protected List<string> Panels { get; } = [];
    protected List<NOTE_FROM> Notes { get; } = [];

    protected static VantoroSDK Sdk => VantoroManager.instance.vantoroSDK;
    protected static PaymentManager Payments => PaymentManager.instance;
    protected static ItemManager Items => ItemManager.instance!;

    /// <summary>The analytics records that the phone has been sent.</summary>
    protected static List<JsonObject> Records =>
        File.Exists(RecordFile.Location) ? [.. File.ReadLines(RecordFile.Location).Select(line => JsonExtension.ParseObject(line)!)] : [];

    public void Dispose()
    {
        Game.Dispose();
        GC.SuppressFinalize(this);
    }

    void UIInf.ShowAlertTip(string message) => Tips.Add(message);

    void UIInf.ShowPanel(string panelName, int depth) => Panels.Add($"{panelName}@{depth}");

    SceneObject? UIInf.getPanel(string panelName) => Scenes.Find(panelName);

    void UIInf.showNotePanel(NOTE_FROM from, NOTE_REASON reason, string data) => Notes.Add(from);

    /// <summary>Puts a table where an update would. It counts from its next load on.</summary>
    protected static void WriteTable<T>(string name, params T[] rows) => FileUtil.writeConfigToFile(name, rows.ToList(), false);

    protected void Restart(PhoneProfile? phone = null)
    {
        Game.Restart(phone ?? PhoneProfile.Default);
        Settle();
    }

    protected void GoOffline() => Game.Phone.Profile = Game.Phone.Profile with { Online = false };

    void Settle()
    {
        Game.Step(2);
        VantoroManager.instance.RegisterUIInf(this);
        Payments.SetPaymentListener(null);
        Payments.RegisterCostCurrencyCallback(null);
    }

    static void EmptyInventory()
    {
        foreach (var item in Items.getItems().Values.Where(item => item.Count > 0).ToList()) Items.UseItemWithoutLog(item.itemId, item.Count);
    }
}
