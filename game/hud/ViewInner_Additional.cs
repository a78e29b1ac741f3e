/// <summary>Slides by after each cast: its grade, and what tackle and cast add to the weight and rarity of the fish.</summary>
public sealed class ViewInner_Additional : IViewInner
{
    const float SlideWay = 640;

    static readonly string[] gradePictures = ["img_juesuan_normal", "img_juesuan_great", "img_juesuan_perfect"];

    public Sprite m_sprCastAddState;
    public NuTweenPosition tp;
    public NuTweenAlpha ta;
    /// <summary>Rod, reel, lure, drink. Only what adds something shows.</summary>
    public Sprite[] weightIcons = [], rareIcons = [];
    public Label weightLabel, rareLabel;

    /// <param name="castAddState">1 normal, 2 great, 3 perfect.</param>
    public void Go(int castAddState, ActionDefault? actEnd)
    {
        if (castAddState >= 1 && castAddState <= gradePictures.Length)
            m_sprCastAddState.SpriteName = gradePictures[castAddState - 1];
        StartRoutine(_Go(actEnd));
    }

    Steps _Go(ActionDefault? actEnd)
    {
        yield return Seconds(0.5f);
        ShowBonuses();
        tp.from = new(-SlideWay, 0, 0);
        tp.ResetToBegin();
        In();
        tp.PlayForward();
        ta.PlayForward();
        yield return Seconds(1.5f);
        tp.from = new(SlideWay, 0, 0);
        tp.PlayReverse();
        ta.PlayReverse(0.3f);
        yield return Seconds(tp.duration);
        actEnd?.Invoke();
        yield return Seconds(0.2f);
        Out();
        Suicide();
    }

    void ShowBonuses()
    {
        var tackle = EquipInfo.GetCurEquip;
        // The last bit of a float must not cost a whole percent.
        float castWeight = MathF.Floor(CastingResultData.fAdjustWeightAddition * 100 + 0.001f);
        ShowLine(weightLabel, weightIcons, castWeight,
            [tackle.m_fRodWeightAdd * 100, tackle.m_fReelWeightAdd * 100, tackle.m_fLureWeightAdd, tackle.m_fBreadWeightAdd]);
        ShowLine(rareLabel, rareIcons, CastingResultData.fAdjustAddition * 100,
            [tackle.m_fRodRareAdd * 100, tackle.m_fReelRareAdd * 100, tackle.m_fLureRareAdd, tackle.m_fBreadRare]);
    }

    static void ShowLine(Label label, Sprite[] icons, float castPercent, float[] tacklePercents)
    {
        label.Text = $"{tacklePercents.Sum():0.#}% + {castPercent:0.#}%";
        for (int i = 0; i < icons.Length; i++)
            icons[i].Node.Active = tacklePercents[i] > 0;
    }
}
