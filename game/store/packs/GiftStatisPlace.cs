/// <summary>Where an offer was opened. Payments and statistics carry it by its name.</summary>
public enum GiftStatisPlace
{
    CallBoradAutoShow, ReturnMain, MainPress, FailPress, InGamePress, FightFailAutoShow, CastingFailShow, ActivityPress, RepairPress,
}
