/// <summary>One line at the smith's: a name, its value now, and what the next level adds.</summary>
public class UpgradeLine : Component
{
    public Label lblName, lblValue, lblGain;

    public void Show(string name, string value, string gain, Colour colour)
    {
        (lblName.Text, lblValue.Text, lblGain.Text) = (name, value, gain);
        lblName.Colour = lblValue.Colour = colour;
    }
}
