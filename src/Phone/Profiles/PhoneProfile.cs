using System.Text.Json.Nodes;
using System.Text.Json.Serialization;

namespace Scamper.Phone;

/// <summary>A phone's properties and answers: a file of <c>content/phones</c>, with the same names in camel case.</summary>
public sealed record PhoneProfile
{
    public const string DefaultName = "default";

    /// <summary>The packaged default phone.</summary>
    public static PhoneProfile Default => PhoneFiles.Packaged.Load(DefaultName);

    /// <summary>The name of the phone's file.</summary>
    [JsonIgnore]
    public string Name { get; init; } = "";

    public DevicePlatform Platform { get; init; }

    /// <summary>Makes the game use its editor implementations, which don't call the phone.</summary>
    public bool Editor { get; init; }

    /// <summary>The distribution channel: seven digits.</summary>
    public string Channel { get; init; } = "";

    public SimCard Card { get; init; } = new();
    public string Country { get; init; } = "";
    public string Language { get; init; } = "";

    /// <summary>The template values in which this build differs; see <see cref="TemplateOverrides"/>.</summary>
    public Dictionary<string, JsonValue> Edition { get; init; } = [];

    public bool Online { get; init; } = true;

    /// <summary>The date of the first start, from which the calendar runs on. Null keeps the real date.</summary>
    public DateOnly? FirstStart { get; init; }

    /// <summary>The parameters of the server's package list.</summary>
    public Dictionary<string, JsonValue> ServerList { get; init; } = [];

    /// <summary>The parameters of the overseas layer's package list. Without any, none is sent.</summary>
    public Dictionary<string, JsonValue> OverseasList { get; init; } = [];

    public AdvertSettings Adverts { get; init; } = new();

    /// <summary>Each redeem code with its reward entries, "type_id_num".</summary>
    public Dictionary<string, string[]> Codes { get; init; } = [];

    /// <summary>The mails by their ids.</summary>
    public Dictionary<string, Mail> Mails { get; init; } = [];

    public Dictionary<string, PageText> Pages { get; init; } = [];
    public BoardRules Boards { get; init; } = new();

    public PhoneTexts Texts { get; init; } = new();

    /// <summary>The Java names of classes that this phone lacks.</summary>
    public string[] MissingClasses { get; init; } = [];

    public AnswerManner Answers { get; init; } = new();
}

/// <param name="Symbol">Such as "CU"; empty without a card.</param>
public sealed record SimCard(string Symbol = "", bool IsCT = false, bool IsCMUser = false);

public sealed record Mail(string Title, string Text, string[] Rewards);

public sealed record PhoneTexts
{
    public string Help { get; init; } = "";
    public string About { get; init; } = "";

    /// <summary>The game's publication record number.</summary>
    public string RecordPermit { get; init; } = "";

    /// <summary>A nickname with one of these is refused.</summary>
    public string[] ForbiddenWords { get; init; } = [];
}

public sealed record AdvertSettings
{
    /// <summary>Whether the phone hands out its document at all.</summary>
    public bool Open { get; init; }

    /// <summary>The one advert network that the phone has.</summary>
    public string Network { get; init; } = "";

    /// <summary>The advert configuration, without its "status" and "dt".</summary>
    public JsonObject Document { get; init; } = [];

    /// <summary>The ids of units whose loads fail.</summary>
    public string[] FailingUnits { get; init; } = [];
}

/// <summary>How the phone answers requests.</summary>
public sealed record AnswerManner
{
    /// <summary>In seconds of real time.</summary>
    public float Delay { get; init; }

    public bool Twice { get; init; }
    public bool Never { get; init; }

    /// <summary>Answers every charge with this code, without asking the player.</summary>
    public string? ResultCode { get; init; }

    /// <summary>Takes the place of every reply's text, to try the game with broken ones.</summary>
    public string? Text { get; init; }
}
