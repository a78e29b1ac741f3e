/// <summary>The fishing line that holds the chosen chest. It sags a little on its way from its node down to the lid, and ends in bead and hook.</summary>
public class VeMu_Line : Component
{
    public ViewTiny_Chest chest;
    public Node line, hook;
    /// <summary>From which it hangs. Gone while a prize is held up, whose headline may stand in its place.</summary>
    public Widget sign;
    /// <summary>Thin widgets that hang from their nodes and together make the curve.</summary>
    public Widget[] pieces = [];
    /// <summary>Where it ends, from the chest's foot.</summary>
    public Vector3 hookPlace;
    /// <summary>How far below the straight way its middle lies.</summary>
    public float sag;

    const float SignSeconds = 0.2f;
    bool signHangs = true;

    protected override void OnLate()
    {
        bool hangs = chest.m_bDrawFishLine && OpenPopups.Top is not PrizePopup;
        if (signHangs != hangs)
        {
            signHangs = hangs;
            Tween.KillAll(sign);
            sign.FadeTo(signHangs ? 1 : 0, SignSeconds);
        }
        line.Active = hangs && chest.m_CurrChestType != ChestType.Nil;
        if (!line.Active)
            return;
        var lid = Vector3.Transform(hookPlace, chest.Chosen.body.Node.World);
        var way = UiRoot.ToUi(lid) - UiRoot.ToUi(Node.WorldPosition);
        Vector2 Along(float t) => way * t - Vector2.UnitY * (sag * 4 * t * (1 - t));
        for (int i = 0; i < pieces.Length; i++)
        {
            var from = Along((float)i / pieces.Length);
            var piece = Along((i + 1f) / pieces.Length) - from;
            pieces[i].Node.Position = new(from, 0);
            pieces[i].Node.Angles = new(0, 0, float.RadiansToDegrees(MathF.Atan2(piece.X, -piece.Y)));
            pieces[i].Node.Scale = new(1, piece.Length() / pieces[i].Height, 1);
        }
        hook.Position = new(way, 0);
    }
}
