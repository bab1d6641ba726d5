using static Kelu.Game._Fenk_Folder;
using BodyKind = Kelu.Game.eKELU_SAVE_USE_ITEM_KELUISHOU_BODY_TYPE;
using HeadKind = Kelu.Game.eKELU_SAVE_USE_ITEM_KELUISHOU_HEAD_TYPE;

namespace Kelu.Game;

/// <summary>The resource paths and material names of the costumes, for those who load them and those who make them.</summary>
static class CostumeFiles
{
    public const string HoodMaterial = "M_head_00_00_acce_00";
    public const string HairMaterial = "M_head_00_00_hair";
    public const string HeadwearMaterial = "M_acce_";
    public const string AccessoryMaterial = "M_accePart_";

    extension(HeadKind kind)
    {
        /// <summary>Kelu's own hat, which is a part of her head.</summary>
        public bool IsHood => kind <= HeadKind._ZUKIN03;

        /// <summary>A hair style with its decoration, which only Kelu has.</summary>
        public bool IsCostumeHead => kind is >= HeadKind._MINZOKU and <= HeadKind._CHEERLEADER;

        public int FileNumber => kind - HeadKind._HALLOWEEN;
    }

    public static string BodyName(keluControlTbl.KELU_TBL row) => $"body_{row.m_iCharaNo:00}_{row.m_iTypeNo:00}";

    public static string BodyModel(keluControlTbl.KELU_TBL row) => $"{KELU_MODEL}prefab_{BodyName(row)}";

    public static string BodyMaterial(keluControlTbl.KELU_TBL row) =>
        $"M_body_00_{(row.m_iTypeNo == 0 ? 0 : (int)row.m_eBodyType):00}_00";

    public static string BodyTexture(BodyKind kind, int color) => $"{KELU_TEX_BODY}tex_body_00_{(int)kind:00}_{color:00}";

    public static string HeadName(int character) => $"head_{character:00}_00";

    public static string Headwear(int character, int number) => $"{KELU_ACCE}acce_{character:00}_{number:00}";

    /// <summary>None where the character wears nothing for that kind. Both share the Halloween hat.</summary>
    public static string? Headwear(keluControl.CHARACTOR_DEF character, HeadKind kind) =>
        kind.IsHood || (kind.IsCostumeHead && character == keluControl.CHARACTOR_DEF.BROM)
            ? null
            : Headwear(kind == HeadKind._HALLOWEEN ? 0 : (int)character, kind.FileNumber);

    public static string HoodTexture(HeadKind kind, int color) =>
        $"{KELU_TEX_HEAD}tex_head_00_{color + (int)kind * GameSecret_Item.SECRTE_COLOR_MAX_KELUISHOU_HEAD:00}_etc.0000";

    public static string HairTexture(HeadKind kind, int color) => kind.IsCostumeHead
        ? $"{KELU_TEX_ACCE}tex_acce_00_{kind.FileNumber:00}_{color:00}"
        : $"{KELU_TEX_HEAD}tex_head_00_{color:00}_hair.0000";

    public static string Accessory(int category, int type) => $"{KELU_ACCEPART}accePart_{AccessoryKey(category, type)}";

    public static string AccessoryTexture(int category, int type, int color) =>
        $"{KELU_TEX_ACCEPART}tex_accePart_{AccessoryKey(category, type)}_{color:00}";

    /// <summary>A resource's own name is the end of its path.</summary>
    public static string NameOf(string path) => path[(path.LastIndexOf('/') + 1)..];

    static string AccessoryKey(int category, int type) =>
        type == keluUseItem.USE_ITEM_NO_EQUIP ? $"{keluControl.ACCE_NO_EQUIP_NO}_00" : $"{category:00}_{type - 1:00}";
}
