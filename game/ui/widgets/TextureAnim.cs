/// <summary>Flips the picture widget on its node through a list of textures.</summary>
public class TextureAnim : FrameAnim
{
    public Texture[] textures = [];

    public Picture tex => field != null ? field : field = Node.Get<Picture>();

    protected override int Count => textures.Length;

    protected override void Show(int index) => tex.Texture = textures[index];
}
