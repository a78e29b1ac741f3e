/// <summary>A line about a player. Name and portrait come from outside, and may be anything.</summary>
public abstract class RivalRow : IViewItem
{
    public const string Nobody = "---";
    const int LongestName = 12, Portraits = 33, Medals = 3;

    public Label m_lblName, m_lblIdx;
    public Sprite m_iconAvatar, m_sprIdxIcon, m_spBg;

    /// <summary>On one line, and of at most so many characters.</summary>
    public static string Tidy(string? words, int characters = LongestName) =>
        OutsideText.Cut(string.Concat((words ?? "").Where(letter => !char.IsControl(letter))), characters);

    protected void ShowPlayer(string? name, string? avatar)
    {
        m_lblName.Text = Tidy(name);
        m_iconAvatar.SpriteName = $"{(int.TryParse(avatar, out int number) && number is >= 0 and < Portraits ? number : 0):000}";
    }

    protected void ShowNobody()
    {
        m_iconAvatar.SpriteName = m_sprIdxIcon.SpriteName = "";
        m_lblName.Text = m_lblIdx.Text = Nobody;
    }

    /// <summary>A cup for the first three, a number for the others, nothing for one who has no place.</summary>
    public void SetRankIdx(int rank)
    {
        m_sprIdxIcon.SpriteName = rank is >= 1 and <= Medals ? $"{rank}" : "";
        m_lblIdx.Text = rank > Medals ? PlaceText(rank) : "";
    }

    public static string PlaceText(int rank) => rank > 9999 ? "9999+" : $"{rank}";

    protected void MarkOwn(bool isOwn) => m_spBg.SpriteName = isOwn ? "mineInfoBg" : "parts/row";
}
