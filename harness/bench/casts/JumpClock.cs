/// <summary>Times the jumps of hooked fish: under water until the mouth is out, in the air, and after the dive.</summary>
public sealed class JumpClock
{
    readonly float[] phases = new float[3];
    bool close;

    /// <param name="Close">The camera zoomed in on it, which slows the clip.</param>
    public sealed record Jump(bool Close, float Up, float Air, float End);

    public List<Jump> Jumps { get; } = [];

    /// <summary>Once a step of a fight.</summary>
    public void Watch()
    {
        var state = Session.Fish.m_eFishState;
        if (state is >= FISH_STATE.PreJumping and <= FISH_STATE.PostJumping)
        {
            phases[state - FISH_STATE.PreJumping] += Clock.Delta;
            close |= state == FISH_STATE.Jumping && InGameCoreCtrl.Instance.m_CamMain.m_eMainCamState == MAIN_CAM_STATE.ZoomInOut;
            return;
        }
        if (state == FISH_STATE.Fighting && phases[^1] > 0)
            Jumps.Add(new(close, phases[0], phases[1], phases[2]));
        Array.Clear(phases);
        close = false;
    }
}
