// SOON
public class ViewInGame_FailV2 : Component
{
    public void Shit() { }
}
