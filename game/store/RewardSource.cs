/// <summary>Where a reward that flies in comes from.</summary>
public enum RewardSource { JewelStore, FirstPayGift, ChestBox, Other }
