// SOON
public class ViewTiny_Chest : Component
{
    public static ViewTiny_Chest Instance => null!;

    /// <summary>
    /// Readonly fixes the list, not its contents, which callers may change.
    /// </summary>
    public readonly List<int> m_listItemCount = [];
    public bool bChestOneAgain, bChestTenAgain;
    public PropData_Other? m_currCouponBoxData;
}
