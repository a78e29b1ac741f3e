/// <summary>One chest on the pier. It makes room for the chosen one, and is hauled up into the light to be opened.</summary>
public class PierChest : Component
{
    const int LidFrames = 6;
    const float FrameSeconds = 0.05f, ShutSeconds = 0.3f;

    public ChestType type;
    public NumMarkType keyMark;
    public OnclickEnhance m_btn;
    /// <summary>The chest without its name and shadow; it stands on its node.</summary>
    public Widget body;
    public Sprite lid;
    /// <summary>Its pictures are this name and a number from 1.</summary>
    public string frames = "";
    public Node nameOn, nameOff, keys, coins, guide, questMark;
    /// <summary>Dims the pier behind a chest that is being opened.</summary>
    public Widget dusk;
    /// <summary>Its x, by the chest that is chosen.</summary>
    public float[] places = [];
    public float chosenScale, asideScale, liftedScale, liftedY, duskAlpha;

    protected override void OnCreated() => MarkMgr.Instance.SignMarkNew(new() { m_eType = keyMark, m_goParent = keys });

    public void Stand(ChestType chosen, float seconds)
    {
        nameOn.Active = chosen == type;
        nameOff.Active = chosen != type;
        Tween.KillAll(Node);
        Node.MoveXTo(places[(int)chosen], seconds);
        Node.ScaleTo(chosen == type ? chosenScale : asideScale, seconds).With(Ease.OutBack);
    }

    public void Rattle() => body.Node.Get<ClipPlayer>().Play();

    public void Lift(float seconds)
    {
        body.Order = dusk.Order + 1;
        dusk.FadeTo(duskAlpha, seconds);
        body.Node.MoveTo(new(-Node.Position.X / chosenScale, liftedY, 0), seconds).With(Ease.OutBack);
        body.Node.ScaleTo(liftedScale, seconds);
    }

    public void Open()
    {
        coins.Active = true;
        StartRoutine(RaiseLid());
    }

    public void Shut()
    {
        lid.SpriteName = frames + 1;
        body.Order = 0;
        dusk.FadeTo(0, ShutSeconds);
        body.Node.MoveTo(Vector3.Zero, ShutSeconds).With(Ease.InQuad);
        body.Node.ScaleTo(1, ShutSeconds);
    }

    Steps RaiseLid()
    {
        for (int frame = 2; frame <= LidFrames; frame++)
        {
            yield return Seconds(FrameSeconds);
            lid.SpriteName = frames + frame;
        }
    }
}
