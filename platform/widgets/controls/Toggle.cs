namespace Platform;

/// <summary>A switch that a click on its node's hit box turns on and off. All its parts may be left out.</summary>
public sealed class Toggle : Component, IClickHandler
{
    const float SlideSeconds = 0.15f;

    /// <summary>Active only while it is on, and only while it is off.</summary>
    public Node WhenOn = null!, WhenOff = null!;
    /// <summary>Slides to x = KnobTravel when on, and as far to the left when off.</summary>
    public Node Knob = null!;
    public float KnobTravel = 24;
    /// <summary>Among the toggles below one parent with the same group, only one is on. 0: no group.</summary>
    public int Group;

    [Copied] bool isOn;

    /// <summary>After every change, also one made by code.</summary>
    public event Action<bool>? Changed;

    public bool IsOn
    {
        get => isOn;
        set
        {
            if (isOn == value)
                return;
            isOn = value;
            if (ActiveAndEnabled)
                Show(slide: true);
            if (value && Group != 0)
                SwitchOthersOff();
            Journal.Guard(Changed, value);
        }
    }

    void IClickHandler.OnClick()
    {
        if (Enabled)
            IsOn = !IsOn || Group != 0;
    }

    protected internal override void OnEnabled() => Show(slide: false);

    void SwitchOthersOff()
    {
        var parent = Node == null ? null : Node.Parent;
        for (int i = 0; parent != null && i < parent.Count; i++)
            if (parent[i].Get<Toggle>() is var other && other != null && other != this && other.Group == Group)
                other.IsOn = false;
    }

    void Show(bool slide)
    {
        if (WhenOn != null)
            WhenOn.Active = isOn;
        if (WhenOff != null)
            WhenOff.Active = !isOn;
        if (Knob == null)
            return;
        float x = isOn ? KnobTravel : -KnobTravel;
        Tween.KillAll(Knob);
        // Tweens stand still with the game's time, and a pause screen has switches too.
        if (slide && Clock.Scale > 0)
            Knob.MoveXTo(x, SlideSeconds);
        else
            Knob.Position = Knob.Position with { X = x };
    }
}
