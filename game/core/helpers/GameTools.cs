public static class GameTools
{
    /// <summary>A point of the screen, as the node of a widget sees it.</summary>
    public static Vector2 ChangeGloboToLocalPoint(Node rectangle, Vector2 screenPosition) =>
        rectangle.ToLocal(UiRoot.FromUi(Screen.ToUi(screenPosition))).AsVector2();

    public static T[] GetArray<T>(T[] first, T[] second) => [.. first, .. second];
}
