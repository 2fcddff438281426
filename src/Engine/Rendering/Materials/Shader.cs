using System.Globalization;
using System.Text.RegularExpressions;

namespace Scamper.Engine;

/// <summary>The GLSL source of a shader. The file "common" is prepended to every one, and "vertex" and "fragment" call it.</summary>
public sealed partial class Shader : Resource, IStored<Shader>
{
    internal ShaderProgram?[] Programs = new ShaderProgram?[Enum.GetValues<Shading>().Length];

    public static string Folder => "shaders";
    public static string[] Endings => [".glsl"];

    /// <summary>The default lit shader.</summary>
    internal static Shader? Surface => Content.Load<Shader>("surface");

    public required string Text { get; init; }

    /// <summary>Whether its colours change slowly enough to be interpolated between vertices.</summary>
    public bool AllowsPerVertex { get; private init; }

    /// <summary>The uniforms that a material can set, with their default values.</summary>
    public required IReadOnlyDictionary<string, Vector4> Uniforms { get; init; }

    public static Shader Read(string file)
    {
        var text = File.ReadAllText(file);
        return new()
        {
            Text = text,
            AllowsPerVertex = text.Contains("#pragma per_vertex"),
            Uniforms = Input().Matches(text).ToDictionary(
                match => match.Groups["name"].Value,
                match => new Vector4(float.TryParse(match.Groups["value"].Value, CultureInfo.InvariantCulture, out var value) ? value : 0)),
        };
    }

    [GeneratedRegex(@"uniform\s+(float|vec4)\s+(?<name>_\w+)\s*;\s*(//\s*(?<value>[-\d.]+))?")]
    private static partial Regex Input();
}
