/*
 * Builds the GLSL programs that surfaces are drawn with and feeds them their uniforms. Of picks a
 * variant for a material and takes it from the shader's Programs array, or has Make assemble and
 * compile it there. Use then binds the program and uploads camera, sun and fog, and Set(Material)
 * follows with tint, picture and the material's own values. That order matters, because OpenGL
 * writes uniforms to the program that is bound.
 */
using System.Text;
using Raylib_cs;

namespace Scamper.Engine;

/// <summary>The variants of a shader, from the cheapest to the dearest.</summary>
internal enum Shading { PerVertex, PerPixel, Textured }

/// <summary>One compiled variant of a shader.</summary>
internal sealed unsafe class ShaderProgram : GpuResource
{
    // OpenGL's constants for the two shader stages.
    const int VertexStage = 0x8B31, FragmentStage = 0x8B30;

    /// <summary>
    /// Stays 0 when a stage fails to compile, and Of then hands out null instead of this program.
    /// </summary>
    readonly uint id;
    readonly int view, picture, offset, tint, sun, sunColour, skyLight, zenith, haze, fog;
    /// <summary>
    /// The uniforms that the shader's text offers to materials; Single tells a float from a vec4.
    /// </summary>
    readonly (string Name, int Location, bool Single)[] inputs;
    /// <summary>
    /// Matrices and textures are not among the shader's Uniforms, so their locations are found by
    /// name on first use and kept here.
    /// </summary>
    readonly Dictionary<string, int> locations = [];

    /// <summary>The view whose uniforms were uploaded last, so that a program uploads them once a pass.</summary>
    int viewNumber;

    ShaderProgram(Shader shader, string vertex, string fragment)
    {
        uint vertexStage = Compile(vertex, VertexStage), fragmentStage = Compile(fragment, FragmentStage);
        if (vertexStage != 0 && fragmentStage != 0) id = Rlgl.LoadShaderProgram(vertexStage, fragmentStage);
        if (id == 0) EngineLog.Error($"{Shader.Folder}/{shader.Name} is damaged, and what wears it is not seen: the lines above say why");
        view = Find("view");
        picture = Find("picture");
        offset = Find("offset");
        tint = Find("tint");
        sun = Find("sun");
        sunColour = Find("sunColour");
        skyLight = Find("skyLight");
        zenith = Find("zenith");
        haze = Find("haze");
        fog = Find("fog");
        // A name that the text declares as "vec4 _Wave" gets Single = false; one declared as
        // "float _Speed" gets true.
        inputs = [.. shader.Uniforms.Keys.Select(name => (name, Find(name), !shader.Text.Contains($"vec4 {name}")))];
    }

    /// <summary>
    /// OpenGL reads the source up to a zero byte, hence the appended '\0'; fixed keeps the array in
    /// place during the call.
    /// </summary>
    static uint Compile(string text, int stage)
    {
        fixed (byte* code = Encoding.UTF8.GetBytes(text + '\0')) return Rlgl.CompileShader((sbyte*)code, stage);
    }

    int Find(string name)
    {
        fixed (byte* text = Encoding.UTF8.GetBytes(name + '\0')) return Rlgl.GetLocationUniform(id, (sbyte*)text);
    }

    /// <summary>The program of a material's shader, or of the plain surface where it names none; none where the files are missing or damaged.</summary>
    /// <param name="isFine">Whether the mesh has only small triangles.</param>
    public static ShaderProgram? Of(Material material, bool isFine)
    {
        if ((material.Shader ?? Shader.Surface) is not { } shader) return null;
        // A usable picture outranks the mesh's size. Reading Repeating may upload the texture, and
        // it is null for a damaged picture, which then falls through to the untextured variants.
        var shading = material.Picture?.Repeating is not null ? Shading.Textured : isFine && shader.AllowsPerVertex ? Shading.PerVertex : Shading.PerPixel;
        // By reference, so that the assignment below stores the new program in the shader's array.
        ref var program = ref shader.Programs[(int)shading];
        if (program is not { Works: true }) program = Make(shader, shading);
        return program is { id: > 0 } ? program : null;
    }

