/// <summary>The gold of one buy.</summary>
public class ViewTiny_promptGoldOnce : GoldPrompt
{
    public Label criteLabel;
    /// <summary>The light and the word of a lucky buy.</summary>
    public Node labelSprite, criteSprite;
    /// <summary>The badge that says twice or three times.</summary>
    public Sprite CriteSprite;

    /// <param name="crite">A lucky buy gave three times the gold, not twice.</param>
    public void Init(int countLabelNum, bool isCrite, bool crite)
    {
        labelSprite.Active = criteSprite.Active = criteLabel.Node.Active = isCrite;
        countLabel.Node.Active = !isCrite;
        countLabel.Text = criteLabel.Text = $"+{countLabelNum:n0}";
        CriteSprite.SpriteName = crite ? "img_third" : "img_double";
    }
}
