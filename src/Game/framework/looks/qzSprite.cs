namespace Kelu.Game;

/// <summary>Loads sprite sheets, makes sprite objects and turns them to their layer's camera.</summary>
public static class qzSprite
{
    /// <summary>The sprites registered under a path, as a <c>Sprite[]</c> or as a single one.</summary>
    public static Sprite[] Load(string strFileName)
    {
        if (Resources.Load<Sprite[]>(strFileName) is { Length: > 0 } sheet) return [.. sheet];
        if (Resources.Load<Sprite>(strFileName) is { } single) return [single];
        qzDebug.Warning($"There are no sprites called {strFileName}.");
        return [];
    }

    public static SceneObject EntrySprite(Sprite sprite)
    {
        var obj = new SceneObject(sprite.Name);
        obj.Add(new SpriteRenderer { Sprite = sprite });
        SetSpriteLayer(obj, eSYS_LAYER_DEF.eL_2D_COM);
        return obj;
    }

    public static SceneObject EntrySprite(Sprite[] sprites_Array, int iSpriteNo) => EntrySprite(sprites_Array[iSpriteNo]);

    public static SceneObject EntrySprite(Sprite[] sprites_Array, string strSpriteName) =>
        EntrySprite(GetSprite(sprites_Array, strSpriteName));

    public static SceneObject entrySprite(Sprite[] sprites_Array, int iSpriteNo) => EntrySprite(sprites_Array, iSpriteNo);

    /// <summary>The first sprite of that name, or −1.</summary>
    public static int GetSpriteNo(Sprite[] sprites_Array, string strSpriteName)
    {
        for (int i = 0; i < sprites_Array.Length; i++)
            if (sprites_Array[i].Name == strSpriteName) return i;
        return -1;
    }

    public static Sprite GetSprite(Sprite[] sprites_Array, int iSpriteNo) => sprites_Array[iSpriteNo];

    public static Sprite GetSprite(Sprite[] sprites_Array, string strSpriteName) =>
        sprites_Array[GetSpriteNo(sprites_Array, strSpriteName)];

    public static void SetSprite(SceneObject obj, Sprite[] sprites_Array, int iSpriteNo) =>
        obj.Get<SpriteRenderer>()?.Sprite = sprites_Array[iSpriteNo];

    public static void SetSprite(SceneObject obj, Sprite[] sprites_Array, string strSpriteName) =>
        SetSprite(obj, sprites_Array, GetSpriteNo(sprites_Array, strSpriteName));

    /// <param name="bDefaultEngix">Whether the default layer counts as seen from −z, like the common 2D layer.</param>
    public static void SetSpriteLayer(SceneObject in_objSpriteObject, eSYS_LAYER_DEF in_eLayer, bool bDefaultEngix = false)
    {
        if (!qzModel_Camera.IsCameraEngixType(in_eLayer, bDefaultEngix))
            in_objSpriteObject.LocalAngles = in_objSpriteObject.LocalAngles with { Y = 180 };
        qzModelUtil.SetLayer(in_objSpriteObject, in_eLayer);
    }
}
