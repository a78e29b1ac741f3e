/// <summary>A player of level 18 with the back end of contests, friends and boards.</summary>
public abstract class AmongPartners : IDisposable
{
    protected readonly Partners partners = Rivalry.Partners();
    protected readonly Session game;

    protected AmongPartners(string language = "zh") => game = Session.Boot("rich", partners, language: language).Settle();

    public void Dispose()
    {
        game.Dispose();
        partners.Dispose();
        GC.SuppressFinalize(this);
    }

    protected void AssertNotice(string key) => Assert.Equal(LocalizationFish.Get(key), game.Notice());
}
