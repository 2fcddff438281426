using System.Diagnostics.CodeAnalysis;
using System.Text.Encodings.Web;
using System.Text.Json;
using System.Text.Json.Nodes;

namespace Scamper.Game.Platform;

/// <summary>Reads and writes the JSON of the SDKs. No read throws: an unexpected shape gives the default. Values are read through their text,
/// so a number may also arrive as a string.</summary>
public static class JsonExtension
{
    static readonly JsonSerializerOptions Unescaped = new() { Encoder = JavaScriptEncoder.UnsafeRelaxedJsonEscaping };

    /// <summary>The JSON object in a text; null for anything else.</summary>
    public static JsonObject? ParseObject(string? text)
    {
        if (string.IsNullOrEmpty(text)) return null;
        try
        {
            return JsonNode.Parse(text, null, new() { AllowDuplicateProperties = false }) as JsonObject;
        }
        catch (Exception failure) when (failure is JsonException or ArgumentException or InvalidOperationException)
        {
            return null;
        }
    }

    /// <summary>Whether a server's reply reports success.</summary>
    public static bool IsSuccess([NotNullWhen(true)] this JsonObject? reply) => reply.optInt("status") == 1;

    /// <summary>The object "data" of a reply that reports success; null for any other text.</summary>
    public static JsonObject? DataOf(string text) => ParseObject(text) is { } reply && reply.IsSuccess() ? reply.optJson("data") : null;

    /// <summary>Compact JSON, with the members in their order and Chinese unescaped.</summary>
    public static string ToJson(this JsonNode node) => node.ToJsonString(Unescaped);

    /// <summary>A string as it is, null as the empty text, and any other value as its JSON.</summary>
    public static string AsText(this JsonNode? node) => node is JsonValue value && value.TryGetValue(out string? text) ? text : node?.ToJson() ?? "";

    /// <summary>The value as a 32-bit integer, or null.</summary>
    public static int? AsInt(this JsonNode? node) => NumberText.Read(node.AsText());

    public static int optInt(this JsonObject? dict, string key, int def = 0) => (dict?[key]).AsInt() ?? def;

    public static string optString(this JsonObject? dict, string key, string def = "") => dict?[key]?.AsText() ?? def;

    public static JsonObject? optJson(this JsonObject? dict, string key) => dict?[key] as JsonObject;

    public static JsonArray? optArray(this JsonObject? dict, string key) => dict?[key] as JsonArray;
}
