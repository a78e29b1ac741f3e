// The masks of the guide outside the match. They answer a touch only on a new player's first way to the water.

/// <summary>Moves the spotlight on to what comes next.</summary>
public sealed class VeMu_MaskSprite : Component, IClickHandler
{
    public void OnClick()
    {
        if (PreStart.FirstGuide)
            VeMu_LeadTutorial.Instance.VeMu_ClickDark();
    }
}

/// <summary>Shows the same thing again.</summary>
public sealed class VeMu_FirstMaskSprite : Component, IClickHandler
{
    public void OnClick()
    {
        if (PreStart.FirstGuide)
            VeMu_LeadTutorial.Instance.FirstGuideClick();
    }
}
