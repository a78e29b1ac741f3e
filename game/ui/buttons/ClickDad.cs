/// <summary>A button: it turns the touches on its hit box into clicks, and shows when it is pressed or switched off.</summary>
public abstract class ClickDad : Component, IPressHandler, IDoubleClickHandler
{
    /// <summary>Real seconds: in the game's own time a button of the pause box would stay deaf for good.</summary>
    const double RepeatGuard = TapSeries.Rest;
    const double DoubleClickGap = 0.05;
    const float Paleness = 0.6f;

    public delegate void VoidDelegate(Node go);
    public delegate void BoolDelegate(Node go, bool pressed);

    /// <summary>Sprite names; empty: the button keeps its picture.</summary>
    public string m_strPress = "", m_strDisable = "";
    /// <summary>It pays without showing a price: no key presses it.</summary>
    public bool Costs;
    /// <summary>It spends gold, jewels, keys or money, sells, or answers for good. What has Costs, or wears the colour of danger, does so anyway.</summary>
    public bool Takes;
    public VoidDelegate? onClick, onDoubleClick;
    public BoolDelegate? onPress;

    string m_strDefault = "";
    Tween? recovery;
    double lastClick = double.NegativeInfinity, time1 = double.NegativeInfinity;

    /// <summary>For a second listener, beside the screen that owns the button.</summary>
    public event VoidDelegate? onClick_Act, onDoubleClick_Act;
    public event BoolDelegate? onPress_Act;

    /// <summary>False to a hurried hand, when it takes something.</summary>
    public bool Listens => !TakesSomething || TapSeries.IsAllOn(col);

    bool TakesSomething => Takes || Costs || Sprite != null && Sprite.SpriteName.Contains("-danger");

    public HitBox col => field != null ? field : field = Node.Get<HitBox>();
    public Label Text => field != null ? field : field = FindLabel();
    public Sprite Sprite => field != null ? field : field = FindSprite();

    public bool isEnabled
    {
        get => Enabled && col != null && col.Enabled;
        set
        {
            if (col == null || col.Enabled == value)
                return;
            col.Enabled = value;
            Wear(m_strDisable, on: !value);
        }
    }

    /// <param name="face">A picture that has a pressed one.</param>
    public void SetFace(string face) => (Sprite.SpriteName, m_strPress) = (face, face + "-pressed");

    public void SetText(string content, bool fromLocalization = true)
    {
        if (Text == null)
            Journal.Write("SetText Error. Label is Null. btnName:" + Node.Name, Severity.Error);
        else
            Text.Text = fromLocalization ? LocalizationFish.Get(content) : content;
    }

    /// <summary>A click from code. Like a tap it is dropped within a second of the last one.</summary>
    public void CallClick() => Click();

    /// <summary>The next click counts, however soon after the last it comes.</summary>
    public void ClearRepeatGuard() => lastClick = double.NegativeInfinity;

    public virtual void OnPress(bool pressed)
    {
        Wear(m_strPress, pressed);
        onPress?.Invoke(Node, pressed);
        onPress_Act?.Invoke(Node, pressed);
    }

    /// <summary>Every click comes here too: the second of a double click arrives twice in one frame.</summary>
    public void OnDoubleClick()
    {
        if (Clock.RealTime - time1 < DoubleClickGap)
        {
            onDoubleClick?.Invoke(Node);
            onDoubleClick_Act?.Invoke(Node);
        }
        time1 = Clock.RealTime;
    }

    /// <summary>A click by hand or key.</summary>
    public void ClickJudge()
    {
        if (Listens)
            Click();
        else
            TurnPale();
    }

    void Click()
    {
        if (Clock.RealTime - lastClick <= RepeatGuard)
            return;
        lastClick = Clock.RealTime;
        onClick?.Invoke(Node);
        onClick_Act?.Invoke(Node);
    }

    /// <summary>Shows that the tap was heard, and that the next one counts when the colour is back.</summary>
    void TurnPale()
    {
        // In a pause no colour would come back.
        if (Sprite == null || Clock.Scale == 0)
            return;
        recovery?.Kill();
        Sprite.Alpha = Paleness;
        recovery = Tween.Pause(Sprite, (float)TapSeries.Rest).Then(() => Sprite.Alpha = 1);
    }

    // The picture to go back to is read late, for screens give their buttons other colours.
    void Wear(string name, bool on)
    {
        if (name == "" || Sprite == null)
            return;
        string shown = Sprite.SpriteName;
        if (shown != m_strPress && shown != m_strDisable)
            m_strDefault = shown;
        if (on || (shown == name && m_strDefault != ""))
            Sprite.SpriteName = on ? name : m_strDefault;
    }

    Label FindLabel()
    {
        var child = Node.FindBelow("text");
        return child == null ? null! : child.Get<Label>();
    }

    Sprite FindSprite()
    {
        var own = Node.Get<Sprite>();
        return own != null ? own : Node.Get<Sprite>("bg");
    }
}
