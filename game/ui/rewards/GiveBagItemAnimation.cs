/// <summary>An item flies into the bag; a voucher for the chests leaves by the foot of the screen.</summary>
public class GiveBagItemAnimation : GiveGiftAnimation
{
    const float FirstScale = 1.5f;

    public override void Init(int count, string? texturename, SerialClass? sc, bool chestBox)
    {
        Position_RewardTo = chestBox ? new(126, -580, 0) : OnScreen(235, -480);
        base.Init(count, texturename, sc, chestBox);
    }

    protected override Steps DoMove(SerialClass sc)
    {
        ParticalEffObj.Active = true;
        yield return Seconds(2 * Beat);
        yield return PopUp(AnimationPic, FirstScale, FirstScale * 0.67f);
        yield return Seconds(0.6f);
        yield return Fly(AnimationPic, Position_RewardTo, FirstScale * 0.5f);
        AnimationPic.FadeTo(0, 0.3f);
        yield return Seconds(1.21f);
    }
}
