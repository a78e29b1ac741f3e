/// <summary>The hub, the fishing place, the chests and the aquarium.</summary>
public enum SCENEType { UI_Main, UI_InGame, UI_Chest, View_AquariumTop }
