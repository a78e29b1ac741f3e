/// <summary>A reward that waits for its fly-in.</summary>
public class Reward_PayGift
{
    public int count;
    public string itemname = "";
    public RewardSource rs;
    public RewardType_ rt;
}
