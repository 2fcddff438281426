using System.Globalization;
using System.Text.RegularExpressions;

namespace Scamper.Engine;

/// <summary>Says how the graphics card colours a surface, in its own language. What stands in "common" is known to all of them.</summary>
public sealed partial class Shader : Resource, IStored<Shader>
{
    internal ShaderProgram?[] Programs = new ShaderProgram?[2];

    public static string Folder => "shaders";
    public static string[] Endings => [".glsl"];

    /// <summary>What lights a thing that has no other shader.</summary>
    internal static Shader? Surface => Content.Load<Shader>("surface");

    public required string Text { get; init; }

    /// <summary>The values that a material can set, each with the one that holds until then.</summary>
    public required IReadOnlyDictionary<string, Vector4> InputQueue { get; init; }

    public static Shader Read(string file)
    {
        var text = File.ReadAllText(file);
        return new()
        {
            Text = text,
            InputQueue = Input().Matches(text).ToDictionary(
                match => match.Groups["name"].Value,
                match => new Vector4(float.TryParse(match.Groups["value"].Value, CultureInfo.InvariantCulture, out var value) ? value : 0)),
        };
    }

    [GeneratedRegex(@"uniform\s+(float|vec4)\s+(?<name>_\w+)\s*;\s*(//\s*(?<value>[-\d.]+))?")]
    private static partial Regex Input();
}
