/// <summary>What a cell of the bag is: an item, an empty slot, all remaining empty slots, the offer of more, or the note that there are no more.</summary>
public enum BagSlotType { Item, Nil, NilMerge, Extend, Max }
