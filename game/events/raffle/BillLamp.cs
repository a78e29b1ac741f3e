/// <summary>
/// Shows at most one of three lights, chosen by the number set in index, and goes dark whenever it
/// is enabled.
/// </summary>
public sealed class BillLamp : Component
{
    public const int States = 4;

    public Node light1, light2, light3;

    int _index;

    /// <summary>Which light is on; 0 for none.</summary>
    public int index
    {
        get => _index;
        set => (_index, light1.Active, light2.Active, light3.Active) = (value, value == 1, value == 2, value == 3);
    }

    protected override void OnEnabled() => index = 0;
}
