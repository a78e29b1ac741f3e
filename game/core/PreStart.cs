// SOON
public class PreStart : Component
{
    /// <summary>
    /// Yields null at run time; the ! only silences nullable warnings.
    /// </summary>
    public static PreStart Instance => null!;
    public static bool FirstGuide => false;

    public void VeMu_GoldMark() { }
    public void VeMu_JewelMark(int count) { }
}
