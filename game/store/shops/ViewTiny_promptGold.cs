/// <summary>The gold of ten buys, with how many were doubled and how many tripled.</summary>
public class ViewTiny_promptGold : GoldPrompt
{
    public Label Count, Count1;

    public void Init(int countLabelNum, int count, int count1)
    {
        countLabel.Text = $"+{countLabelNum:n0}";
        Count.SetNumber(count);
        Count1.SetNumber(count1);
    }
}