    static ShaderProgram? Make(Shader shader, Shading shading)
    {
        if (Content.Load<Shader>("common") is not { } common || Content.Load<Shader>("vertex") is not { } vertex
            || Content.Load<Shader>("fragment") is not { } fragment) return null;
        var variant = shading switch { Shading.PerVertex => "PER_VERTEX", Shading.Textured => "PICTURE", _ => "PER_PIXEL" };
        return new(shader, Stage("out", vertex), Stage("in", fragment));

        // GLSL wants #version first and declarations before their use, so the defines lead and the
        // stage's main text ends. VARYING is "out" for the vertex stage and "in" for the fragment
        // stage, which lets both share one declaration.
        string Stage(string varying, Shader main) => $"#version 330\n#define {variant}\n#define VARYING {varying}\n{common.Text}{shader.Text}{main.Text}";
    }

    /// <summary>Binds the program.</summary>
    public void Use(in View from)
    {
        Rlgl.EnableShader(id);
        // A program keeps its uniforms while others are bound, so a second call for the same view
        // only has to bind.
        if (viewNumber == from.Number) return;
        viewNumber = from.Number;
        // System.Numerics keeps the translation in the fourth row; transposed, it lies in the
        // fourth column, where raylib looks for it.
        Rlgl.SetUniformMatrix(view, Matrix4x4.Transpose(from.ToScreen));
        var air = from.Air;
        Set(sun, Maths.Euler(0, from.SunHeading, 0).Turn(air.Sun.Normalized()));
        Set(sunColour, air.SunColour);
        Set(skyLight, air.SkyLight);
        Set(zenith, air.Zenith);
        Set(haze, air.Haze);
        // The end stays at least 0.1 beyond the start: 50 and 50 become 50 and 50.1. The third
        // number switches the fog on only if both the air and the view have it.
        Set(fog, new Vector3(air.FogStart, MathF.Max(air.FogEnd, air.FogStart + 0.1f), air.Fog && from.HasFog ? 1 : 0));
    }

    public void Set(Material material)
    {
        var colour = material.Tint;
        Set(tint, new Vector4(colour.R, colour.G, colour.B, colour.A));
        if (material.Picture?.Repeating is { } texture)
        {
            Rlgl.ActiveTextureSlot(0);
            Rlgl.EnableTexture(texture.Id);
            var slot = 0;
            // A sampler takes the number of the texture slot, not the texture's id.
            Rlgl.SetUniform(picture, &slot, (int)ShaderUniformDataType.Int, 1);
            // Textures have v = 0 at the top.
            Set(offset, new Vector4(material.Offset.X, -material.Offset.Y, 0, 0));
        }
        // Each input is uploaded even if the material never set it: Get then yields the shader's
        // default, which replaces what the previous material left.
        foreach (var (name, location, single) in inputs)
        {
            var value = material.Get(name);
            // For a float only the first component, X, is read from the vector.
            Rlgl.SetUniform(location, &value, (int)(single ? ShaderUniformDataType.Float : ShaderUniformDataType.Vec4), 1);
        }
        if (material.Matrices is { } matrices)
            foreach (var (name, matrix) in matrices) Rlgl.SetUniformMatrix(LocationOf(name), Matrix4x4.Transpose(matrix));
        if (material.Textures is { } textures) Bind(textures);
    }

    /// <summary>Slot 0 is the picture's.</summary>
    void Bind(Dictionary<string, RenderTexture> textures)
    {
        var slot = 0;
        foreach (var (name, texture) in textures)
        {
            // Counts up before use, so the first texture lands in slot 1 and the second in slot 2.
            Rlgl.ActiveTextureSlot(++slot);
            Rlgl.EnableTexture(texture.TextureId);
            Rlgl.SetUniform(LocationOf(name), &slot, (int)ShaderUniformDataType.Int, 1);
        }
        Rlgl.ActiveTextureSlot(0);
    }

    /// <summary>
    /// A name that the program lacks is remembered too, as -1, and OpenGL ignores uploads to that
    /// location.
    /// </summary>
    int LocationOf(string name) => locations.TryGetValue(name, out var location) ? location : locations[name] = Find(name);

    static void Set(int location, Colour colour) => Set(location, new Vector3(colour.R, colour.G, colour.B));

    static void Set(int location, Vector3 value) => Rlgl.SetUniform(location, &value, (int)ShaderUniformDataType.Vec3, 1);

    static void Set(int location, Vector4 value) => Rlgl.SetUniform(location, &value, (int)ShaderUniformDataType.Vec4, 1);

    internal override void Free() => Rlgl.UnloadShaderProgram(id);
}
