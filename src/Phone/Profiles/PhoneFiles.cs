using System.Text.Json;
using System.Text.Json.Nodes;
using System.Text.Json.Serialization;

namespace Scamper.Phone;

/// <summary>A folder of phones. Each file holds what differs from "default": objects are merged key by key, and null takes a key away.</summary>
public sealed class PhoneFiles(string folder)
{
    static readonly JsonSerializerOptions Strict = new()
    {
        PropertyNamingPolicy = JsonNamingPolicy.CamelCase,
        UnmappedMemberHandling = JsonUnmappedMemberHandling.Disallow,
        ReadCommentHandling = JsonCommentHandling.Skip,
        AllowDuplicateProperties = false,
        Converters = { new JsonStringEnumConverter(allowIntegerValues: false) },
    };

    static readonly JsonSerializerOptions Complete = new(Strict) { RespectNullableAnnotations = true, RespectRequiredConstructorParameters = true };

    /// <summary>The phones of the content folder at or above the program's own.</summary>
    public static PhoneFiles Packaged { get; } = new(FindFolder(AppContext.BaseDirectory));

    public IEnumerable<string> Names => Directory.EnumerateFiles(folder, "*.json").Select(file => Path.GetFileNameWithoutExtension(file)).Order();

    /// <exception cref="PhoneFileException">There is no such phone, or its file is broken.</exception>
    public PhoneProfile Load(string name)
    {
        if (!Names.Contains(name)) throw new PhoneFileException($"There is no phone \"{name}\". Choose one of: {string.Join(", ", Names)}");
        var merged = Merge(Merge([], Read(PhoneProfile.DefaultName)), Read(name));
        try
        {
            return merged.Deserialize<PhoneProfile>(Complete)! with { Name = name };
        }
        catch (JsonException failure)
        {
            throw new PhoneFileException($"{FileOf(name)}: {failure.Path}: {Reason(failure)}");
        }
    }

    JsonObject Read(string name)
    {
        var text = File.ReadAllText(FileOf(name));
        try
        {
            // Reading the file by itself first finds the line of a mistake.
            _ = JsonSerializer.Deserialize<PhoneProfile>(text, Strict) ?? throw new JsonException("a phone is an object", null, 0, 0);
            return JsonNode.Parse(text, null, new() { CommentHandling = JsonCommentHandling.Skip })!.AsObject();
        }
        catch (Exception failure) when (failure is JsonException or InvalidOperationException)
        {
            throw new PhoneFileException($"{FileOf(name)}, line {((failure as JsonException)?.LineNumber ?? 0) + 1}: {Reason(failure)}");
        }
    }

    string FileOf(string name) => Path.Combine(folder, name + ".json");

    static JsonObject Merge(JsonObject target, JsonObject changes)
    {
        foreach (var (key, value) in changes)
            if (value is null) target.Remove(key);
            else if (value is JsonObject inner && target[key] is JsonObject existing) Merge(existing, inner);
            else target[key] = value is JsonObject added ? Merge([], added) : value.DeepClone();
        return target;
    }

    static string Reason(Exception failure) => failure.Message.Split(" Path: ")[0];

    static string FindFolder(string start)
    {
        for (var folder = start; folder is not null; folder = Path.GetDirectoryName(folder))
        {
            var phones = Path.Combine(folder, "content", "phones");
            if (Directory.Exists(phones)) return phones;
        }
        throw new DirectoryNotFoundException($"There is no content/phones at or above {start}");
    }
}

/// <summary>The message lists the phones, or names the file and its line.</summary>
public sealed class PhoneFileException(string message) : Exception(message);
