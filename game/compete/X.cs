/// <summary>The short messages of friends and leaderboards.</summary>
public static class X
{
    public static readonly Colour Red = Colour.Hex(0xFFB8AC), Green = Colour.Hex(0x68FE3F);

    public static void Msg(string text, Colour colour)
    {
        CommonUIReminder.ShowCommonMark(text);
        CommonUIReminder.m_Obj.Get<VeMu_Destroy>().label.Colour = colour;
    }
}
