// The decorations of a theme, a creator and a product for each. They keep nothing: all state is the model's.

public interface TrinketCreator_Factory
{
    TrinketProduct_Factory Factory();
}

public interface TrinketProduct_Factory
{
    void Product(Node Parent, ThemeModel themeModel);
}

public static class TrinketFactoryTools
{
    /// <summary>
    /// For a maker that MakeChoice refuses, the null skips both Factory and Product, and the scene
    /// goes without that decoration.
    /// </summary>
    public static void main(TrinketCreator_Factory maker, Node Parent, ThemeModel themeModel) => MakeChoice(maker)?.Factory().Product(Parent, themeModel);

    static TrinketCreator_Factory? MakeChoice(TrinketCreator_Factory maker)
    {
        // A new creator must be added to this list, or it is logged as an error and never builds.
        // Null fails the test too.
        if (maker is Moon_Creator or Tower_Creator or NormalGift_Creator or SpecialGift_Creator or SantaClaus_Creator or Shadow_Creator or Sleigh_Creator)
            return maker;
        Journal.Write("没有要创建的小饰品的类型", Severity.Error);
        return null;
    }
}

public abstract class TrinketCreator<T> : TrinketCreator_Factory where T : TrinketProduct_Factory, new()
{
    /// <summary>
    /// Each call makes a new product. The towerP and santaClausP of the model are therefore other
    /// objects than those that build, and the two meet only through the model's planes, timers and
    /// states.
    /// </summary>
    public TrinketProduct_Factory Factory() => new T();
}

public sealed class Moon_Creator : TrinketCreator<Moon_Product>;
public sealed class Tower_Creator : TrinketCreator<Tower_Product>;
public sealed class Sleigh_Creator : TrinketCreator<Sleigh_Product>;
public sealed class SantaClaus_Creator : TrinketCreator<SantaClaus_Product>;
public sealed class Shadow_Creator : TrinketCreator<Shadow_Product>;
public sealed class NormalGift_Creator : TrinketCreator<NormalGift_Product>;
public sealed class SpecialGift_Creator : TrinketCreator<SpecialGift_Product>;

public sealed class Moon_Product : TrinketTools
{
    public override void Product(Node Parent, ThemeModel themeModel) => themeModel.Moon.Build(Parent);
}

public sealed class Tower_Product : TrinketTools
{
    public override void Product(Node Parent, ThemeModel themeModel) => themeModel.Tower.Build(Parent);

    /// <summary>One frame of the tower that comes and goes.</summary>
    public void Go(ThemeModel model)
    {
        // The timer starts at 120 seconds and runs only once the tower is built, as OnFrame asks
        // for Show first. The first turn fades the tower out, the next one, 120 seconds later,
        // fades it in.
        if (Timer_TrinketTools(ref model.timer, model.originalTimer))
            AppearTimer_TrinketTools(model.Tower, ref model.towerState);
    }
}

/// <summary>Built like the boats, so that it takes the light of the night and rocks as they do.</summary>
public sealed class Sleigh_Product : TrinketTools
{
    public override void Product(Node Parent, ThemeModel themeModel)
    {
        themeModel.Sleigh = Resources.Make("Item/Boat/Bo_0010", Parent);
        themeModel.Sleigh.Name = "Sleigh";
        // The layer is the parent's, while the planes take the fixed scenery layer.
        themeModel.Sleigh.SetLayerBelow(Parent.Layer);
    }
}

public sealed class SantaClaus_Product : TrinketTools
{
    public override void Product(Node Parent, ThemeModel themeModel) => themeModel.SantaClaus.Build(Parent);

    /// <summary>One frame of his gallop, and of the wait for his next flight.</summary>
    public void GoSantaClaus(ThemeModel model)
    {
        // TextureRun divides by the number of frames, so the list must not be empty. The plane is
        // built only when its own picture exists, and that is also the first frame of the list.
        // Six frames at 0.2 seconds make a round of 1.2.
        TextureRun(ref model.inittime_SantaClaus, ref model.lasttime_SantaClaus, model.spacetime_SantaClaus, ref model.pictureindex_SantaClaus,
            model.SantaClausTextureList, model.SantaClaus.Material);
        // The first flight is due after 20 seconds, later ones every 120. In the main scene no
        // flight starts, yet the state still turns, so the direction alternates all the same.
        if (Timer_TrinketTools(ref model.santaClausTimer, model.santaClausOriginalTimer))
            SantaClaus_TrinketTools(model.SantaClaus, ref model.santaClausState);
    }
}

public sealed class Shadow_Product : TrinketTools
{
    public override void Product(Node Parent, ThemeModel themeModel) => themeModel.Shadow.Build(Parent);
}

public sealed class NormalGift_Product : TrinketTools
{
    /// <summary>
    /// MakeChoice lets this creator through, so the log entry is all that comes of it; no node is
    /// built.
    /// </summary>
    public override void Product(Node Parent, ThemeModel themeModel) => Journal.Write("普通圣诞礼包的创建", Severity.Error);
}

public sealed class SpecialGift_Product : TrinketTools
{
    public override void Product(Node Parent, ThemeModel themeModel) => Journal.Write("特殊圣诞大礼包的创建", Severity.Error);
}
