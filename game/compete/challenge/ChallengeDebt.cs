/// <summary>Gold or jewels of a prize that is drawn but not yet handed over. The debt lies in the save, so no way of ending the game loses or doubles it.</summary>
public readonly record struct ChallengeDebt(bool IsJewels)
{
    public static ChallengeDebt Gold => new(false);
    public static ChallengeDebt Jewels => new(true);

    public int Amount => int.TryParse(UserInfo.ChallengeValue(Key), out int amount) ? amount : 0;

    string Key => IsJewels ? "owedJewels" : "owedGold";

    public static ChallengeDebt Of(string itemId) => new(GameData.IsCash(itemId));

    public void Add(int count) => User.AppendChallengeEnter(Key, $"{Amount + count}");

    public void Pay()
    {
        int amount = Amount;
        if (amount <= 0)
            return;
        using var trade = UserInfo.OneTrade();
        Add(-amount);
        if (IsJewels)
            MsgManager.Instance.AddJewel("挑战发钻石", amount);
        else
            MsgManager.Instance.AddGold("挑战发金币", amount);
        GoUtil.Money(IsJewels ? 0 : amount, IsJewels ? amount : 0, "ChallengeRewardGet");
        UserInfo.SaveNow("ChallengeRewardGet");
    }
}
