/// <summary>The category of a quest, named as in its table.</summary>
public enum RenwuTypeState
{
    equip, gold, fishing, fishsize, aquarium, box, rangein, rangeout, rareup, raredown, timeup, timedown,
    dragging, skills, combo, stun, playgold, consume, sellfish, challenge, lv,
}
