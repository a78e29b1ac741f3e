/// <summary>What a button of a cell or of the detail panel asks the bag to do with its item.</summary>
public enum BagDetailEvent { Close, EquipIt, UpgradeIt, RepairIt, Baptize, BuyCash, BuyGold, BuyMore, SellIt, GoChest, ResetRodOption }
