using System.Text;
using Raylib_cs;

namespace Scamper.Engine;

/// <summary>The shader of all widgets. A vertex's z, which is otherwise unused, carries its desaturation.</summary>
internal sealed unsafe class PanelShader : GpuResource
{
    const string VertexCode = """
        #version 330
        in vec3 vertexPosition; in vec2 vertexTexCoord; in vec4 vertexColor;
        uniform mat4 mvp;
        out vec2 place; out vec4 tint; out float grey;
        void main() {
            place = vertexTexCoord; tint = vertexColor; grey = vertexPosition.z;
            gl_Position = mvp * vec4(vertexPosition.xy, 0, 1);
        }
        """;

    const string FragmentCode = """
        #version 330
        in vec2 place; in vec4 tint; in float grey;
        uniform sampler2D texture0;
        out vec4 result;
        void main() {
            result = texture(texture0, place) * tint;
            result.rgb = mix(result.rgb, vec3(dot(result.rgb, vec3(0.3, 0.59, 0.11))) * 0.92, grey);
        }
        """;

    static PanelShader? current;

    readonly Raylib_cs.Shader shader;

    PanelShader()
    {
        fixed (byte* vertex = Encoding.UTF8.GetBytes(VertexCode + '\0'), fragment = Encoding.UTF8.GetBytes(FragmentCode + '\0'))
            shader = Raylib.LoadShaderFromMemory((sbyte*)vertex, (sbyte*)fragment);
    }

    /// <summary>Binds the shader for the quads that follow.</summary>
    public static void Use()
    {
        if (current is not { Works: true }) current = new();
        Rlgl.SetShader(current.shader.Id, current.shader.Locs);
    }

    public static void Leave() => Rlgl.SetShader(Rlgl.GetShaderIdDefault(), Rlgl.GetShaderLocsDefault());

    internal override void Free() => Raylib.UnloadShader(shader);
}
