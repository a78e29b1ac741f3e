/// <summary>What the pop-up stack needs of a pop-up.</summary>
public interface IOvOI
{
    bool CheckBgCollider();
    Panel GetPanel();
    void OnTinyEscape();
}
