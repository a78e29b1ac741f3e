// SOON
public class UISceneManager : Component
{
    public static bool IsTreasureChest => false;
}
