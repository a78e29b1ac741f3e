/// <summary>The full screen that the player is on. It decides what "back" means.</summary>
public enum CurrUIView
{
    Main, Select, InGame, Aqua, FishBook, Chest, Achv, Bag, Challenge, Transition, Activity, Championshapes, Chip, Map, DailyQuest, Contests
}
