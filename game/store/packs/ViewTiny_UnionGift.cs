/// <summary>The monthly pack of one carrier.</summary>
public class ViewTiny_UnionGift : PackPopup
{
    public static void End()
    {
        Player.m_bGiftUnionMonth = true;
        CloseIfOpen<ViewTiny_UnionGift>();
    }

    public static void ChangeButtonName() => SingleView<ViewTiny_UnionGift>.Instance.SayClaim();

    public void Show() => Open(Packs.Union, GiftStatisPlace.MainPress);

    protected override void Fill()
    {
        base.Fill();
        // Appends to the price that base.Fill has just written, so it must come second; without a
        // fresh price the suffix would pile up.
        m_NowPrice.Text += LocalizationFish.Get("/月");
    }
}
