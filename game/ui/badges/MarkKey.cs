/// <summary>The key badge: a small key on the chest entry, or a key with its count beside a chest.</summary>
public class MarkKey : Component
{
    public Node main, chest;
    public Sprite sprKey;
    public Label lblNum;

    public void ShowOnEntry()
    {
        main.Active = true;
        chest.Active = false;
    }

    public void ShowOnChest(string keyId, int count)
    {
        main.Active = false;
        chest.Active = true;
        sprKey.SpriteName = keyId;
        lblNum.Text = VemuUtil.Times(count);
    }
}
