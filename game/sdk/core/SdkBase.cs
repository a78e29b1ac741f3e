/// <summary>A plug-in of the store layer. It is a plain object, and borrows the manager's node for its routines.</summary>
public abstract class SdkBase
{
    /// <summary>The class of the phone that hands out the handlers.</summary>
    protected const string MainApplication = "com.nu.sdk.NuMainApplication";

    /// <summary>Names its set of parameters.</summary>
    public abstract string paramName { get; }
    /// <summary>Ends in the name of its handler on the phone.</summary>
    public virtual string objLoadPath => "";

    public NuParamObject param => GetParameObject(paramName);

    public abstract void OnInit();

    public static NuParamObject GetParameObject(string name) => new(name);
    public static string GetParam(string paramName, string key) => GetParameObject(paramName).GetParam(key);
    public static bool IsEmptyId(string id) => id == NuParamObject.emptyId;

    public string GetParam(string key) => param.GetParam(key);

    /// <summary>Reads the id at its first use. False when the set has none.</summary>
    public bool CheckSetID(string key, ref string id)
    {
        if (id == "")
            id = GetParam(key);
        return !IsEmptyId(id);
    }

    public static Routine StartRoutine(Steps steps) => NuSdkManager.Instance.StartRoutine(steps);
    public static void StopRoutine(Routine? routine) => NuSdkManager.Instance.StopRoutine(routine);
    /// <summary>Ends all that this method has made.</summary>
    public static void StopRoutine(string method) => NuSdkManager.Instance.StopRoutine(method);
    /// <summary>Nothing that was to be called later will be.</summary>
    public static void CancelInvoke() => StopRoutine(nameof(PreStart.WaitNet));

    protected string GetHandler() => Phone.Call<string>(MainApplication, "GetHandler", objLoadPath.Split('/')[^1]) ?? "";
}
