using Raylib_cs;

namespace Platform;

/// <summary>The graphics card while a camera draws.</summary>
[OutsideSnapshots]
public static class Gpu
{
    const int Zero = 0, One = 1, SourceAlpha = 0x302, RestOfAlpha = 0x303, Add = 0x8006;
    const int CullFront = 0, CullBack = 1;
    /// <summary>Of each copy in a fringe: its alpha, and the share of the depth behind it by which it steps back.</summary>
    const float FringeAlpha = 0.45f, FringeBehind = 0.05f;

    /// <summary>In pixels. The first two suffice for what stands upright.</summary>
    static readonly Vector2[] fringeShifts = [new(0.6f, 0.3f), new(-0.6f, -0.3f), new(-0.3f, 0.6f), new(0.3f, -0.6f)];
    static readonly Mesh wholePicture = Mesh.Quad(2, 2);
    static readonly Material backdrop = new("Backdrop");
    static Matrix4x4 view, projection;
    static uint frameBuffer;
    static bool staleDepth;

    /// <summary>How many meshes, textures and shaders are on the card.</summary>
    public static int Objects => GpuMemory.Count;

    /// <summary>The one that is drawing, or has just drawn; null between pictures.</summary>
    public static Camera Camera { get; private set; } = null!;
    public static Vector3 Eye { get; private set; }
    public static Vector3 Right { get; private set; }
    public static Vector3 Up { get; private set; }
    public static Vector3 Forward { get; private set; }
    public static Vector2 Pixels { get; private set; }
    /// <summary>The window softens all edges by itself.</summary>
    internal static bool Multisamples { get; set; }
    /// <summary>1, except while a fringe is drawn.</summary>
    internal static float Coverage { get; private set; } = 1;

    /// <summary>A texture's first row is its lowest to the card, so what is drawn into one is turned over.</summary>
    static Matrix4x4 Upright => Matrix4x4.CreateScale(1, frameBuffer == 0 ? 1 : -1, 1);

    /// <summary>Draws at once, as the present camera sees it.</summary>
    public static void Draw(Mesh mesh, Material material, in Matrix4x4 world) => Draw(mesh, material, world, world * view * projection);

    /// <summary>
    /// After a mesh, where the window has hard edges: faint copies, a fraction of a pixel aside and behind it, soften its outline.
    /// The depth test spares all their other pixels. The shader must multiply its alpha by "coverage".
    /// </summary>
    internal static void DrawFringe(Mesh mesh, Material material, in Matrix4x4 world, int copies)
    {
        if (Multisamples || frameBuffer != 0 || copies == 0)
            return;
        var behind = world * view * projection * Matrix4x4.CreateScale(1, 1, 1 - FringeBehind);
        UseDepth(DepthUse.Test);
        UseCulling(material.Shader.Source.Culls, mirrored: world.GetDeterminant() < 0);
        Coverage = FringeAlpha;
        foreach (var shift in fringeShifts.AsSpan(0, copies))
        {
            material.Shader.Program.Use(material, world, behind * Matrix4x4.CreateTranslation(new Vector3(2 * shift / Pixels, FringeBehind)));
            mesh.Draw();
        }
        Coverage = 1;
        Rest();
    }

    /// <summary>Covers the whole picture, whatever the camera looks at.</summary>
    public static void Fill(Material material) => Draw(wholePicture, material, Matrix4x4.Identity, Upright);

    /// <summary>Does all that drawing does, and reaches no pixel.</summary>
    internal static void DrawUnseen(Mesh mesh, Material material)
    {
        Rlgl.DrawRenderBatchActive();
        Rlgl.EnableScissorTest();
        Rlgl.Scissor(0, 0, 0, 0);
        bool stale = staleDepth;
        try
        {
            Draw(mesh, material, Matrix4x4.Identity);
            DrawFringe(mesh, material, Matrix4x4.Identity, material.Shader.Source.Fragment.Contains("coverage") ? 1 : 0);
        }
        finally
        {
            staleDepth = stale;
            Rlgl.DisableScissorTest();
        }
    }

    internal static void Fill(Texture picture)
    {
        backdrop.Texture = picture;
        Fill(backdrop);
        backdrop.Texture = null;
    }

