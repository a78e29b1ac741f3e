using Raylib_cs;

namespace Platform;

/// <summary>A texture on the graphics card, with its frame buffer when cameras draw into it.</summary>
sealed class TextureMemory(Texture owner, RenderTexture2D target) : GpuMemory(owner)
{
    public Texture2D Handle => target.Texture;
    public uint FrameBuffer => target.Id;

    protected override void Unload()
    {
        // Quads that wait in the batch may still use it.
        Rlgl.DrawRenderBatchActive();
        if (FrameBuffer != 0)
            Raylib.UnloadRenderTexture(target);
        else
            Raylib.UnloadTexture(Handle);
    }
}
