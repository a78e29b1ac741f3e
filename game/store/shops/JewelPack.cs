/// <summary>One pack in the jewel shop.</summary>
public class JewelPack : Component
{
    public OnclickEnhance bgBtn;
    public Label AddCount, ExteralAdd, multyTxt;
    /// <summary>The sign of a pack whose jewels an activity has multiplied, and the frame of the best offer.</summary>
    public Node FristPayDoubleSign, m_goBest;

    public void Init(JewelOffer offer)
    {
        var pack = offer.Pack;
        bgBtn.onClick = _ => JewelOffers.Buy(offer);
        bgBtn.SetText(offer.PriceText, fromLocalization: false);
        AddCount.Text = $"{offer.Jewels:n0}";
        int ratio = int.TryParse(GameData.Active_DIC.GetValueOrDefault($"d{pack.m_iIdx + 1}"), out int given) ? given : 1;
        FristPayDoubleSign.Active = ratio > 1 && (pack.m_iOrginalJewel == 0 || pack.m_iJewel / pack.m_iOrginalJewel != 1);
        ExteralAdd.Text = LocalizationFish.Get("原:{0}钻石", pack.m_iOrginalJewel);
        multyTxt.Text = VemuUtil.Times(ratio);
        m_goBest.Active = pack.m_bHot;
        if (pack.m_bHot)
            bgBtn.SetFace("parts/btn-s-primary");
    }
}
