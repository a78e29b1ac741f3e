/// <summary>
/// A reward pops up, hangs a moment and flies to where it belongs. It only shows: whoever starts it grants the reward.
/// Add one to a new copy of the view "Viewtiny_GetRewardAnimation" and call Init; the copy removes itself.
/// </summary>
public abstract class GiveGiftAnimation : Component
{
    protected const float Beat = 0.2f;
    protected const float FlightTime = 0.6f;

    /// <summary>Where it pops up, and how large. Set them before Init.</summary>
    public Vector3 InitPanelPosition, InitScale_ = Vector3.One;

    /// <summary>The picture of gold and jewels.</summary>
    public string SpriteName = "Atlas_Store7";

    /// <summary>Where the picture flies to; where the amount appears, and where it rises to.</summary>
    protected Vector3 Position_RewardTo, Position_NumberFrom, Position_NumberTo;
    protected Node ParticalEffObj, ParticalEffObj_1;
    protected Sprite AnimationSp;
    protected Picture AnimationPic;
    protected Widget RewardCountObj;

    public virtual void Init(int count, string? texturename, SerialClass? sc, bool chestBox)
    {
        ParticalEffObj = Node.FindBelow("ParticleEffObj");
        ParticalEffObj_1 = Node.FindBelow("ParticleEffObj_1");
        AnimationSp = Node.FindBelow("RewradItem_AtlaPic").Get<Sprite>();
        AnimationSp.SpriteName = SpriteName;
        AnimationPic = Node.FindBelow("RewradItem_Pic").Get<Picture>();
        RewardCountObj = Node.FindBelow("RewardCountObj").Get<Widget>();
        RewardCountObj.Node.Get<Label>("CountLb").Text = $"{count:n0}";
        AnimationPic.Texture = RewardCountObj.Node.Get<Picture>("RewardItemTexture").Texture =
            Resources.Load<Texture>(IconManager.ICONPATH_ITEM + texturename);
        SetInitPos();
        Node.Scale = InitScale_;
        StartRoutine(Play(sc ?? new()));
    }

    public void SetInitPos() => Node.Position = InitPanelPosition;
    public void SetParticleEff(bool show) => ParticalEffObj.Active = show;
    public void SetParticleEff_1(bool show) => ParticalEffObj_1.Active = show;
    public void SetInitAnim(bool show) => AnimationSp.Node.Parent!.Active = show;
    public void SetInitPic(bool show) => AnimationPic.Node.Parent!.Active = show;

    protected abstract Steps DoMove(SerialClass sc);

    /// <summary>A point of the screen, as seen from where the reward pops up.</summary>
    protected Vector3 OnScreen(float x, float y) => new(x - InitPanelPosition.X, y - InitPanelPosition.Y, 0);

    protected static Tween PopUp(Widget picture, float fromScale, float toScale)
    {
        picture.Node.Scale = new(fromScale);
        picture.Node.ScaleTo(toScale, Beat);
        return picture.FadeTo(1, Beat);
    }

    protected Tween Fly(Widget picture, Vector3 to, float toScale)
    {
        ParticalEffObj.MoveTo(to, FlightTime);
        picture.Node.ScaleTo(toScale, FlightTime);
        return picture.Node.Parent!.MoveTo(to, FlightTime);
    }

    /// <summary>The part that gold and jewels share: the picture flies to the counter, and the amount appears below it.</summary>
    protected Steps FlyCurrency(SerialClass sc, float hangScale, float endScale)
    {
        const float firstScale = 2.25f;
        ParticalEffObj.Active = sc.ParticleEff1_Active;
        yield return Seconds(2 * Beat);
        yield return PopUp(AnimationSp, firstScale, firstScale * hangScale);
        ParticalEffObj_1.Active = sc.ParticleEff2_Active;
        yield return Seconds(sc.Remain_Time);
        yield return Fly(AnimationSp, Position_RewardTo, firstScale * endScale);
        RewardCountObj.Node.Position = Position_NumberFrom;
        yield return AnimationSp.FadeTo(0, 0.3f);
        yield return RewardCountObj.FadeTo(1, Beat);
    }

    Steps Play(SerialClass sc)
    {
        yield return StartRoutine(DoMove(sc));
        yield return NextFrame;
        Node.Destroy();
    }
}
