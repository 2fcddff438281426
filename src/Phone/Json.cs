using System.Text.Encodings.Web;
using System.Text.Json;
using System.Text.Json.Nodes;

namespace Scamper.Phone;

/// <summary>Writes the phone's replies and reads the game's requests.</summary>
static class Json
{
    static readonly JsonSerializerOptions Unescaped = new() { Encoder = JavaScriptEncoder.UnsafeRelaxedJsonEscaping };

    /// <summary>The date and time as the servers write it.</summary>
    public static string Now => $"{Clock.Now:yyyy-MM-dd HH:mm:ss}";

    public static string Write(JsonNode node) => node.ToJsonString(Unescaped);

    public static string Status(bool success) => Write(new JsonObject { ["status"] = success ? 1 : 0 });

    public static string Ok(JsonNode data, string key = "data") => Write(new JsonObject { ["status"] = 1, [key] = data });

    /// <summary>The reply that grants entries of "type_id_num".</summary>
    public static string Rewards(IEnumerable<string> entries) => Ok(new JsonArray([.. entries.Select(entry => JsonValue.Create(entry))]));

    /// <summary>A member of a JSON object as an integer, also from a string; null for anything else.</summary>
    public static int? IntIn(string text, string key)
    {
        try
        {
            return int.TryParse((JsonNode.Parse(text) as JsonObject)?[key]?.ToString(), out var number) ? number : null;
        }
        catch (Exception failure) when (failure is JsonException or ArgumentException)
        {
            return null;
        }
    }
}
