/// <summary>One threshold of a championship, with its points.</summary>
public class ChampionshapeTier : Component
{
    public Label title, weight, award;
    public Node getted;
}
