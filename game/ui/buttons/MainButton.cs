/// <summary>Which button the Enter key presses: the one warm button that a finger could reach, and never one that costs anything.</summary>
public static class MainButton
{
    static readonly string[] warmPictures = ["-primary", "-claim"];
    static readonly char[] moneySigns = ['¥', '￥', '元', '$'];

    /// <summary>The Enter key was struck in this step, and is meant for the screen.</summary>
    public static bool IsAsked => Keys.Pressed(Key.Enter) && !UISceneManager.EscapeLock && !TextField.Typing;

    /// <summary>Null when there is none, or a choice between several.</summary>
    public static ClickDad? Below(Node screen) => screen.AllBelow<ClickDad>().FindAll(button => IsWarm(button) && IsInReach(button)) is [var only] ? only : null;

    /// <summary>While the input is locked the key presses nothing, but it has met the button.</summary>
    public static void Press(ClickDad? button)
    {
        if (button == null || !IsInReach(button) || Costs(button))
            return;
        TapSeries.Strike(button.col);
        if (!ViewMask.IsLock)
            button.ClickJudge();
    }

    static bool IsWarm(ClickDad button) => button.Sprite != null && warmPictures.Any(button.Sprite.SpriteName.EndsWith);

    static bool IsInReach(ClickDad button) => button.isEnabled && ViewMask.At(UiRoot.ToUi(button.Node.WorldPosition)) == button.col;

    static bool Costs(ClickDad button) => button.Costs
        || button.Node.AllBelow<PriceLabel>().Any(price => price.AsksForPayment)
        || button.Node.AllBelow<Label>().Any(label => label.Text.IndexOfAny(moneySigns) >= 0);
}
