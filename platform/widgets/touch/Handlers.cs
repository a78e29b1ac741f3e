namespace Platform;

// A component beside a hit box gets the touches for which it has one of these.

public interface IPressHandler
{
    void OnPress(bool pressed);
}

public interface IClickHandler
{
    void OnClick();
}

public interface IDoubleClickHandler
{
    void OnDoubleClick();
}

public interface IDragHandler
{
    /// <param name="step">How far the pointer moved in this step, on a screen 1920 high, y up.</param>
    void OnDrag(Vector2 step);
}
