/// <summary>Turns the id of a fish into a model that stands in the scene.</summary>
public sealed class CreateFish : SingletonClass<CreateFish>
{
    const int KeptReady = 4;

    readonly Queue<Bundle> recent = [];

    public static string BundleOf(string model) => "Fishes/" + model.Replace("Fish", "newfish");

    /// <summary>The same fish with a quarter of the triangles and pixels, so that twenty can swim at once.</summary>
    public static string TankBundleOf(string model) => BundleOf(model) + "_tank";

    /// <summary>Always answers, in a later frame: with a new object, or with null after a logged reason.</summary>
    public void LoadFish(string strFishID, ActionGeneric<Node?> callback) =>
        Bundle.Load(BundleOf(ModelOf(strFishID)), bundle =>
        {
            if (bundle != null)
                Keep(bundle);
            else if (BetaMode.IsBeta)
                ViewTiny_Common.InstantiateSimple($"LoadFishFail:   \n FishId:{strFishID}\nModelId:{ModelOf(strFishID)}");
            callback(CopyOf(bundle));
        });

    /// <summary>Answers like <see cref="LoadFish"/>. Whoever takes the model releases its mesh and skin.</summary>
    public static void LoadTankFish(string strFishID, ActionGeneric<Node?> callback) =>
        Bundle.Load(TankBundleOf(ModelOf(strFishID)), bundle => callback(CopyOf(bundle)));

    /// <summary>Readies the graphics card for fish. They all share one shader, so any will do.</summary>
    public static void Rehearse(string model)
    {
        if (Window.IsOpen)
            Bundle.Load(BundleOf(model), bundle =>
            {
                Rehearsal.Add(bundle?.Main<Node>());
                Rehearsal.Add(bundle?.Main<Node>(), intoTexture: true);
            });
    }

    static string ModelOf(string fishId) => GameData.GetFish(fishId)?.m_strModel ?? fishId;

    static Node? CopyOf(Bundle? bundle) => bundle?.Main<Node>() is var template && template != null ? template.Copy() : null;

    // A skin that was unpacked and never drawn would stay in memory for good. A fish still on show reads its own again.
    void Keep(Bundle bundle)
    {
        recent.Enqueue(bundle);
        if (recent.Count > KeptReady)
            recent.Dequeue().Release();
    }
}
