using Raylib_cs;

namespace Scamper.Engine;

/// <summary>Batches the canvas's quads into as few draw calls as possible.</summary>
internal static class QuadBatch
{
    static uint texture;

    /// <summary>A texture that is white everywhere.</summary>
    public static uint White => Rlgl.GetTextureIdDefault();

    public static void Begin() => PanelShader.Use();

    public static void End()
    {
        Flush();
        PanelShader.Leave();
    }

    /// <summary>Switches the texture for the quads that follow.</summary>
    public static void Bind(uint wanted)
    {
        if (texture == wanted) return;
        if (texture != 0) Rlgl.End();
        texture = wanted;
        DrawList.Calls++;
        Rlgl.SetTexture(wanted);
        Rlgl.Begin(DrawMode.Quads);
    }

    public static void Colour(Colour32 colour) => Rlgl.Color4ub(colour.R, colour.G, colour.B, colour.A);

    public static void Corner(Vector2 place, Vector2 inTexture, float grey)
    {
        Rlgl.TexCoord2f(inTexture.X, inTexture.Y);
        Rlgl.Vertex3f(place.X, place.Y, grey);
    }

    /// <summary>Draws the batched quads.</summary>
    public static void Flush()
    {
        if (texture != 0)
        {
            Rlgl.End();
            Rlgl.SetTexture(0);
        }
        texture = 0;
        Rlgl.DrawRenderBatchActive();
    }
}
