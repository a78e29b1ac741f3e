/// <summary>
/// Tells GiftOf where to look: RT1_SubGrade uses GetSubGradeBook, RT1_SubFish uses GetHandBook.
/// </summary>
public enum BookRewardType { RT1_SubFish, RT1_SubGrade }
