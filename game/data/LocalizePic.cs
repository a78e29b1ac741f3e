/// <summary>Small changes to a sprite, for languages whose words in it need more room.</summary>
public static class LocalizePic
{
    const float NarrowShare = 0.72f;

    static float _fFitRadio = 1;

    public static void MakePiexlPerfect(Sprite spr) => spr.Size = spr.NaturalSize;
    public static void AssignSprSize(Sprite spr, int iWidth, bool bPerfect) => LocalizeFont.SetWidth(spr, iWidth, bPerfect);
    public static void SetSprPos(Sprite spr, Vector3 vec3) => spr.Node.Position = vec3;

    /// <summary>From now on its height follows its width.</summary>
    public static void SetSprAspect(Sprite spr)
    {
        float width = spr.Width;
        spr.TakeNaturalSize();
        spr.Width = width;
    }

    /// <param name="bFitRadio">Its natural size, as narrow as the language wants it, whatever the width says.</param>
    public static void SetSprSize(Sprite spr, bool bFitRadio, int iWidth) =>
        LocalizeFont.SetWidth(spr, bFitRadio ? (int)(spr.NaturalSize.X * _fFitRadio) : iWidth, bFitRadio);

    /// <summary>English and Indonesian letters may stand closer than Chinese ones.</summary>
    public static void _FitWidth() => _fFitRadio = Lang.eLan is Language.Lan_English or Language.Lan_Indonesia ? NarrowShare : 1;
}
