/// <summary>The scripts of ./playthrough with the scripted hand: who breaks one learns it here, in seconds.</summary>
public class PlaythroughTests
{
    public static TheoryData<string> Names => [.. Playthroughs.All.Where(play => !play.IsAboutTheWindow).Select(play => play.Name)];

    [Theory]
    [MemberData(nameof(Names))]
    public void Holds_without_a_window(string name) => Playthroughs.All.Single(play => play.Name == name).PlayWithoutWindow();
}
