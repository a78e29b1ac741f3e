// SOON
public class ViewInGame_FailV2 : Component
{
    public void Shit() { }
    public void Out() => Node.Active = false;
    public void SetTitleSp(string name) { }
    public void JudgeRefreshEquipInfo() { }
    public void TryEnableFish(bool on) { }
    public void UpdateFishObj(bool on) { }
}
