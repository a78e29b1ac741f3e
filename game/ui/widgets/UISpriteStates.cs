/// <summary>Gives the sprite on its node one name for each state.</summary>
public class UISpriteStates : Component
{
    public string[] stateNames = [];
    public bool makePixelPerfect;

    public Sprite mSprite => field != null ? field : field = Node.Get<Sprite>();

    public void SetState(int index)
    {
        if (stateNames.Length == 0)
            return;
        mSprite.SpriteName = stateNames[Math.Min(index, stateNames.Length - 1)];
        if (makePixelPerfect)
            mSprite.TakeNaturalSize();
    }
}
