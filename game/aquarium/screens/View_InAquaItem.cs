/// <summary>One place of a tank in its list, with a fish or without.</summary>
public sealed class View_InAquaItem : IViewItem
{
    const float TapLock = 0.5f;

    public OnclickOriginal m_btnCell;
    public Label nameLabel, weightLabel;
    public Sprite gradeSprite;
    public ItemStar startSprite;
    public Node maxSprite, selectSp, NullItem, m_goFish;

    public int m_nID { get; private set; }
    public bool isNull => m_nID >= Data_AquaCur.Fishes.Count;

    /// <summary>A fish that the tables no longer have has no name either.</summary>
    public static string NameOf(FishingAquaFish fish) => LocalizationFish.IsExists(fish.m_strFishID) ? LocalizationFish.Get(fish.m_strFishID) : "???";

    public static void ShowName(FishingAquaFish fish, Label name, Sprite grade, ItemStar stars)
    {
        (name.Text, name.Colour) = (NameOf(fish), TargetFishInfo.FishNameColor(fish.m_iGradeFish));
        grade.SpriteName = TargetFishInfo.GradeMedal(Math.Clamp(fish.m_iGradeFish, FishingAquaFish.Grade_D, FishingAquaFish.Grade_SS));
        stars.Star((int)fish.m_nAquaFishUID);
    }

    public void Init(int nID)
    {
        (m_nID, Node.Active) = (nID, true);
        m_btnCell.onClick = _ => ItemClick();
        (NullItem.Active, m_goFish.Active) = (isNull, !isNull);
        IsChecked(false);
        if (isNull)
            return;
        var fish = Data_AquaCur.Fishes[nID];
        ShowName(fish, nameLabel, gradeSprite, startSprite);
        weightLabel.Text = LocalizationFish.GetFishWeight(fish.m_fFishWeight);
        OnLate();
    }

    public void IsChecked(bool isCheck) => (m_btnCell.col.Enabled, selectSp.Active) = (!isCheck && !isNull, isCheck);

    public void ItemClick()
    {
        if (isNull)
            return;
        var bubbles = SingleView<ViewInner_QiPao>.Instance;
        bubbles.ShowIt();
        Tween.Pause(bubbles, TapLock).Then(bubbles.CloseIt);
        ViewInner_InAqua.Instance.Select(m_nID);
        // Last, for the bar's shorter lock would replace it.
        ViewMask.LockSecond(TapLock);
    }

    /// <summary>A fish may grow up while the list is open.</summary>
    protected override void OnLate() => maxSprite.Active = UserInfo.AquaData.IsMaxFish(Data_AquaCur.m_strCurAquaID, m_nID);
}
