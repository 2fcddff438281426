using Raylib_cs;

namespace Scamper.Engine;

/// <summary>A texture that a camera draws into (<see cref="Camera.Target"/>) and a material reads. It has 8-bit RGBA colour and no depth buffer.</summary>
public sealed class RenderTexture(int width, int height)
{
    FrameBuffer? buffer;

    public int Width { get; } = width;
    public int Height { get; } = height;

    /// <summary>Only the window's thread may ask for it.</summary>
    internal uint TextureId => Buffer.Texture;

    FrameBuffer Buffer => buffer is { Works: true } ? buffer : buffer = new(Width, Height);

    /// <summary>Clears the texture to transparent, and sends all drawing to it until <see cref="Leave"/>.</summary>
    internal void Enter()
    {
        Rlgl.DrawRenderBatchActive();
        Rlgl.EnableFramebuffer(Buffer.Id);
        Rlgl.Viewport(0, 0, Width, Height);
        Rlgl.ClearColor(0, 0, 0, 0);
        Rlgl.ClearScreenBuffers();
    }

    internal static void Leave() => Rlgl.DisableFramebuffer();

    sealed unsafe class FrameBuffer : GpuResource
    {
        public readonly uint Id = Rlgl.LoadFramebuffer(), Texture;

        public FrameBuffer(int width, int height)
        {
            Texture = Rlgl.LoadTexture(null, width, height, PixelFormat.UncompressedR8G8B8A8, 1);
            Rlgl.TextureParameters(Texture, Rlgl.TEXTURE_MAG_FILTER, Rlgl.TEXTURE_FILTER_LINEAR);
            Rlgl.FramebufferAttach(Id, Texture, FramebufferAttachType.ColorChannel0, FramebufferAttachTextureType.Texture2D, 0);
        }

        internal override void Free()
        {
            Rlgl.UnloadFramebuffer(Id);
            Rlgl.UnloadTexture(Texture);
        }
    }
}
