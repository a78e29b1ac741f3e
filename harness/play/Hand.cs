/// <summary>How a session's presses reach the game, and how its time passes. This one writes straight into the pointer and the keys.</summary>
public class Hand
{
    /// <param name="point">A screen point.</param>
    public virtual void MoveTo(Vector2 point) => Pointer.MoveTo(point);

    public virtual void Press(Vector2 point)
    {
        Pointer.MoveTo(point);
        Pointer.Press();
    }

    public virtual void Release() => Pointer.Release();

    public void Strike(Key key)
    {
        Hold(key, down: true);
        Hold(key, down: false);
    }

    public virtual void Hold(Key key, bool down)
    {
        if (down)
            Keys.Press(key);
        else
            Keys.Release(key);
    }

    public virtual void Step()
    {
        // With a window, bundles load on other threads; the game's time must not run away from them.
        Errands.Finish();
        Stage.StepUnseen();
    }

    /// <summary>One step, and a screenshot where there is a screen.</summary>
    public virtual void Shoot(string name) => Step();
}
