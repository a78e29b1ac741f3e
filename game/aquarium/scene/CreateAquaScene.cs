/// <summary>The small tank in which the five fish of a challenge swim, for a pop-up to show as a picture.</summary>
public sealed class CreateAquaScene : SingletonClass<CreateAquaScene>
{
    public Vray_AquaCamera m_AquaRenderCamera;

    /// <summary>Null while there is no tank.</summary>
    public RenderTexture? Picture => m_AquaRenderCamera == null ? null : m_AquaRenderCamera.Picture;

    /// <param name="iPlace">Chooses the water.</param>
    /// <param name="place">Chooses the pace.</param>
    /// <param name="ShowCall">Runs when all models have been asked for.</param>
    public void Show(List<string> ListLoadString, FiveFishState currState, ResetPassState currResetState, int iPlace, int place, ActionDefault? ShowCall)
    {
        Hide();
        m_AquaRenderCamera = Resources.Make("UI/UI_Main/ActiveAquaSmall").Get<Vray_AquaCamera>("AquaBackgroundCamera");
        m_AquaRenderCamera.Init(ListLoadString);
        m_AquaRenderCamera.SetBgTex(iPlace);
        m_AquaRenderCamera.StartLoadFish(currState, currResetState, place, ShowCall);
    }

    public void Hide()
    {
        if (m_AquaRenderCamera != null)
            m_AquaRenderCamera.Node.Parent!.DestroyNow();
    }
}
