/// <summary>A fish's growth as a bar of its own, with the price travelling at the end of the fill.</summary>
public sealed class ViewInner_GrowthSlider : GrowthDisplay
{
    /// <summary>From here on the travelling price would cover the final one.</summary>
    const int MarkerEnds = 80;

    public Node NowPrice;

    protected override string GrownKey => "_GrowthMax";

    public void Show() => In();

    protected override void ShowPercent(int percent)
    {
        NowPrice.Active = percent < MarkerEnds;
        NowPrice.Position = NowPrice.Position with { X = sliderSprite.Width * (percent - 50) / 100 };
    }
}
