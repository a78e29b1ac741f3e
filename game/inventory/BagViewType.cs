/// <summary>
/// Names the place whose items are shown; unset, it is Nil.
/// </summary>
public enum BagViewType { Nil, Bag, Shop, SpecialChest }