    internal static void Begin(Camera camera, RenderTexture? target)
    {
        Aim(target);
        var node = camera.Node;
        (Camera, Eye, Right, Up, Forward) = (camera, node.WorldPosition, node.Right, node.Up, node.Forward);
        view = camera.View;
        projection = camera.ProjectionFor(Pixels) * Upright;
        Rlgl.SetMatrixProjection(Matrix4x4.Transpose(projection));
        Rlgl.SetMatrixModelView(Matrix4x4.Transpose(view));
        // Raylib skips a blend mode that it believes to be set, also in a window that was opened anew.
        Rlgl.SetBlendMode(BlendMode.Alpha);
        Rest();
        staleDepth = true;
        if (camera.Clear == CameraClear.Colour)
            Wipe(camera.Background);
    }

    /// <summary>Back to the screen.</summary>
    internal static void End()
    {
        Aim(null);
        Camera = null!;
    }

    internal static void Aim(RenderTexture? target)
    {
        Rlgl.DrawRenderBatchActive();
        frameBuffer = target?.Memory.FrameBuffer ?? 0;
        Pixels = Camera.PixelsOf(target);
        ResumeTarget();
        var (left, bottom) = Corner;
        Rlgl.Viewport(left, bottom, (int)Pixels.X, (int)Pixels.Y);
    }

    /// <summary>After something has bound another frame buffer.</summary>
    internal static void ResumeTarget() => Rlgl.EnableFramebuffer(frameBuffer);

    /// <summary>The depth is only cleared when a model needs it: most pictures of the UI have none.</summary>
    internal static void ForgetDepth() => staleDepth = true;

    static (int Left, int Bottom) Corner => frameBuffer == 0 ? (Screen.Left, Screen.Bottom) : (0, 0);

    static void Draw(Mesh mesh, Material material, in Matrix4x4 world, in Matrix4x4 projected)
    {
        Rlgl.DrawRenderBatchActive();
        var shader = material.Shader;
        UseDepth(shader.Source.Depth);
        UseBlending(shader.Source.Blending);
        UseCulling(shader.Source.Culls, mirrored: world.GetDeterminant() < 0 != (frameBuffer != 0));
        shader.Program.Use(material, world, projected);
        mesh.Draw();
        Rest();
    }

    /// <summary>The state in which drawables find the card.</summary>
    static void Rest()
    {
        Rlgl.DisableDepthTest();
        Rlgl.EnableDepthMask();
        Rlgl.DisableBackfaceCulling();
        UseBlending(Blending.Alpha);
    }

    static void Wipe(Colour colour)
    {
        // The bars beside the picture keep their colour.
        var (left, bottom) = Corner;
        Rlgl.EnableScissorTest();
        Rlgl.Scissor(left, bottom, (int)Pixels.X, (int)Pixels.Y);
        var bytes = Vector4.Clamp(colour.ToVector(), Vector4.Zero, Vector4.One) * 255 + new Vector4(0.5f);
        Rlgl.ClearColor((byte)bytes.X, (byte)bytes.Y, (byte)bytes.Z, (byte)bytes.W);
        Rlgl.ClearScreenBuffers();
        Rlgl.DisableScissorTest();
        staleDepth = false;
    }

    static void UseDepth(DepthUse depth)
    {
        if (depth == DepthUse.Off)
            return;
        if (staleDepth)
        {
            Rlgl.ColorMask(false, false, false, false);
            Rlgl.ClearScreenBuffers();
            Rlgl.ColorMask(true, true, true, true);
            staleDepth = false;
        }
        Rlgl.EnableDepthTest();
        if (depth == DepthUse.Test)
            Rlgl.DisableDepthMask();
    }

    // Alpha has factors of its own, so that a picture without a background gets the right one.
    internal static void UseBlending(Blending blending)
    {
        if (blending == Blending.Off)
        {
            Rlgl.DisableColorBlend();
            return;
        }
        bool adds = blending == Blending.Additive;
        int kept = adds ? One : RestOfAlpha;
        Rlgl.EnableColorBlend();
        Rlgl.SetBlendFactorsSeparate(blending == Blending.Premultiplied ? One : SourceAlpha, kept, adds ? Zero : One, kept, Add, Add);
        Rlgl.SetBlendMode(BlendMode.CustomSeparate);
    }

    static void UseCulling(bool culls, bool mirrored)
    {
        if (!culls)
            return;
        Rlgl.EnableBackfaceCulling();
        Rlgl.SetCullFace(mirrored ? CullFront : CullBack);
    }
}
