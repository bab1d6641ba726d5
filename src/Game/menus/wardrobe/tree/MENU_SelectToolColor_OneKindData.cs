using static Kelu.Game.SECRET_ITEM_CATEGORY;

namespace Kelu.Game;

/// <summary>One icon of a level: it opens the colours of an item or a deeper level, or takes something off.</summary>
public sealed class MENU_COLOR_CATEGORY_TBL
{
    /// <summary>The place of the item's category in the level's list.</summary>
    public int p_CategoryTblNo;

    /// <summary>The type within that category.</summary>
    public int p_CategorySubNo;

    public SceneObject? p_ColorChangeOneData, p_ColorButtonData;
    public MENU_SelectToolColor_OneKindData? p_CallSubKindData;

    /// <summary>What the icon shows, if that is not its own item. Without a colour it has the one that is in use.</summary>
    public (SECRET_ITEM_CATEGORY Category, int Type, int? Color)? Example;
}

/// <summary>One level of the wardrobe's tree of kinds.</summary>
public sealed class MENU_SelectToolColor_OneKindData : Component
{
    /// <summary>The categories that can be chosen in the wardrobe.</summary>
    public static readonly SECRET_ITEM_CATEGORY[] s_CategoryNoTbl =
    [
        TOOL, TOOL_KEY, KITCHEN, KELUISHOU_HEAD, KELUISHOU_BODY, KELUISHOU_HAIR, TABLET, EVENT_SEASON_KELUISHOU, KELUISHOU_02,
        KELUISHOU_ACCEHEAD, KELU_ACCE_EARRING, KELU_ACCE_NECK, KELU_ACCE_RING, KELU_ACCE_KAMIKAZARI,
    ];

    public MENU_COLOR_CATEGORY_TBL[] p_IconTbl = [];

    public MENU_SelectToolColor_OneKindData? GetCallKindData(int in_IconNo) => p_IconTbl[in_IconNo].p_CallSubKindData;

    public bool CheckButtonColorChange(int in_IconNo) => p_IconTbl[in_IconNo].p_ColorChangeOneData != null;

    public SECRET_ITEM_CATEGORY GetCategoryType(int in_IconNo) => s_CategoryNoTbl[p_IconTbl[in_IconNo].p_CategoryTblNo];

    public int GetCategorySubType(int in_IconNo) => p_IconTbl[in_IconNo].p_CategorySubNo;

    public MENU_SelectToolColor_ColorButtonData? GetColorButtonData(int in_IconNo) =>
        p_IconTbl[in_IconNo].p_ColorButtonData?.Get<MENU_SelectToolColor_ColorButtonData>();

    public Sprite PictureOf(int in_IconNo, float size)
    {
        var (category, type, color) =
            p_IconTbl[in_IconNo].Example ?? (GetCategoryType(in_IconNo), GetCategorySubType(in_IconNo), null);
        return WardrobePictures.Of(category, type, color ?? ColorInUse(category, type), size);
    }

    /// <summary>Whether the player has at least one colour of the icon's item.</summary>
    public bool CheckOpenOne(int in_IconNo)
    {
        if (p_IconTbl[in_IconNo].p_ColorChangeOneData?.Get<task_ColorChangeOne>() is not { } panel) return false;
        var (category, type) = (GetCategoryType(in_IconNo), GetCategorySubType(in_IconNo));
        for (int color = panel.GetStartButtonStopFlag() ? 1 : 0; color < panel.GetBaseColorMax(); color++)
            if (MENU_SelectToolColor_Common.CheckColorOpen(category, type, color)) return true;
        return false;
    }

    /// <summary>Whether the item is yet to be had, and from the store.</summary>
    public bool CheckDispItemStoreIcon(int in_IconNo) =>
        IsHadBy(in_IconNo, SELECT_TOOL_COLOR_OPEN_KIND.ITEM_STORE) && !CheckOpenOne(in_IconNo);

    public bool CheckDispFBIcon(int in_IconNo, bool in_CheckHaveFlag) =>
        IsHadBy(in_IconNo, SELECT_TOOL_COLOR_OPEN_KIND.FB_LOGIN) && !(in_CheckHaveFlag && CheckOpenOne(in_IconNo));

    /// <summary>Whether what the player has just got lies on this level or below it.</summary>
    public bool CheckNewOpenCategoryIn()
    {
        for (int icon = 0; icon < p_IconTbl.Length; icon++)
            if (CheckNewOpenCategoryIn(icon)) return true;
        return false;
    }

    public bool CheckNewOpenCategoryIn(int in_IconNo) =>
        in_IconNo < p_IconTbl.Length
        && (GetCallKindData(in_IconNo)?.CheckNewOpenCategoryIn()
            ?? _MenuSystem.CHK_OPEN_SECRET_CATEGORY(GetCategoryType(in_IconNo), GetCategorySubType(in_IconNo)));

    /// <summary>Whether there is anything to choose from.</summary>
    public bool CheckKindSelect_Play() => p_IconTbl.Length > 1;

    public int GetButtonNum() => p_IconTbl.Length;

    /// <summary>How many icons neither offer colours nor lead on.</summary>
    public int CheckButton_NotChangeNum() =>
        p_IconTbl.Count(static icon => icon.p_ColorChangeOneData == null && icon.p_CallSubKindData == null);

    static int ColorInUse(SECRET_ITEM_CATEGORY category, int type) => category switch
    {
        TOOL => keluUseItem.GetTool_Col((eTOOL_CHG_COLOR_DEF)type),
        TOOL_KEY => keluUseItem.GetTool_Col(eTOOL_CHG_COLOR_DEF._REIZOUKO + type),
        KITCHEN => keluUseItem.GetKitchen_Col((eKELU_SAVE_USE_ITEM_KITCHEN_DEF)type),
        TABLET => keluUseItem.GetTablet_Col(),
        KELUISHOU_HAIR => keluUseItem.GetKeluIshouHair_Col(),
        _ => 0,
    };

    bool IsHadBy(int icon, SELECT_TOOL_COLOR_OPEN_KIND kind) => GetColorButtonData(icon)?.CheckOpenKindOne(kind) == true;
}
