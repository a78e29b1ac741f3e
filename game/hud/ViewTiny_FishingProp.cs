/// <summary>The lake says thanks for a piece of litter. The gifts are already given; this only shows them.</summary>
public class ViewTiny_FishingProp : IView_Tiny
{
    const float FadeTime = 0.15f;
    /// <summary>From each gift to the next.</summary>
    const float GiftGap = 0.55f;

    public OnclickEnhance m_SureBtn, m_CloseBtn;
    public Sprite m_tPropShow;
    /// <summary>One of each for every gift: its cell, its picture, its count and its name.</summary>
    public Sprite[] icon = [], m_icon = [];
    public Label[] m_lNum = [], m_lName = [];

    public static ViewTiny_FishingProp Instance => SingleView<ViewTiny_FishingProp>.Instance;

    public void init(string propid, string[] awardid, int[] count)
    {
        m_tPropShow.SpriteName = "item/" + propid;
        foreach (var (slot, cell) in icon.Index())
        {
            cell.Node.Active = slot < awardid.Length;
            if (!cell.Node.Active)
                continue;
            cell.SpriteName = StoreInfo.GradeSprite(StoreBaseItem.CreateStoreItemData(awardid[slot]).m_nGrade);
            m_icon[slot].SpriteName = "item/" + awardid[slot];
            m_icon[slot].Alpha = 0;
            m_lNum[slot].Text = VemuUtil.Times(count[slot]);
            m_lName[slot].Text = LocalizationFish.Get(awardid[slot]);
        }
    }

    public void Show() => PopUp();

    public void Hide()
    {
        VoiceCtrl_UI.Instance.PlayUISound(UI_SOUND.PublicOut);
        RoleValueCtrl.PlayFireWork(false);
        ViewEffectCtrl.Close_TinyA1(this);
    }

    public override void In()
    {
        base.In();
        StartRoutine(showPropAward());
    }

    public override void OnTinyEscape() => Hide();

    protected override void OnCreated()
    {
        base.OnCreated();
        m_SureBtn.onClick = m_CloseBtn.onClick = _ => Hide();
    }

    Steps showPropAward()
    {
        foreach (var gift in m_icon)
        {
            gift.FadeTo(1, FadeTime);
            yield return Seconds(GiftGap);
        }
    }
}
