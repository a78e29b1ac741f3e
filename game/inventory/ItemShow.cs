/// <summary>As what an item is shown: owned, for sale, or given. UpgGift leaves the damage attribute out of its damage.</summary>
public enum ItemShow { Nil, Bag, Shop, SpecialChest, Gift, UpgGift }
