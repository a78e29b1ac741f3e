// SOON
public class ViewTiny_LevelUp : IView_Tiny
{
    public static ViewTiny_LevelUp Instance;

    public void Init(int oldLevel, int newLevel) { }

    public void specialIn() { }
}
