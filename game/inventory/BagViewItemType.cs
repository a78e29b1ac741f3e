/// <summary>The filters of the bag.</summary>
public enum BagViewItemType { Null = -1, All, Rod, Reel, Lure, Line, Etc, Chest }
