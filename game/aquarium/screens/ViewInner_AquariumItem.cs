/// <summary>One tank of the strip. A tap buys it, enters it, or, when it is on screen, lets its buttons rise.</summary>
public sealed class ViewInner_AquariumItem : IViewItem
{
    const float _fTimeMoveY = 0.5f;

    static readonly Vector3 MarkPlace = new(-62, 60, 0), HandPlace = new(0, 24, 0);

    public OnclickOriginal m_btnCell;
    public OnclickEnhance m_btnExpand, m_btnSetMain;
    /// <summary>The heights to which the buttons rise, the lowest first.</summary>
    public Node[] m_tmSlots = [];
    public Sprite bgSprite, m_SprBuyType;
    public Label aquaName, count, m_lblBuyAmount;
    public Node MianSp, m_tmLock, m_goFill, m_goFrame;

    readonly List<OnclickEnhance> popped = [];
    Node _goMark;

    public string m_strAquaID { get; private set; } = "";

    /// <summary>
    /// These three are worked out at each call from the shared data, while the marks on the cell
    /// are set only in Init. After a change of tank the strip must be rebuilt for the marks to
    /// follow.
    /// </summary>
    bool IsOwned => UserInfo.AquaData.IsUserInclude(m_strAquaID);
    bool IsOnScreen => m_strAquaID == Data_AquaCur.m_strCurAquaID;
    bool IsMain => TankId.Same(m_strAquaID, UserInfo.AquaData.m_strMainAquaID);

    static ViewInner_Aquarium Strip => ViewInner_Aquarium.Instance;

    public void Init(string strAquaId)
    {
        m_strAquaID = strAquaId;
        (Node.Name, Node.Active) = (TankId.CellName(strAquaId), true);
        m_btnCell.onClick = _ => OnTap();
        m_btnExpand.onClick = _ => Enlarge();
        m_btnSetMain.onClick = _ => MakeMain();

        (bgSprite.SpriteName, aquaName.Text, count.Text) = (TankId.Icon(strAquaId), TankId.Name(strAquaId), TankId.Fill(strAquaId));
        (MianSp.Active, m_goFrame.Active, m_goFill.Active, m_tmLock.Active) = (IsMain, IsOnScreen, IsOwned, !IsOwned);
        new TankPrice(GameData.GetAquarium(strAquaId)).Show(m_lblBuyAmount, m_SprBuyType);
        // An owned tank is marked only if it can still grow, one not owned only for buying. On the
        // main tank the mark sits at height 14 instead of 60. Without a mark _goMark stays null,
        // which Enlarge allows for.
        if (IsOwned ? TankId.CanGrow(strAquaId) && QuestMarkCtrl.AskCareOf_AquaExtension(strAquaId) : QuestMarkCtrl.AskCareOf_AquaBuy(strAquaId))
            _goMark = VemuUtil.LoadQuestMark(Node, IsMain ? MarkPlace with { Y = 14 } : MarkPlace);
        Guide(LessonLifeCycle.Begin, Node);
    }

    public void IsChecked(bool isCheck) => m_btnCell.col.Enabled = !isCheck;

    /// <summary>Enters the tank, or offers it.</summary>
    public void ItemClick()
    {
        if (IsOnScreen)
            return;
        if (IsOwned)
        {
            Strip.Enter(m_strAquaID);
            return;
        }
        ViewInner_InAqua.Instance.CloseButtonClick();
        Strip.ScaningOtherItemsBtn();
        Offer();
    }

    public void Fold()
    {
        // A cell with nothing out leaves here, so folding the whole strip moves the guiding hand
        // only for a cell that had buttons up.
        if (popped.Count == 0)
            return;
        // Each button is hidden only when its slide has ended, but the list is emptied at once, so
        // a second Fold during the slide does nothing.
        foreach (var button in popped)
            Move(button, 0, shown: false).Then(() => button.Node.Active = false);
        popped.Clear();
        Guide(LessonLifeCycle.Begin, Node);
    }

    void OnTap()
    {
        if (!IsOnScreen)
        {
            ItemClick();
            return;
        }
        // Read before the strip is folded, for that empties popped. Read later it would be false
        // every time, and a second tap would raise the buttons again instead of leaving them down.
        bool wereOut = popped.Count > 0;
        ViewInner_InAqua.Instance.CloseButtonClick();
        Strip.ScaningOtherItemsBtn();
        if (!wereOut)
            PopOut();
    }

    /// <summary>
    /// Needs popped to be empty, which OnTap ensures by folding first. Buttons take the slots in
    /// the order they are added: if the tank can grow and is not the main one, expand gets slot 0
    /// and set-main slot 1; if it cannot grow, set-main gets slot 0. With neither, the flag stays
    /// false and the blank hit box off.
    /// </summary>
    void PopOut()
    {
        if (TankId.CanGrow(m_strAquaID))
            popped.Add(m_btnExpand);
        if (!IsMain)
            popped.Add(m_btnSetMain);
        foreach (var (i, button) in popped.Index())
            Move(button, m_tmSlots[i].Position.Y, shown: true);
        Strip.m_bAquaBtnShowing = popped.Count > 0;
        if (popped.Contains(m_btnExpand))
            Guide(LessonLifeCycle.Ready, m_btnExpand.Node);
    }

    static Tween Move(OnclickEnhance button, float y, bool shown)
    {
        // Running tweens are ended first, or a fold and a rise would pull at the same button. The
        // node is active both ways so that the fade is seen, but a button on its way down takes no
        // tap.
        Tween.KillAll(button.Node);
        Tween.KillAll(button.Sprite);
        (button.Node.Active, button.col.Enabled) = (true, shown);
        button.Sprite.FadeTo(shown ? 1 : 0, _fTimeMoveY);
        return button.Node.MoveYTo(y, _fTimeMoveY);
    }

    void Guide(LessonLifeCycle step, Node target)
    {
        if (!AquaLessons.Follow(m_strAquaID))
            return;
        AquaLessons.Reach(m_strAquaID, step);
        AquaLessons.PointAt(target, HandPlace);
    }

    void Enlarge()
    {
        PlayMove();
        if (_goMark != null)
            _goMark.Destroy();
        Strip.ScaningOtherItemsBtn();
        Offer();
    }

    void MakeMain()
    {
        PlayMove();
        MsgManager.Instance.SetMainAqua(m_strAquaID);
        // This destroys the very cell whose button was tapped, so it has to stay the last step.
        Strip.UpdateItem();
    }

    void Offer()
    {
        // Reported without asking Follow, unlike the steps in Guide, and for an enlargement as
        // well as a purchase.
        AquaLessons.Reach(m_strAquaID, LessonLifeCycle.Ready2);
        ViewTiny_BuyAqua.Offer(m_strAquaID);
    }

    static void PlayMove() => SceneCtrl_Aqua.AquaCoreCtrl.m_SoundObject.PlayAQUAEffectSound(AQUA_EFFECT_SOUND.AquaMove);
}
