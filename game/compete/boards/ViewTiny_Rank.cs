/*
 * Shows the world's or the friends' board of the fish just landed, together with the player's own
 * weight and place. LoadData has to come first, since everything else reads the data and the two
 * own entries it keeps; RankCtrl.Filled calls it before handing the view out. Show and ShowUpView
 * both go through _changeView, which builds Lines and fills the list from them. Show then simply
 * pops up, while ShowUpView runs RankUp, a timed sequence that calls actEndJudge near its end.
 */
using static Go.Rank;

/// <summary>The boards of the fish just landed. When the player has climbed, it opens by itself and shows him off.</summary>
public sealed class ViewTiny_Rank : OncePopup
{
    const float Beat = 0.1f, FadeSeconds = 0.25f, BeforeOwnLine = 0.2f, OwnLineSeconds = 0.4f, BeforeFireworks = 0.15f, AfterFireworks = 0.3f;
    const float OwnLineScale = 1.2f;

    public LongList m_list;
    public Label m_lblTitle, m_lblFishName, m_lblSelfWeight, m_lblSelfRank;
    public Widget m_widgetBG, m_widgetYes;
    public ClipPlayer m_animBegin, m_animWingsFly;

    ResRankData _data = null!;
    Go.Rank _selfFriendRank = null!, _selfWorldRank = null!;

    /// <summary>The board that is shown.</summary>
    public List<Go.Rank> Lines { get; private set; } = [];

    /// <summary>
    /// Gives -1 when the player is not on the board, so check it before revealing a line.
    /// </summary>
    int OwnLine => Lines.FindIndex(line => line.PlayerInfo.UID == GoUtil.UID);

    public static string TitleOf(bool isWorld) => LocalizationFish.Get(isWorld ? "_Rank_World" : "_Rank_Friends");

    public void LoadData(ResRankData data, Go.Rank self)
    {
        (_data, _selfFriendRank) = (data, self);
        // A separate entry, because the player's place differs between the boards and FriendsBoard
        // writes its own number into the entry it gets.
        _selfWorldRank = new() { RankIdx = data.Self.RankIdx, Weight = data.Self.Weight, PlayerInfo = self.PlayerInfo };
        m_lblFishName.Text = LocalizationFish.Get(TargetFishInfo.CurFishData.m_strID);
        m_lblSelfWeight.Text = RankBaseItem.WeightText(self.Weight);
    }

    public void Show(bool isWorld)
    {
        _changeView(isWorld);
        PopUp();
    }

    public void ShowUpView(Action<bool> actEndJudge)
    {
        // The world's board wins when the player has climbed on both.
        _changeView(_data.S == 1);
        m_widgetBG.Alpha = m_widgetYes.Alpha = 0;
        ViewEffectCtrl.Show_TinyA1(this);
        StartRoutine(RankUp(_data.S == 1, actEndJudge));
    }

    void _changeView(bool isWorld)
    {
        // With ten entries in WTop and four in WNear, the player's own makes fifteen lines, and
        // the mark for the left-out places goes on index 10, the first after the top.
        bool hasNear = isWorld && !_data.UpTop && _data.WNear.Count > 0;
        Lines = !isWorld ? RankCtrl.FriendsBoard(_data.F, _selfFriendRank)
            : [.. _data.WTop.Concat(hasNear ? [.. _data.WNear, _selfWorldRank] : []).OrderBy(line => line.RankIdx)];
        m_list.Show<RankBaseItem>(Lines.Count, (row, index) =>
        {
            row.Set(Lines[index]);
            row.m_goWorldLine.Active = hasNear && index == _data.WTop.Count;
        });
        m_list.Value = m_list.ValueOf(OwnLine);
        m_lblTitle.Text = TitleOf(isWorld);
        // Read only after Lines is built, as FriendsBoard has then renumbered the friends' entry.
        // A place of 0 shows "---".
        int place = (isWorld ? _selfWorldRank : _selfFriendRank).RankIdx;
        m_lblSelfRank.Text = place > 0 ? RivalRow.PlaceText(place) : RivalRow.Nobody;
    }

    Steps RankUp(bool isWorld, Action<bool> actEndJudge)
    {
        // The mask is held through the last pause, so it outlasts the call to actEndJudge.
        using (ViewMask.Hold())
        {
            VoiceCtrl_UI.Instance.PlayUISound(UI_SOUND.BookGetItem);
            m_animBegin.Play("Rank_UpStart");
            yield return Seconds(m_animBegin.Length("Rank_UpStart") + Beat);
            m_widgetBG.FadeTo(1, FadeSeconds);
            m_animWingsFly.Play("wingsFly");
            if (OwnLine >= 0)
                yield return StartRoutine(BringOwnLine(waits: !isWorld));
            m_widgetYes.FadeTo(1, FadeSeconds);
            yield return Seconds(BeforeFireworks);
            RoleValueCtrl.PlayFireWork(true);
            actEndJudge(true);
            yield return Seconds(AfterFireworks);
        }
    }

    /// <param name="waits">Among friends the line comes last, and to a sound of its own.</param>
    Steps BringOwnLine(bool waits)
    {
        // The row's background starts unseen at 1.2 times its size. For the world's board the
        // routine ends at once and the tweens run on beside the next steps; among friends it takes
        // 0.2 + 0.4 seconds before the sound.
        var line = m_list.Reveal<RankBaseItem>(OwnLine).m_spBg;
        (line.Alpha, line.Node.Scale) = (0, new(OwnLineScale));
        if (waits)
            yield return Seconds(BeforeOwnLine);
        line.FadeTo(1, OwnLineSeconds);
        line.Node.ScaleTo(1, OwnLineSeconds);
        if (!waits)
            yield break;
        yield return Seconds(OwnLineSeconds);
        VoiceCtrl_UI.Instance.PlayUISound(UI_SOUND.Record);
    }
}
