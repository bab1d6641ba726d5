namespace Kelu.Game;

/// <summary>What is left off a price: nothing, a quarter, half or 70 per cent.</summary>
public enum eITEM_STORE_SALE_PER { NONE, PER25, PER50, PER70, MAX }

/// <summary>The tilted badge that tells how much a price is reduced.</summary>
public sealed class MENU_ItemStore_SaleDisp : Component
{
    /// <summary>By <see cref="eITEM_STORE_SALE_PER"/>.</summary>
    public Sprite[] p_PicData = [];

    public Vector3 ROT_SALE = new(0, 0, 12);

    public static SceneObject Template => UiTemplates.Of<MENU_ItemStore_SaleDisp>();

    /// <summary>The badge, or null where nothing is reduced.</summary>
    public static SceneObject? SetInit(SceneObject in_Data, SceneObject in_OyaObj, eITEM_STORE_SALE_PER in_Per, Vector3 in_Pos)
    {
        if (in_Per == eITEM_STORE_SALE_PER.NONE) return null;
        var badges = in_Data.Get<MENU_ItemStore_SaleDisp>()!;
        return Placing.Sprite(badges.p_PicData[(int)in_Per], in_OyaObj, in_Pos, badges.ROT_SALE, Vector3.One);
    }
}
