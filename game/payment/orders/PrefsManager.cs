/// <summary>Notes on open orders in the preferences.</summary>
public class PrefsManager : SingletonClass<PrefsManager>
{
    /// <summary>Only replaces: it makes no new key.</summary>
    public void SaveDiaoDanData(string key, string value)
    {
        if (Preferences.Has(key))
            Preferences.Set(key, value);
    }

    public string GetDiaoDanData(string key) => Preferences.GetText(key);

    public void DelDianDanData(string key) => Preferences.Delete(key);
}
