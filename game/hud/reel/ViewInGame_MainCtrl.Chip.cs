// What the championships add to the reel: casts that are counted, and the chip's button beside it.
public sealed partial class ViewInGame_MainCtrl
{
    const float ChipCardStay = 2, ChipCardFade = 0.5f;

    public OnclickEnhance chipBtn;
    public Sprite chip;
    public Node chipLight, chipOpenEffect;
    /// <summary>Says for a moment that the chip is armed, or put away.</summary>
    public Widget m_tweenChipDetail;
    public Node chipUse, chipCancel;
    public Label chipHitText;

    Routine? hideChipDetailCor;

    /// <summary>The button is there between two casts, grey while the chip rests.</summary>
    public void SetChipState()
    {
        chipBtn.Node.Active = Player.championshapeIsOpen && m_bTweenReelActive && m_eReelState <= REEL_STATE.ReadyToCast && !TUI_WorldSphere.sm_bTutorial;
        chip.Grey = ViewTiny_ChipUse.MinutesLeft > 0;
        chipLight.Active = ChipData.isChipUse;
        m_tweenChipDetail.Node.Active = chipOpenEffect.Active = false;
    }

    public void OpenChip()
    {
        if (ChipData.isChipUse)
            SetChipCancel();
        else
            ViewTiny_ChipUse.Instance.Show();
    }

    public void OnChipChanged()
    {
        SetChipState();
        EquipInfo.RefreshUserDamage();
        ViewTiny_TiggerStartFishShow.FirstShow();
        if (ChipData.isChipUse)
            SetChipUse();
    }

    /// <summary>A chip that no fight has taken goes back unused.</summary>
    public static void OnFightEscape() => ChipData.isChipUse = false;

    protected override void OnEnabled() => OnFightEscape();

    static bool CheckChampionship()
    {
        if (!TUI_WorldSphere.sm_bChampionshapes)
            return true;
        if (!ChampionshapesSaveDate.isRightTime)
            CommonUIReminder.ShowCommonMark("比赛已结束!");
        else if (ChampionshapesSaveDate.CastsLeft < 1)
            ViewTiny_ChampionshapeBuyChance.Instance.Show();
        else
            return true;
        return false;
    }

    void SetChipUse()
    {
        chipOpenEffect.Active = true;
        ShowChipDetail();
    }

    void SetChipCancel()
    {
        OnFightEscape();
        OnChipChanged();
        ShowChipDetail();
    }

    void ShowChipDetail()
    {
        chipHitText.Text = $"+{Player.chipExtraHit:n0}";
        chipUse.Active = ChipData.isChipUse;
        chipCancel.Active = !ChipData.isChipUse;
        StopRoutine(hideChipDetailCor);
        hideChipDetailCor = StartRoutine(FlashChipDetail());
    }

    Steps FlashChipDetail()
    {
        Tween.KillAll(m_tweenChipDetail);
        m_tweenChipDetail.Alpha = 1;
        m_tweenChipDetail.Node.Active = true;
        yield return Seconds(ChipCardStay);
        yield return m_tweenChipDetail.FadeTo(0, ChipCardFade);
        m_tweenChipDetail.Node.Active = false;
    }
}
