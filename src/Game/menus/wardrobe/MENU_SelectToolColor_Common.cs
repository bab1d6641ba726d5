using static Kelu.Game.SECRET_ITEM_CATEGORY;
using HeadKind = Kelu.Game.eKELU_SAVE_USE_ITEM_KELUISHOU_HEAD_TYPE;
using Slot = Kelu.Game.eKELU_SAVE_USE_ITEM_ACCE_CATEGORY;

namespace Kelu.Game;

/// <summary>
/// What the wardrobe and the store ask about a colour, and how Kelu gets her own clothes back after she tried some on.
/// </summary>
public static class MENU_SelectToolColor_Common
{
    /// <summary>What Kelu puts on where the hair or an ornament doesn't go with what she wears.</summary>
    public const HeadKind BASE_HEAD_TYPE = HeadKind._ZUKIN01;

    public static bool CheckColorOpen(SECRET_ITEM_CATEGORY in_CategoryNo, int in_SubTypeNo, int in_ColorTblNo) =>
        in_CategoryNo switch
    {
        KELUISHOU_HAIR => GameSecret_Item.IsSecretEvent(KELUISHOU_HAIR, 0, in_ColorTblNo),
        EVENT_SEASON_KELUISHOU => GameSecret_Item.IsSecretBit(EVENT_SEASON_KELUISHOU, 0, in_ColorTblNo),
        GameSecret_Item.SECRET_CATEGORY_FB_PRESENT
            when in_SubTypeNo == GameSecret_Item.SECRET_TYPE_FB_PRESENT && !qzFB.HasNetwork => true,
        KELUISHOU_02 or KELUISHOU_ACCEHEAD or KELU_ACCE_KAMIKAZARI =>
            GameSecret_Item.IsSecretBit(in_CategoryNo, in_SubTypeNo, in_ColorTblNo),
        // Each type of these has one colour, so that their types stand where others have colours.
        KELU_ACCE_EARRING or KELU_ACCE_NECK or KELU_ACCE_RING => GameSecret_Item.IsSecretBit(in_CategoryNo, in_ColorTblNo, 0),
        _ => GameSecret_Item.IsSecretEvent(in_CategoryNo, in_SubTypeNo, in_ColorTblNo),
    };

    /// <summary>Shows what the save says: on Kelu and, if there is one, on the tablet.</summary>
    public static void ResetDispData(SceneObject? in_TabletObj)
    {
        if (keluControl.Get_compKeluControl() is { } kelu)
        {
            kelu.Load_KeluIshouData();
            for (var slot = Slot._EARRING; slot < Slot.MAX; slot++)
            {
                keluUseItem.GetKeluIshouAcce(slot, out int type, out int color);
                kelu.Load_KeluAcce(slot, type, color);
            }
        }
        if (in_TabletObj != null) MENU_SelectToolColor_Tbl.SetCol_Tablet(in_TabletObj);
    }

    /// <summary>Whether it belongs to a season.</summary>
    public static bool CheckEventHead(HeadKind eType) =>
        eType is (>= HeadKind._HALLOWEEN and <= HeadKind._MOTHERS_DAY) or HeadKind._FATHERS_DAY or HeadKind._SUMMER_FESTIVAL;

    public static bool CheckNormalHeadType(HeadKind eType) => eType is >= HeadKind._ZUKIN01 and <= HeadKind._ZUKIN03;
}
