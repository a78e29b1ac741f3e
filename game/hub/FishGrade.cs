/// <summary>The size class of a catch; Null for a fish not caught yet.</summary>
public enum FishGrade { FishGrade_Null, FishGrade_D, FishGrade_C, FishGrade_B, FishGrade_A, FishGrade_S, FishGrade_SS }
