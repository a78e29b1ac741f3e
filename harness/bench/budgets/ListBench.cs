/// <summary>A contest's ranking of 500 rows, with every step drawn, while it is dragged and paged to its end.</summary>
static class ListBench
{
    const int Rows = 500, Tier = 1;

    public static Reading Measure()
    {
        using var partners = Rivalry.Partners();
        // Set before the session boots with these partners, so that the contest has its 500 rivals
        // when the ranking is opened.
        partners.Party<Partner.Contests>().RivalCount = Rows;
        using var game = Session.Boot("rich", partners).Settle();
        Session.WaitForEvening();
        game.OpenContests();
        game.TapAndSettle(game.OpenTier(Tier).m_list.Reveal<GameEntryInfoItem>(0).m_btnInfo);
        var ranking = game.Popup<ViewTiny_GameEntrySession>();

        // The log takes over only now, which keeps the boot and the opening of the popup out of
        // the median.
        var log = new FrameLog(Window.Step);
        game.Hand = log;
        var frames = log.During("ranking", () =>
        {
            // Starts at 1 because opening the ranking brings the first page. With pages of 50
            // rows, 500 rows would take nine pulls.
            for (int page = 1; page < Rows / Contest.PageLength; page++)
                game.Pull(ranking.m_list, bottom: true);
        });
        // A list that stopped early would give a figure for fewer rows, so the trial fails unless
        // the last row carries the score 500.
        if (ranking.AllList[^1].UserRankScore != Rows)
            throw new InvalidOperationException("The ranking was not paged to its end.");
        return FrameLog.Median($"frame in a list of {Rows} rows", frames);
    }
}
