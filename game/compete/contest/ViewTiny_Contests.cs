/// <summary>The three tiers of the contest. It lies over the map, and whatever tier was pressed ends with it.</summary>
public sealed class ViewTiny_Contests : ModeScreen
{
    public GameEntry[] m_tiers = [];

    public static ViewTiny_Contests Instance => SingleView<ViewTiny_Contests>.Instance;

    protected override CurrUIView Current => CurrUIView.Contests;

    public override void In()
    {
        base.In();
        foreach (var (index, tier) in m_tiers.Index())
            tier.SetBg(index);
        GoUtil.TrySendGameEntryBaseInfo(today =>
        {
            foreach (var tier in m_tiers)
            {
                if (today == null)
                    tier.InitNull();
                else
                    tier.Init(today);
            }
        });
    }

    public override void Exit() => EndModeOverMap();
}
