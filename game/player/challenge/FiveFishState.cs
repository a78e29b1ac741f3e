/// <summary>Which of a challenge stage's five fish the player is on.</summary>
public enum FiveFishState { NullFish, FishOne, FishTwo, FishThree, FishFour, FishFive, Complete, Reset, Extension }
