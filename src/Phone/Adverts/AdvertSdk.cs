/*
 * Answers the game's advert calls with messages to the object named by setEventObjName. LoadAd
 * only reports whether each unit loads, and ShowAd picks a template by the unit's type and puts it
 * on the screen. Videos and interstitials share Play, which reports the result when the page
 * closes; banners and icons report theirs at once through TellShown. The turn of each kind is kept
 * in Memory, and the remaining methods write to the record file or the log.
 */
using System.Text.Json.Nodes;

namespace Scamper.Phone;

/// <summary>The advert SDK. All its adverts are templates of our own; it takes turns among those of each kind.</summary>
[Serves(JavaNames.Adverts)]
public sealed class AdvertSdk : PhoneService
{
    const int Interstitial = 0, Video = 1, Banner = 2, FloatingIcon = 8;
    const float LoadSeconds = 1;

    string receiver = "";
    AdvertBanner? banner;
    SceneObject? icon;

    /// <summary>
    /// Call this before LoadAd or ShowAd, whose events are addressed to this name.
    /// </summary>
    public void setEventObjName(string name) => receiver = name;

    /// <summary>A phone without adverts answers with status 0, since the empty text would start retries.</summary>
    public void getAdConfig(string objectName, string methodName) => Outbox.Reply(new(objectName, methodName), () =>
    {
        if (!Profile.Online) return "";
        if (!Profile.Adverts.Open) return getDefaultAdConfig();
        // The copy keeps the status and time added below out of the profile's own document.
        var document = Profile.Adverts.Document.DeepClone();
        document["status"] = 1;
        document["dt"] = Json.Now;
        return Json.Write(document);
    });

    public string getDefaultAdConfig() => Json.Status(false);

    public bool hasAdType(string network, int type) => network == Profile.Adverts.Network && type is Interstitial or Video or Banner or FloatingIcon;

    public void LoadAd(int pool, string units)
    {
        foreach (var unit in JsonNode.Parse(units)!.AsArray().OfType<JsonObject>())
        {
            var loads = Profile.Online && !Profile.Adverts.FailingUnits.Contains((string?)unit["unit"]);
            // The outcome is settled here, at the call, so a profile that changes during the wait
            // doesn't alter the reply.
            var text = EventText(unit, loads ? "" : "no fill");
            Outbox.Reply(new(receiver, loads ? "onLoadSuccess" : "onLoadFail"), () => text, work: LoadSeconds);
        }
    }

    public void ShowAd(int position, string json)
    {
        var unit = JsonNode.Parse(json)!.AsObject();
        // A type other than these four shows nothing and sends no event.
        switch ((int)unit["type"]!)
        {
            case Video: Play(unit, "Videos"); break;
            case Interstitial: Play(unit, "Interstitials"); break;
            case Banner: ShowBanner(unit); break;
            case FloatingIcon: ShowIcon(unit); break;
        }
    }

    /// <summary>In pixels of the part of the window that the game fills; 0 without a banner.</summary>
    public int getBannerHeight() => banner.Alive() ? (int)MathF.Ceiling(banner.Height / Canvas.ScreenSize.Y * Device.ScreenHeight) : 0;

    /// <summary>
    /// The field keeps its reference after hideBanner, so a null check alone would still find a
    /// banner.
    /// </summary>
    public bool isBannerShown() => banner.Alive();

    public void hideBanner() => banner?.Owner.DestroyNow();

    public void CloseFloatIcon() => icon?.DestroyNow();

    public void sendZVLog(string network, int type, int position, string message, string unit) =>
        RecordFile.Append(new() { ["advert"] = message, ["network"] = network, ["pool"] = type, ["position"] = position, ["unit"] = unit });

    public void sendFirebaseLog(string category, string action) => RecordFile.Append(new() { ["category"] = category, ["action"] = action });

    public void sendFacebookLog(string eventName, string data) => RecordFile.Append(new() { ["event"] = eventName, ["data"] = data });

    public void log(string message) => EngineLog.Info(message);

    /// <summary>
    /// The result goes out before onClose, and a video left early yields onPlayFail.
    /// </summary>
    void Play(JsonObject unit, string kind) => Screen.Open<AdvertPage>(NextOf(kind), _ => Tell("onStartShow", unit), played =>
    {
        Tell(played ? "onPlaySuccess" : "onPlayFail", unit, played ? "" : "left early");
        Tell("onClose", unit);
    });

    void ShowBanner(JsonObject unit)
    {
        // The old banner goes first, since the field can hold only one and the other could no
        // longer be hidden.
        hideBanner();
        banner = Content.Load<Template>(NextOf("Banners"))?.Copy().Get<AdvertBanner>();
        banner?.Place(atBottom: (bool)unit["bottom"]!);
        // Without a template, or without the component on it, banner is null and the unit gets
        // onPlayFail.
        TellShown(unit, banner is not null);
    }

    /// <summary>The offsets are canvas units from the centre of the screen.</summary>
    void ShowIcon(JsonObject unit)
    {
        CloseFloatIcon();
        icon = Content.Load<Template>(NextOf("Icons"))?.Copy();
        icon?.Children[0].LocalPosition = new(Offset("offsetX"), Offset("offsetY"), 0);
        TellShown(unit, icon is not null);

        // A missing offset, or text that is no number, counts as 0 and leaves the icon centred on
        // that axis.
        float Offset(string key) => float.TryParse((string?)unit[key], out var offset) ? offset : 0;
    }

    void TellShown(JsonObject unit, bool stands)
    {
        // An advert that couldn't be put up never reports a start, only the failure.
        if (stands) Tell("onStartShow", unit);
        Tell(stands ? "onPlaySuccess" : "onPlayFail", unit, stands ? "" : "no advert");
    }

    /// <summary>These events are no replies: a play result that came twice would be a repeated reward.</summary>
    void Tell(string method, JsonObject unit, string failure = "") => Outbox.Send(new(receiver, method), EventText(unit, failure));

    /// <summary>
    /// "revert" returns to the caller unchanged, cloned because a JSON node can have only one
    /// parent. The code is 1 exactly when there is a failure text.
    /// </summary>
    static string EventText(JsonObject unit, string failure) =>
        Json.Write(new JsonObject { ["revert"] = unit["revert"]?.DeepClone(), ["code"] = failure.Length > 0 ? 1 : 0, ["msg"] = failure });

    static string NextOf(string kind)
    {
        var (folder, turn) = ("Phone/Adverts/" + kind, Memory.GetInt("advertTurn." + kind));
        // The turn is stored before the template is used, so a failed load still moves on to the
        // next one.
        Memory.SetInt("advertTurn." + kind, turn + 1);
        // With 3 templates, turn 4 picks index 1. An empty folder gives back its own path, which
        // leaves the caller to handle a load that finds nothing.
        return Content.Paths<Template>(folder).ToList() is { Count: > 0 } paths ? paths[turn % paths.Count] : folder;
    }
}
