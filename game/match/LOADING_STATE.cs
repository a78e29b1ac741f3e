/// <summary>The steps that build a fishing place. The loading bar shows the step's share of the way.</summary>
public enum LOADING_STATE
{
    LoadTimeQuest, LoadInGameCamera, LoadSound, LoadWater, LoadWaterWaiting, LoadMap, LoadMapWaiting,
    LoadRod, LoadReel, LoadReelCtrl, LoadLure, LoadEffect, LoadLine, LoadTryFish, LoadEtc, LoadOther,
    LoadChallengeFish, LoadChristmasActivities, PostLoadComplete, Max,
}
