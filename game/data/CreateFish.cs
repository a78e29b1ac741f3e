/// <summary>Turns the id of a fish into a model that stands in the scene.</summary>
public sealed class CreateFish : SingletonClass<CreateFish>
{
    const int KeptReady = 4;

    readonly Queue<Bundle> recent = [];

    public static string BundleOf(string model) => "Fishes/" + model.Replace("Fish", "newfish");

    /// <summary>Always answers, in a later frame: with a new object, or with null after a logged reason.</summary>
    public void LoadFish(string strFishID, ActionGeneric<Node?> callback) =>
        Bundle.Load(BundleOf(GameData.GetFish(strFishID)?.m_strModel ?? strFishID), bundle =>
        {
            if (bundle != null)
                Keep(bundle);
            var template = bundle?.Main<Node>();
            callback(template == null ? null : template.Copy());
        });

    /// <summary>Readies the graphics card for fish. They all share one shader, so any will do.</summary>
    public static void Rehearse(string model)
    {
        if (Window.IsOpen)
            Bundle.Load(BundleOf(model), bundle => Rehearsal.Add(bundle?.Main<Node>()));
    }

    // A skin that was unpacked and never drawn would stay in memory for good. A fish still on show reads its own again.
    void Keep(Bundle bundle)
    {
        recent.Enqueue(bundle);
        if (recent.Count > KeptReady)
            recent.Dequeue().Release();
    }
}
